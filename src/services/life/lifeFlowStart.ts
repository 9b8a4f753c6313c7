import type { EligibilityResponse } from '@/domain/eligibility';
import type { Traveller } from '@/domain/people';
import { ensureServedRegions } from '@/services/travellers/servedRegions';
import { InsuredSelectionService } from '@/services/api/insuredSelectionService';
import { ProductService } from '@/services/api/productService';
import { explainSilence } from '@/services/http/httpClient';
import { isStepLeft } from '@/services/http/loadingStep';
import { RestApi } from '@/services/restApi';
import { InsurerConditions } from '@/services/travellers/persons';
import { updateSelectedInsurer } from '@/state/slices/newPolicy';
import {
  updateCampaignPeriod,
  updateHealthQuestions,
  updateIncomeProtectionQuestions,
} from '@/state/slices/questionnaire';
import { updateAccountTravellers } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

// None of these rejects.

/**
 * Whether anything is sold in the account holder's province. If the list of provinces is missing and can't be loaded, a
 * toast says why and the result is undefined.
 */
export const isHolderServed = async () => {
  if (!(await ensureServedRegions())) return undefined;
  return InsurerConditions.checkInsurerProvinceStateValid(store.getState().user.province);
};

/**
 * Loads the insurers' questions for the later screens of a Canadian life flow. Returns false if the flow's own questions
 * didn't load: without the reply, health questions that are required would look waived.
 */
export const loadLifeQuestions = async () => {
  const { flowType } = store.getState().newPolicy;
  const asksAboutWork = flowType === 'income-protection-insurance';
  const asksAboutHealth =
    flowType === 'group-life-insurance' || flowType === 'critical-illness-insurance';

  const [work, health] = await Promise.all([
    asksAboutWork && RestApi.questionnaire.getIncomeProtectionQuestions(),
    RestApi.life.getLifeQuestions(),
  ]);
  if (work) store.dispatch(updateIncomeProtectionQuestions(work));
  if (health) {
    store.dispatch(updateHealthQuestions(health));
    store.dispatch(updateCampaignPeriod(Boolean(health.is_required)));
  }
  if (asksAboutWork) return Boolean(work);
  return !asksAboutHealth || Boolean(health);
};

/** Who of the account has the flow's product already, and who only visits. Undefined if the request fails. */
export const loadEligiblePersons = async (): Promise<
  EligibilityResponse['persons'] | undefined
> => {
  const { providerId = '', groupId = '' } = store.getState().newPolicy;
  const reply = await InsuredSelectionService.userEligibility(providerId, groupId).catch(
    explainSilence,
  );
  const { travellersOnAccount } = store.getState().travellers;
  return reply?.persons.map((person) => ({
    ...person,
    // The agency also hides who came as a visitor and has moved in: they have a province on file.
    is_hidden:
      person.is_hidden &&
      !travellersOnAccount.some(({ id, province }) => id === person.id && province),
  }));
};

/** Stores what each person of the account may buy. */
export const loadEligibleProducts = async () => {
  const products = await ProductService.userProductEligibility().catch(() => {});
  if (!products) return;
  const { user, travellers } = store.getState();
  store.dispatch(updateUserRecord({ ...user, eligibleProducts: products[0] }));
  store.dispatch(
    updateAccountTravellers(
      travellers.travellersOnAccount.map((member) => ({
        ...member,
        eligibleProducts: products[member.id],
      })),
    ),
  );
};

/**
 * Records a family member as the spouse. The purchase treats them so even if the server doesn't take the change, but not if
 * the customer leaves before it is sent.
 */
export const makeSpouse = async (member: Traveller) => {
  // An agent may have corrected the record meanwhile, and it is sent back whole.
  const family = await RestApi.travellers.getTravellers();
  if (isStepLeft()) return;
  const record = family?.find(({ id }) => id === member.id);
  const spouse: Traveller = { ...member, ...record, relationship: 'SPOUSE' };
  await RestApi.travellers.updateInsurerRelationship(spouse);
  store.dispatch(updateSelectedInsurer(spouse));
  await InsurerConditions.getInsurersWithConditions();
};
