import { ModalPaymentFailure } from './ModalPaymentFailure';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** Says that the payment of at least one policy was refused, and opens the advice. */
export const ErrorLabel = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const notice = strings('payment:failure:notice');
  return (
    <Touchable
      onPress={() => popup.open(<ModalPaymentFailure closeModal={popup.close} />)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        minHeight: 44,
        columnGap: moderateScale(8),
      }}
    >
      <Announcement text={notice} />
      <Icon name="errortext" width={20} height={20} resizeMode="contain" />
      <AppText fontSize={11} color={colors.monza} style={{ flex: 1 }}>
        {notice}{' '}
        <AppText fontSize={11} color={colors.monza} textDecorationLine="underline">
          {strings('link:learn_more')}
        </AppText>
      </AppText>
    </Touchable>
  );
};
