import { AddPaymentModal, DeletePaymentModal, DetailPaymentModal } from './modals';
import { usePopup } from '@/presentation/hooks/usePopup';
import { AddLink } from '@/presentation/screens/profile/parts/AddLink';
import { ListRow } from '@/presentation/screens/profile/parts/ListRow';
import { ProfileCard } from '@/presentation/screens/profile/parts/ProfileCard';
import { CardBrandLogo } from '@/presentation/shared/cards/CardBrandLogo';
import { maskedNumber, type CreditCard } from '@/domain/payments';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** The saved cards, and the popups that add, show and remove one. */
export const PaymentMethodsCard = () => {
  const { strings } = useTexts();
  const popup = usePopup();
  const cards = useAppSelector((state) => state.payment.creditCards);

  const showDetails = (card: CreditCard) => {
    const selected = { creditCardSelected: card, closeModalHandler: popup.close };
    const askToRemove = () => popup.open(<DeletePaymentModal {...selected} />);
    popup.open(<DetailPaymentModal {...selected} deleteCreditCardHandle={askToRemove} />);
  };

  return (
    <ProfileCard title={strings('profile:payment_methods')}>
      {cards.map((card) => (
        <ListRow
          key={card.id}
          icon={<CardBrandLogo brand={card.brand} width={25} height={10} />}
          text={maskedNumber(card.last4)}
          onPress={() => showDetails(card)}
        />
      ))}
      <AddLink
        text="profile:add_payment_method"
        onPress={() => popup.open(<AddPaymentModal closeModalHandler={popup.close} />)}
      />
    </ProfileCard>
  );
};
