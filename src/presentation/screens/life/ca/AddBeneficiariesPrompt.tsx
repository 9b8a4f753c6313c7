import { useNextOffer } from './useNextOffer';
import { TwoAnswerPage } from '@/presentation/components/flowPages/TwoAnswerPage';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { declineBeneficiaries } from '@/services/life/beneficiaries';
import { quoteGroupCover } from '@/services/life/groupQuote';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type AddBeneficiariesPromptProps = { visible: boolean; closeModal: () => void };

/**
 * Asks, in a modal over a coverage screen, whether to name beneficiaries. For group life either answer first makes the
 * quote; term life has its quote already. Keep it mounted: "No, thanks" goes on after the modal has closed.
 */
export const AddBeneficiariesPrompt = ({ visible, closeModal }: AddBeneficiariesPromptProps) => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const openNextOffer = useNextOffer();
  const isTermLife = useAppSelector((state) => state.newPolicy.flowType === 'term-life-insurance');

  const openList = () => {
    closeModal();
    goTo('Beneficiary');
  };
  const acceptForGroupLife = useSubmit(async () => {
    if (await quoteGroupCover('IA_LIFE')) openList();
  });
  const decline = useSubmit(async () => {
    closeModal();
    if (!isTermLife && !(await quoteGroupCover('IA_LIFE'))) return;
    if (!(await declineBeneficiaries())) return;
    if (isTermLife) goTo('ReplacementPolicy');
    else await openNextOffer();
  });
  const accept = () => (isTermLife ? openList() : acceptForGroupLife());

  return (
    <FullScreenModal visible={visible} animationType="slide" onRequestClose={closeModal}>
      <TwoAnswerPage
        hasLogo
        plainButtons
        onBack={closeModal}
        title={strings('beneficiaries:p:add_title')}
        text={strings('beneficiaries:p:add_subtext')}
        answers={[
          { label: strings('beneficiaries:button:yes'), vibration: true, onPress: accept },
          { label: strings('beneficiaries:button:no'), isLink: true, onPress: decline },
        ]}
      />
    </FullScreenModal>
  );
};
