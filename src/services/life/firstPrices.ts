import { canBuyIn } from '@/domain/life/groupAmounts';
import type { PolicyInsurer } from '@/domain/people';
import type { PersonPricing, PricedPlan } from '@/domain/pricing';
import { trackGotPricing } from '@/services/analytics';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { isLifeOverAge } from '@/state/rules/ages';
import { keepLifeLines } from '@/state/rules/lifePurchase';
import { generateCAKidsPolicies, generateCALifePolicies } from '@/state/rules/planLines';
import { updateSiblingsPlan } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

/**
 * Prices the insured people and stores their plan lines. Returns false if anybody has no price for the flow's product; a
 * toast has then said why.
 */
export const storePrices = async (
  request: (insurers: PolicyInsurer[]) => Promise<readonly PersonPricing<PricedPlan>[] | undefined>,
  linesOf = generateCALifePolicies,
  { mayBeEmpty = false } = {},
) => {
  const { flowType = '', life } = store.getState().newPolicy;
  const { insurers } = life;
  const reply = await request(insurers);
  // The flow was closed meanwhile, or somebody else chosen.
  if (!reply || store.getState().newPolicy.life.insurers !== insurers) return false;
  const priced = await linesOf(insurers, reply).catch(() => undefined);
  const canBuy = ({ birthday, pricing }: PolicyInsurer) =>
    canBuyIn(flowType, isLifeOverAge(birthday), pricing);
  if (!priced || !(mayBeEmpty || priced.every(canBuy))) {
    showFailure();
    return false;
  }
  keepLifeLines(priced);
  return true;
};

/** `storePrices` for a product's first prices, which analytics hears of. */
export const priceInsured: typeof storePrices = (request, linesOf) => {
  trackGotPricing();
  return storePrices(request, linesOf);
};

export const priceAccident = () =>
  priceInsured((insurers) =>
    RestApi.life.getLifePricing({
      flowType: 'accident-insurance',
      insurers,
      isHealthQuesionsRequired: false,
    }),
  );

export const priceHospitalCash = () => priceInsured(RestApi.life.getHospitalCashPricing);

/** Also stores `isFamily`, so that the quote is made for the same price group as the price. */
export const priceKids = (isFamily: boolean) => {
  store.dispatch(updateSiblingsPlan(isFamily));
  return priceInsured(
    (insurers) => RestApi.life.getKidsPricing({ isFamily, insurers }),
    generateCAKidsPolicies,
  );
};
