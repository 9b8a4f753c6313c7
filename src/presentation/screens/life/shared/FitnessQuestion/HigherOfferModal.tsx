import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { useTexts } from '@/state/translation';

type HigherOfferModalProps = {
  insurerName: string;
  isCurrentInsurerOver55: boolean;
  onClose: () => void;
};

/** Tells somebody who failed the group life health check which amount is still guaranteed. */
export const HigherOfferModal = ({
  insurerName,
  isCurrentInsurerOver55,
  onClose,
}: HigherOfferModalProps) => {
  const { strings } = useTexts();
  const amount = isCurrentInsurerOver55 ? '25K' : '50K';
  return (
    <InfoPopup
      title={strings('life_coverage:p:higher_offer_title')}
      body={strings(`life_coverage:p:higher_offer_text_${amount}`, false, { name: insurerName })}
      onClose={onClose}
    />
  );
};
