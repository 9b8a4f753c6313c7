import type { EligibilityResponse } from '@/domain/eligibility';
import type { Traveller } from '@/domain/people';
import { InsuredSelectionService } from '@/services/api/insuredSelectionService';
import { ProductService } from '@/services/api/productService';
import { explainSilence } from '@/services/http/httpClient';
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

// None of these rejects: the customer goes on with what could be loaded.

/** Loads the insurers' questions for the later screens of a Canadian life flow. */
export const loadLifeQuestions = async () => {
  if (store.getState().newPolicy.flowType === 'income-protection-insurance') {
    const work = await RestApi.questionnaire.getIncomeProtectionQuestions();
    if (work) store.dispatch(updateIncomeProtectionQuestions(work));
  }
  const health = await RestApi.life.getLifeQuestions();
  if (!health) return;
  store.dispatch(updateHealthQuestions(health));
  store.dispatch(updateCampaignPeriod(Boolean(health.is_required)));
};

/** Who of the account has the flow's product already. Undefined if the request fails. */
export const loadEligiblePersons = async (): Promise<
  EligibilityResponse['persons'] | undefined
> => {
  const { providerId = '', groupId = '' } = store.getState().newPolicy;
  const reply = await InsuredSelectionService.userEligibility(providerId, groupId).catch(
    explainSilence,
  );
  return reply?.persons;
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

/** Records a family member as the spouse. The purchase treats them so even if the server doesn't take the change. */
export const makeSpouse = async (member: Traveller) => {
  const spouse: Traveller = { ...member, relationship: 'SPOUSE' };
  await RestApi.travellers.updateInsurerRelationship(spouse);
  store.dispatch(updateSelectedInsurer(spouse));
  await InsurerConditions.getInsurersWithConditions();
};
