import type { Traveller } from '@/domain/people';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { useTexts } from '@/state/translation';

type IsSpouseModalProps = {
  selectedInsurer: Traveller;
  confirmAction: () => void;
  closeAction: () => void;
};

export const IsSpouseModal = ({
  selectedInsurer,
  confirmAction,
  closeAction,
}: IsSpouseModalProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      title={strings('life:is_spouse:modal:title', false, {
        insurerName: selectedInsurer.first_name,
      })}
      body={strings('life:is_spouse:modal:text')}
      buttons={[
        { text: strings('yes'), vibration: true, onClick: confirmAction },
        { text: strings('no'), variant: 'light', vibration: true, onClick: closeAction },
      ]}
    />
  );
};

export const SameSpouseAddressModal = ({ confirmAction }: { confirmAction: () => void }) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      title={strings('life:is_same_spouse_address:modal:title')}
      body={strings('life:is_same_spouse_address:modal:text')}
      buttons={[{ text: strings('button:got_it'), vibration: true, onClick: confirmAction }]}
    />
  );
};
