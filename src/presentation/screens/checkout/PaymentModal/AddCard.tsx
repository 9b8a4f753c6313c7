import { Face } from './Face';
import type { FaceProps } from './faces';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { CardForm } from '@/presentation/shared/cards/CardForm';
import { CardFormHeader } from '@/presentation/shared/cards/CardFormHeader';
import { moderateScale } from '@/presentation/theme';
import { saveCard } from '@/services/checkout/saveCard';
import { useAppDispatch } from '@/state/hooks';
import { updateCardSelectedForPayment } from '@/state/slices/payment';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const overFacePadding = { margin: moderateScale(-20), marginBottom: moderateScale(20) };

/** The back of the payment picker: saves a new card and chooses it for the purchase. */
export const AddCard = ({ closeModal, setActiveSide, actionButtonCallback }: FaceProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();

  const add = async (token: string) => {
    closeModal();
    const card = await saveCard(token);
    if (!card) {
      // It is saved, but nobody can tell which card it is.
      showSuccess(strings('ca:my_policies:my_policies:p:payment_method_update_success'));
      return;
    }
    dispatch(updateCardSelectedForPayment(card));
    actionButtonCallback();
  };

  return (
    <Face name={strings('quote_payment:p:cc_details_text')}>
      <CardFormHeader
        height={60}
        fontSize={14}
        onBack={() => setActiveSide('front')}
        style={overFacePadding}
      />
      <AppText role="heading" fontSize={18} mediumWeight textAlign="center">
        {strings('quote_payment:p:title')}
      </AppText>
      <Spacer height={15} />
      <CardForm onToken={add} />
    </Face>
  );
};
