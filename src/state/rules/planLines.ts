import { getCountryResidence, getCurrentCountrySettings } from './countrySettings';
import { updateUSAPlanCode } from '@/state/slices/newPolicy';
import { store } from '@/state/store';
import { strings } from '@/state/translation';
import type { PolicyInsurer, PolicyTraveller } from '@/domain/people';
import { americanTravelLines } from '@/domain/planLines/americanTravel';
import { canadianTravelLines, topUpLines } from '@/domain/planLines/canadianTravel';
import { pandemicCodeOf } from '@/domain/planLines/productCodes';
import {
  americanTermLifeLines,
  kidsLines,
  lifeLines,
  pandemicLines,
} from '@/domain/planLines/products';
import type { CriticalIllnessRider, PersonPricing, PricedPlan } from '@/domain/pricing';

type Reply = readonly PersonPricing[];
type Prices = readonly PersonPricing<PricedPlan>[];
type Travellers = readonly PolicyTraveller[];
type Insurers = readonly PolicyInsurer[];

const purchase = () => store.getState().newPolicy;
const flowType = () => purchase().flowType ?? '';

/**
 * These turn a pricing reply into the lines of each person, in the language in use, and reject a reply that lacks a
 * price. Storing the persons is up to the caller.
 */
export const generateCAPolicies = async (travellers: Travellers, reply: Reply) =>
  canadianTravelLines(travellers, reply, flowType(), strings);

export const generateTopUpPolicies = async (travellers: Travellers, reply: Reply) =>
  topUpLines(travellers, reply, strings);

/** Also keeps the plan code, under which the quote will be made. */
export const generateUSPolicies = async (travellers: Travellers, reply: Reply) => {
  const priced = americanTravelLines(travellers, reply, flowType(), strings);
  store.dispatch(updateUSAPlanCode(priced.planCode));
  return priced.travellers;
};

export const generateCovidPolicies = async (travellers: Travellers, reply: Prices) =>
  pandemicLines(travellers, reply, purchase().travel.familyPlan, strings);

export const generateCALifePolicies = async (insurers: Insurers, reply: Prices) =>
  lifeLines(insurers, reply, flowType(), strings);

export const generateUSALifePolicies = async (
  insurers: Insurers,
  reply: Prices,
  rider?: CriticalIllnessRider | null,
  riderIncluded?: boolean,
) => americanTermLifeLines(insurers, reply, strings, rider, riderIncluded);

export const generateCAKidsPolicies = async (insurers: Insurers, reply: Prices) =>
  kidsLines(insurers, reply, purchase().life.siblingsPlan, strings);

export const getPandemicProductCode = () => pandemicCodeOf(getCountryResidence());

/** Some states allow less cover: it is shown where everybody lives in one. */
export const checkAllTravellersFromSpecialStates = (travellers: Travellers) => {
  const { specialStates = [] } = getCurrentCountrySettings() ?? {};
  return (
    travellers.length > 0 && travellers.every(({ province }) => specialStates.includes(province))
  );
};
