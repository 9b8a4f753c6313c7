import { useNextOffer } from './useNextOffer';
import { TwoAnswerPage } from '@/presentation/components/flowPages/TwoAnswerPage';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { LifeCARoute, LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { quoteGroupCover } from '@/services/life/groupQuote';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type AddBeneficiariesPromptProps = { visible: boolean; closeModal: () => void };

/**
 * Asks, in a modal over a coverage screen, whether to name beneficiaries. For group life either answer first makes the
 * quote; term life has its quote already. "No, thanks" leaves those named earlier as they are. Keep it mounted: that
 * answer goes on after the modal has closed.
 */
export const AddBeneficiariesPrompt = ({ visible, closeModal }: AddBeneficiariesPromptProps) => {
  const { strings } = useTexts();
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const openNextOffer = useNextOffer();
  const isTermLife = useAppSelector((state) => state.newPolicy.flowType === 'term-life-insurance');

  const closeAndOpen = (route: LifeCARoute) => {
    closeModal();
    goTo(route);
  };
  const acceptForGroupLife = useSubmit(async () => {
    if (await quoteGroupCover('IA_LIFE')) closeAndOpen('Beneficiary');
  });
  const declineForGroupLife = useSubmit(async () => {
    closeModal();
    if (await quoteGroupCover('IA_LIFE')) await openNextOffer();
  });
  const accept = () => (isTermLife ? closeAndOpen('Beneficiary') : acceptForGroupLife());
  const decline = () => (isTermLife ? closeAndOpen('ReplacementPolicy') : declineForGroupLife());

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
