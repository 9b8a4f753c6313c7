import type { ReactNode } from 'react';
import { View } from 'react-native';
import { IconRegistry } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { AnswerButtons } from '@/presentation/components/flowPages/AnswerButtons';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { useSubmitAndClose } from '@/presentation/screens/profile/parts/useSubmitAndClose';
import { CardBrandLogo } from '@/presentation/shared/cards/CardBrandLogo';
import { CardForm } from '@/presentation/shared/cards/CardForm';
import { colors, moderateScale } from '@/presentation/theme';
import { maskedNumber, type CreditCard } from '@/domain/payments';
import { PaymentService } from '@/services/api/paymentService';
import { saveCard } from '@/services/checkout/saveCard';
import { useAppDispatch } from '@/state/hooks';
import { deletePaymentCreditCard } from '@/state/slices/payment';
import { showSuccess, showSuccessSoon } from '@/state/toast';
import { useTexts } from '@/state/translation';

type Closable = { closeModalHandler: () => void };
type SelectedCard = Closable & { creditCardSelected: CreditCard };

type CardPopupProps = Closable & { title: string; children: ReactNode };

/** A small popup with a dark header. */
const CardPopup = ({ title, closeModalHandler, children }: CardPopupProps) => (
  <PopupFrame modalWrapsContent>
    <View
      role="dialog"
      aria-modal
      aria-label={title}
      style={{ borderRadius: moderateScale(12), overflow: 'hidden' }}
    >
      <View
        style={{
          minHeight: moderateScale(50),
          paddingHorizontal: moderateScale(40),
          justifyContent: 'center',
          backgroundColor: colors.greyXDark,
        }}
      >
        <AppText role="heading" fontSize={16} color={colors.white} textAlign="center">
          {title}
        </AppText>
        <IconButton
          name="close"
          label="button:close"
          width={15}
          height={15}
          color={colors.white}
          onPress={closeModalHandler}
          style={{ position: 'absolute', right: moderateScale(15) }}
        />
      </View>
      <View style={{ padding: moderateScale(20) }}>{children}</View>
    </View>
  </PopupFrame>
);

export const AddPaymentModal = ({ closeModalHandler }: Closable) => {
  const { strings } = useTexts();
  const add = async (token: string) => {
    await saveCard(token).finally(closeModalHandler);
    showSuccess(strings('payment_cards:p:added'));
  };
  return (
    <CardPopup
      title={strings('quote_payment:p:cc_details_text')}
      closeModalHandler={closeModalHandler}
    >
      <AppText fontSize={12} mediumWeight>
        {strings('quote_payment:p:cc_text', true)}
      </AppText>
      <Spacer height={10} />
      <CardForm onToken={add} />
    </CardPopup>
  );
};

export const DetailPaymentModal = ({
  creditCardSelected: { brand, last4, stripe_obj },
  deleteCreditCardHandle,
  closeModalHandler,
}: SelectedCard & { deleteCreditCardHandle: () => void }) => {
  const { strings } = useTexts();
  return (
    <CardPopup title={strings('quote_payment:p:cc_text')} closeModalHandler={closeModalHandler}>
      <CardBrandLogo brand={brand} width={50} height={30} />
      <Spacer height={15} />
      <AppText fontSize={24} color={colors.black}>
        {maskedNumber(last4)}
      </AppText>
      <Spacer height={15} />
      <AppText fontSize={14}>{strings('payment_cards:p:expires')}</AppText>
      <AppText fontSize={13} lineHeight={20} color={colors.greyMidDarkMedium}>
        {`${stripe_obj.exp_month}/${stripe_obj.exp_year}`}
      </AppText>
      <Spacer height={15} />
      <LineHorizontal />
      <Spacer height={15} />
      <IconTextButton
        text={strings('payment_cards:button:delete')}
        icon={IconRegistry.trashsm}
        onClick={deleteCreditCardHandle}
        style={{ alignSelf: 'flex-end' }}
      />
    </CardPopup>
  );
};

export const DeletePaymentModal = ({
  creditCardSelected: card,
  closeModalHandler,
}: SelectedCard) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const remove = useSubmitAndClose(async () => {
    await PaymentService.deleteCreditCard(card.id);
    dispatch(deletePaymentCreditCard(card));
    showSuccessSoon(strings('payment_cards:p:removed'));
  }, closeModalHandler);
  return (
    <PopupCard
      title={strings('payment_cards:modal:p:delete_title', false, { number: card.last4 })}
      body={strings('payment_cards:modal:p:delete_text')}
      onClose={closeModalHandler}
    >
      <Spacer height={20} />
      {/* Confirm appears where the remove link was: a double tap must not reach it. */}
      <AnswerButtons
        plainButtons
        answers={[{ label: strings('button:confirm'), onPress: remove }]}
      />
    </PopupCard>
  );
};
