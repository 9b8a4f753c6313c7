import { NoticeCard } from '@/presentation/screens/checkout/parts/NoticeCard';
import { useTexts } from '@/state/translation';

type ModalExitQuoteSummaryProps = { closeModal: () => void; exitQuoteSummary: () => void };

/** Staying is the prominent answer: the customer is one step from being insured. */
export const ModalExitQuoteSummary = ({
  closeModal,
  exitQuoteSummary,
}: ModalExitQuoteSummaryProps) => {
  const { strings } = useTexts();
  return (
    <NoticeCard
      title={strings('select_travellers:modal:p:title')}
      closeModal={closeModal}
      buttons={[
        { text: strings('no'), onClick: closeModal },
        { text: strings('yes'), onClick: exitQuoteSummary, variant: 'light' },
      ]}
    />
  );
};
