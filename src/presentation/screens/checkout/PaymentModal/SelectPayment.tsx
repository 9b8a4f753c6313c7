import { ScrollView } from 'react-native';
import { CardEnding, CardRow } from './CardRow';
import { Face } from './Face';
import type { FaceProps } from './faces';
import { PaymentHelper } from './PaymentHelper';
import { WalletButton } from './WalletButton';
import { Flexible } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { moderateScale } from '@/presentation/theme';
import { selectDue } from '@/services/checkout/checkout';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateCardSelectedForPayment } from '@/state/slices/payment';
import { useTexts } from '@/state/translation';

/** Card services take no smaller payment. */
const smallestWalletPayment = 0.5;

export const SelectPayment = ({ closeModal, setActiveSide, actionButtonCallback }: FaceProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const cards = useAppSelector((state) => state.payment.creditCards);
  const due = useAppSelector(selectDue);
  return (
    <Face name={strings('quote_payment:p:title')}>
      <IconButton
        name="close"
        label="button:close"
        width={15}
        height={15}
        onPress={closeModal}
        style={{ alignSelf: 'flex-end' }}
      />
      <AppText role="heading" fontSize={18} mediumWeight textAlign="center">
        {strings('quote_payment:p:title')}
      </AppText>
      <Spacer height={15} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ flexGrow: 0, marginHorizontal: moderateScale(-10) }}
        contentContainerStyle={{ paddingHorizontal: moderateScale(10) }}
      >
        {cards.map((card) => (
          <CardRow
            key={card.id}
            onPress={() => {
              dispatch(updateCardSelectedForPayment(card));
              closeModal();
              actionButtonCallback();
            }}
          >
            <CardEnding last4={card.last4} />
            {PaymentHelper.renderCreditCardBlackLogo(card.brand)}
          </CardRow>
        ))}
        <CardRow onPress={() => setActiveSide('back')}>
          <Icon name="circleaddpink" width={20} height={20} resizeMode="contain" />
          <Flexible>
            <AppText fontSize={14}>{strings('quote_payment:p:add_new_card_text')}</AppText>
          </Flexible>
        </CardRow>
        {due !== undefined && due > smallestWalletPayment && (
          <WalletButton totalPrice={due} closeModal={closeModal} />
        )}
      </ScrollView>
    </Face>
  );
};
