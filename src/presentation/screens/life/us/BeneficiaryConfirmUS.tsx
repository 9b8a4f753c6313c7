import { useOpenSummary } from './useOpenSummary';
import { riderStep } from '@/domain/life/rider';
import { useFlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { SharesPage } from '@/presentation/screens/life/shared/beneficiaries/SharesPage';
import { updateRider } from '@/services/life/usQuotes';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { selectUSAnswers } from '@/state/rules/questionnaires';

/** The beneficiaries' shares, followed by the critical illness rider where there is one. */
export const BeneficiaryConfirmUS = () => {
  const { goTo } = useFlowNavigation<LifeUSRoutes>();
  const openSummary = useOpenSummary();
  const rider = useAppSelector((state) =>
    riderStep(selectInsuredPerson(state)?.pricing, selectUSAnswers(state).health2),
  );
  const goOn = async () => {
    if (rider === 'offer') goTo('CIUpsell');
    else if (rider === 'none' || (await updateRider())) await openSummary();
  };
  return <SharesPage onSaved={goOn} />;
};
