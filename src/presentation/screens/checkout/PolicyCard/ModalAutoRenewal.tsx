import { NoticeCard } from '@/presentation/screens/checkout/parts/NoticeCard';
import { AppText } from '@/presentation/components/basics/AppText';
import { useTexts } from '@/state/translation';

export const ModalAutoRenewal = ({ closeModal }: { closeModal: () => void }) => {
  const { strings } = useTexts();
  return (
    <NoticeCard
      icon="autorenew"
      title={strings('covid_auto_renewal:modal:p:title')}
      closeModal={closeModal}
      buttons={[{ text: strings('button:got_it'), onClick: closeModal }]}
    >
      <AppText fontSize={14} lineHeight={20} textAlign="center">
        {strings('covid_auto_renewal:modal:p:text')}
      </AppText>
    </NoticeCard>
  );
};
