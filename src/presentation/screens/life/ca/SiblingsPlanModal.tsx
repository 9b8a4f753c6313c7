import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { useTexts } from '@/state/translation';

type SiblingsPlanModalProps = {
  onClose: () => void;
  /** Called with the answer once the popup is closed; `priceKids` takes it and stores it. */
  continueFn: (areSiblings: boolean) => unknown;
};

/** Asks whether three or more children get the family price. For `usePopup`. */
export const SiblingsPlanModal = ({ onClose, continueFn }: SiblingsPlanModalProps) => {
  const { strings } = useTexts();
  const answer = (areSiblings: boolean) => () => {
    onClose();
    continueFn(areSiblings);
  };
  return (
    <PopupCard
      title={strings('ca:kids_insurance:family_modal:modal:siblings_question')}
      body={strings('ca:kids_insurance:family_modal:modal:siblings_text')}
      buttons={[
        { text: strings('yes'), onClick: answer(true) },
        { text: strings('no'), variant: 'light', onClick: answer(false) },
      ]}
    />
  );
};
