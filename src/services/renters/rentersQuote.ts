import { shallowEqual } from 'react-redux';
import type { InterestedParty } from '@/domain/people';
import { GetCoverages, GetPricing, onlyPlans } from '@/domain/pricedPlans';
import { contentsOf, monthlyTotalOf } from '@/domain/renters/coverage';
import { partyOf, type LandlordForm } from '@/domain/renters/landlord';
import { LandlordService } from '@/services/api/landlordService';
import { PaymentService } from '@/services/api/paymentService';
import { PolicyService, QuoteService } from '@/services/api/policyService';
import { checked, isUnanswered } from '@/services/http/httpClient';
import { insertAnswers, selectAnswerByCode } from '@/state/slices/answers';
import { insertFlowReply, selectPricedPlans } from '@/state/slices/apiResponse';
import { resetShoppingCart, updateShoppingCart, updateTotalPrice } from '@/state/slices/payment';
import { store } from '@/state/store';

// All of these reject when a request fails: call them inside `useSubmit`.

const { dispatch, getState } = store;

/** An answer that an earlier screen of the flow has stored. */
const answer = <Code extends string>(code: Code) => {
  const given = selectAnswerByCode(code)(getState());
  if (given === undefined || given === null) {
    throw new Error(`The renters flow has no answer "${code}".`);
  }
  return given;
};

const policyIdInCart = () => getState().payment.shoppingCart.items[0]?.policy_id;
const savedLandlord = () => selectAnswerByCode('landlord')(getState());
const keepLandlord = (landlord: InterestedParty | null) =>
  dispatch(insertAnswers({ code: 'landlord', answers: landlord }));

/** Stores the prices for a start date, and chooses the smallest contents amount among them. */
export const priceRenters = async (startDate: string) => {
  dispatch(insertAnswers({ code: 'effective_date', answers: startDate }));
  const reply = await checked(
    QuoteService.retrieveRentersQuote(
      answer('address_renters'),
      answer('insured_persons'),
      answer('questionnaire_renters'),
      startDate,
    ),
    (prices) => onlyPlans(prices, contentsOf),
  );
  const [smallest] = GetCoverages.execute(GetPricing.execute(reply));
  dispatch(insertFlowReply('quote', reply));
  dispatch(insertAnswers({ code: 'coverage', answers: smallest }));
};

/** Creates the policy and its cart from the flow's answers, or updates the policy that is in the cart. */
export const saveRentersPolicy = async () => {
  const coverage = answer('coverage');
  const { planCode, options } = coverage;
  // Analytics reports this as the purchase's revenue.
  const pricing = selectPricedPlans(getState());
  dispatch(updateTotalPrice(monthlyTotalOf({ pricing, coverage })));
  const persons = answer('insured_persons');
  const request: Parameters<typeof PolicyService.newPolicyMSI> = [
    answer('address_renters'),
    persons.map((person) => ({ ...person, plans: [{ plan_code: planCode, options }] })),
    answer('questionnaire_renters'),
    answer('effective_date'),
    persons.length > 1 ? { price_group: 'FAMILY' } : {},
  ];
  const policyId = policyIdInCart();
  if (policyId) {
    await PolicyService.updateMSI(policyId, ...request);
    return;
  }
  const { id } = await PolicyService.newPolicyMSI(...request);
  dispatch(updateShoppingCart(await PaymentService.createShoppingCart([id])));
};

/** A landlord whose id we don't know can be neither changed nor removed. Without the cart, the next step makes a new policy. */
const leavePolicy = () => {
  dispatch(resetShoppingCart());
  keepLandlord(null);
};

const addLandlord = async (party: InterestedParty) => {
  if (!policyIdInCart()) await saveRentersPolicy();
  try {
    keepLandlord(await LandlordService.insert(policyIdInCart() ?? 0, party));
  } catch (error) {
    if (isUnanswered(error)) leavePolicy();
    throw error;
  }
};

/** Adds the landlord to the policy in the cart, or updates the one added before. */
export const saveLandlord = async (form: LandlordForm) => {
  const saved = savedLandlord();
  const party = partyOf(form, saved);
  if (party.id) {
    await LandlordService.update(party.id, party);
    keepLandlord(party);
  } else if (!shallowEqual(party, saved)) {
    if (saved) leavePolicy();
    await addLandlord(party);
  }
};

/** Takes the landlord off the policy, if one was added. */
export const removeLandlord = async () => {
  const saved = savedLandlord();
  if (!saved) return;
  if (saved.id) {
    await LandlordService.delete(saved.id);
    keepLandlord(null);
  } else {
    leavePolicy();
    await saveRentersPolicy();
  }
};
