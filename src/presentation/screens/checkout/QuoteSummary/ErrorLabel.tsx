import { ModalPaymentFailure } from './ModalPaymentFailure';
import { AppText } from '../../../components/AppText';
import { useCustomModalContext } from '../../../components/customModal';
import { Icon } from '../../../components/Icon';
import { Touchable } from '../../../components/Touchable';
import { colors, moderateScale } from '../../../theme';

/** Some policies are paid and others aren't. */
export const ErrorLabel = () => {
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
        One or more products didn’t process payment. Kindly try again.{' '}
        <AppText fontSize={11} color={colors.monza} textDecorationLine="underline">
          Learn more
        </AppText>
      </AppText>
    </Touchable>
  );
};
