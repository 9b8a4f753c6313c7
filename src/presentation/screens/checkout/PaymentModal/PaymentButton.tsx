import { CardEnding } from './CardRow';
import { PaymentModal } from './index';
import { PaymentHelper } from './PaymentHelper';
import { Flexible } from '@/presentation/screens/checkout/parts/styles';
import { usePopup } from '@/presentation/hooks/usePopup';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, moderateScale } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';

/** The card that the next press of the main button charges. */
export const PaymentButton = () => {
  const popup = usePopup();
  const card = useAppSelector((state) => state.payment.cardSelectedForPayment);
  if (!card) return null;
  return (
    <>
      <Spacer height={10} />
      <Touchable
        onPress={() => popup.open(<PaymentModal closeModal={popup.close} />)}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          columnGap: moderateScale(10),
          minHeight: Math.max(44, moderateScale(44)),
          paddingHorizontal: moderateScale(15),
          backgroundColor: colors.mystic,
        }}
      >
        <Flexible>
          <CardEnding last4={card.last4} />
        </Flexible>
        {PaymentHelper.renderCreditCardBlackLogo(card.brand)}
        <Icon name="wedgedown" width={12} height={8} resizeMode="contain" color={colors.black} />
      </Touchable>
      <Spacer height={10} />
      <LineHorizontal />
      <Spacer height={10} />
    </>
  );
};
