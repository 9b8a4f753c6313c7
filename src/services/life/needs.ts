import { wholeDollars } from '@/domain/life/termEstimate';
import { RestApi } from '@/services/restApi';
import { updateRecommendedTermCoverage } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const typedAmounts = () => store.getState().newPolicy.life.needsAnalysis;

/** Asks the country's insurer how much cover the typed amounts call for. Returns whether its answer was stored. */
export const calculateNeeds = async (country: 'CA' | 'US') => {
  const amounts = typedAmounts();
  const { calculateNeedsAnalysis, calculateUSNeedsAnalysis } = RestApi.life;
  const reply = await (country === 'CA' ? calculateNeedsAnalysis : calculateUSNeedsAnalysis)({
    annual_income: wholeDollars(amounts.annualIncome),
    outstanding_mortgages: wholeDollars(amounts.mortgages),
    other_debts: wholeDollars(amounts.debts),
    total_asset_value: wholeDollars(amounts.totalAssets),
  });
  // An amount was changed meanwhile, or the flow closed.
  if (!reply || typedAmounts() !== amounts) return false;
  store.dispatch(updateRecommendedTermCoverage(reply.recommended_coverage ?? null));
  return true;
};
