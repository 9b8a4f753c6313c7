import { useNextOffer } from './useNextOffer';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { LifeCARoutes } from '@/presentation/navigation/lifeCARoutes';
import { SharesPage } from '@/presentation/screens/life/shared/beneficiaries/SharesPage';
import { useAppSelector } from '@/state/hooks';

/** The beneficiaries' shares. Term life then asks whether it replaces a policy; group life makes its offers. */
export const BeneficiaryConfirm = () => {
  const { goTo } = useFlowNavigation<LifeCARoutes>();
  const openNextOffer = useNextOffer();
  const isTermLife = useAppSelector((state) => state.newPolicy.flowType === 'term-life-insurance');
  return (
    <SharesPage onSaved={async () => (isTermLife ? goTo('ReplacementPolicy') : openNextOffer())} />
  );
};
