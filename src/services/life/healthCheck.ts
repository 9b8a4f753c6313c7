import { priceInsured, storePrices } from './firstPrices';
import { processQuestionnaires } from '@/domain/answers';
import { isTermLifeValidBmi, passesHealthCheck } from '@/domain/fitness';
import { groupBy, sortObject } from '@/domain/lists';
import { withoutBundles } from '@/domain/life/termEstimate';
import type { HealthInfo, PolicyInsurer } from '@/domain/people';
import { isTermLife } from '@/domain/planLines/productCodes';
import { insuredAmount, type PersonPricing, type PricedPlan } from '@/domain/pricing';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { getCurrentCountrySettings } from '@/state/rules/countrySettings';
import {
  selectInsuredAnswers,
  selectInsuredHealth,
  selectInsuredPerson,
} from '@/state/rules/lifePurchase';
import { selectUSAnswers } from '@/state/rules/questionnaires';
import {
  addInsurerBmi,
  updateApplicationNumber,
  updatedTermLifeEstimated,
  updateLifeProvider,
} from '@/state/slices/newPolicy';
import { store } from '@/state/store';

/** Undefined when a request failed: a toast has said why, and nobody is declined for it. */
export type HealthCheck = 'passed' | 'failed' | undefined;

const storedHealth = () => selectInsuredHealth(store.getState()).healthInfo;

/** Sends the insured person's health information, and stores the body mass index of the reply. */
const sendHealthInfo = async (info: Partial<HealthInfo>) => {
  const person = selectInsuredPerson(store.getState());
  if (!person) return undefined;
  const reply = await (person.isSpouse
    ? RestApi.life.addSpouseHealthInfo(person.id, info)
    : RestApi.life.addUserHealthInfo(info));
  if (!reply) return undefined;
  const bmi = reply.bmi ?? undefined;
  if (bmi !== undefined) store.dispatch(addInsurerBmi(person.id, bmi));
  return { person, bmi };
};

/** An estimate's term plans that say how much they insure, by code. Without any, shows a toast and returns undefined. */
const estimateIn = (reply: readonly PersonPricing<PricedPlan>[], country: 'CA' | 'US') => {
  const items = (reply[0]?.pricing ?? []).filter(
    (item) => isTermLife(item.planCode, country) && insuredAmount(item),
  );
  const estimate = groupBy(items, 'planCode');
  const offered = country === 'US' ? withoutBundles(estimate) : estimate;
  if (Object.keys(offered).length > 0) return estimate;
  showFailure();
  return undefined;
};

const getPricesWithoutAnswers = (insurers: PolicyInsurer[]) =>
  RestApi.life.getLifePricing({ insurers, isHealthQuesionsRequired: false });

/** While the Canadian health questions are waived, gender and smoking are all that the price needs. */
export const priceWithoutHealthCheck = async () => {
  const { gender, isSmoker } = storedHealth();
  if (!(await sendHealthInfo({ gender, isSmoker }))) return false;
  return priceInsured(getPricesWithoutAnswers);
};

/** Judges a Canadian's index and health answers. For one who passes it stores the prices, and in term life the estimate. */
export const checkHealthCA = async (): Promise<HealthCheck> => {
  const sent = await sendHealthInfo(storedHealth());
  if (!sent) return undefined;
  const { person, bmi } = sent;
  if (bmi === undefined) {
    showFailure();
    return undefined;
  }

  const state = store.getState();
  const { flowType } = state.newPolicy;
  const isTerm = flowType === 'term-life-insurance';
  // After going back, the list holds the term insurer's codes, which mean something else to the accident insurer.
  const answers = isTerm ? [] : selectInsuredAnswers(state);
  const areQuestionsRequired = state.questionnaire.life.isHealthQuesionsRequired;
  if (!passesHealthCheck({ bmi, answers, isTerm }, getCurrentCountrySettings())) {
    // The guaranteed amount stays on offer, but a check that was passed before has replaced its price.
    const lacksPrice = person.isHealthCheckPassed && !areQuestionsRequired;
    return lacksPrice && !(await storePrices(getPricesWithoutAnswers)) ? undefined : 'failed';
  }

  const isHealthQuesionsRequired = areQuestionsRequired || person.isIgnoreCampaignPeriod;
  const isPriced = await storePrices(
    (insurers) =>
      RestApi.life.getLifePricing({ flowType, insurers, isHealthQuesionsRequired, answers }),
    undefined,
    // In term life these are the prices of accident cover, which is only an offer.
    { mayBeEmpty: isTerm },
  );
  if (!isPriced) return undefined;
  if (!isTerm) return 'passed';

  const reply = await RestApi.life.getTermLifeEstimate(person.id);
  const estimate = reply && estimateIn(reply, 'CA');
  if (!estimate) return undefined;
  store.dispatch(updatedTermLifeEstimated(estimate));
  return 'passed';
};

/** Judges an American's weight by the insurer's limits. For one who passes it opens an application and stores its estimate. */
export const checkHealthUS = async (): Promise<HealthCheck> => {
  const sent = await sendHealthInfo(storedHealth());
  const limits = sent && (await RestApi.life.getUSLifeProviderTags());
  if (!sent || !limits) return undefined;
  const tags = limits.persons?.[0]?.tags ?? null;
  store.dispatch(updateLifeProvider(tags));
  if (!isTermLifeValidBmi(tags)) return 'failed';

  const firstHealth = processQuestionnaires(selectUSAnswers(store.getState()), ['health1']);
  const reply = await RestApi.life.getUSTermLifeEstimate(sent.person.id, firstHealth);
  const estimate = reply && estimateIn(reply.pricing, 'US');
  if (!reply || !estimate) return undefined;
  store.dispatch(updateApplicationNumber(reply.applicationNumber));
  store.dispatch(updatedTermLifeEstimated(sortObject(estimate)));
  return 'passed';
};
