import { NoticeCard } from '@/presentation/screens/checkout/parts/NoticeCard';
import { AppText } from '@/presentation/components/basics/AppText';
import { contacts } from '@/config/contacts';
import { openLink } from '@/services/openLink';
import { useTexts } from '@/state/translation';

const call = () => openLink.dial(contacts.supportPhoneTollFree);

export const ModalPaymentFailure = ({ closeModal }: { closeModal: () => void }) => {
  const { strings } = useTexts();
  return (
    <NoticeCard
      icon="paymentfailure"
      title={strings('payment:failure')}
      titleSize={16}
      closeModal={closeModal}
      buttons={[{ text: strings('button:got_it'), onClick: closeModal }]}
    >
      <AppText fontSize={12} lineHeight={17}>
        {strings('payment:failure:description')}{' '}
        <AppText role="link" fontSize={12} lineHeight={17} mediumWeight onPress={call}>
          {contacts.supportPhoneTollFree}
        </AppText>
      </AppText>
    </NoticeCard>
  );
};
