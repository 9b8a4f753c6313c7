import { ModalPaymentFailure } from './ModalPaymentFailure';
import { AppText } from '@/presentation/components/basics/AppText';
import { useCustomModalContext } from '@/presentation/components/overlays/customModal';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

/** Some policies are paid and others aren't. */
export const ErrorLabel = () => {
  const { strings } = useTexts();
  const { openCustomModal, closeCustomModal } = useCustomModalContext();
  return (
    <Touchable
      aria-live="polite"
      onPress={() =>
        openCustomModal?.({
          visibleCustomModal: true,
          childrenCustomModal: <ModalPaymentFailure closeModal={() => closeCustomModal?.()} />,
        })
      }
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        minHeight: 44,
        columnGap: moderateScale(8),
      }}
    >
      <Icon name="errortext" width={20} height={20} resizeMode="contain" />
      <AppText fontSize={11} color={colors.monza} style={{ flex: 1 }}>
        {strings('payment:failure:notice')}{' '}
        <AppText fontSize={11} color={colors.monza} textDecorationLine="underline">
          {strings('link:learn_more')}
        </AppText>
      </AppText>
    </Touchable>
  );
};
