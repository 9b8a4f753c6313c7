import { type Amount, chooseCard, type SingleTrip, slice, sumEnabled, toNumber } from './slice';
import { without } from '@/state/slices/entries';
import type { PolicyTraveller } from '@/domain/people';
import type { PostDepartureAnswers } from '@/domain/questionnaires';
import { atLeastMinimum } from '@/domain/shownPrices';

const travel = slice.at('travel');

export const addTravellerToPolicy = travel.on(
  'ADD_TRAVELLER_TO_POLICY',
  ['traveller'],
  ({ travellers }, { id, birthday, firstName, lastName, province }: PolicyTraveller) => {
    travellers.push({ id, birthday, firstName, lastName, province });
  },
);
export const removeTravellerFromPolicy = travel.on(
  'REMOVE_TRAVELLER_FROM_POLICY',
  ['id'],
  (part, id: PolicyTraveller['id']) => {
    part.travellers = without(part.travellers, id);
  },
);
export const updateTravellerList = travel.set('UPDATE_TRAVELLER_LIST', 'travellers');
/** Canadian prices name people by the text of their id. */
export const updatePolicyPlan = travel.on(
  'UPDATE_POLICY_PLAN',
  ['personId', 'planName', 'isEnabled', 'planId'],
  (
    { travellers },
    personId: number | string,
    planName: string,
    isEnabled: boolean,
    planId?: number,
  ) => {
    const line = travellers
      .find(({ id }) => String(id) === String(personId))
      ?.pricing?.find(({ name }) => name === planName);
    if (!line) return;
    line.enabled = isEnabled;
    if (planId) line.id = planId;
  },
);

/** The app calls neither this nor the next two: `travelTotal` works the total out from the same lines. */
export const calcPolicyTotalCost = travel.on('CALC_POLICY_TOTAL_COST', [], (part) => {
  part.totalPrice = atLeastMinimum(sumEnabled(part.travellers));
});
export const updatePolicyTotalCost = travel.set('UPDATE_POLICY_TOTAL_COST', 'totalPrice');
const replaceTotalPrice = travel.set('RESET_POLICY_TOTAL_PRICE', 'totalPrice');
export const resetPolicyTotalPrice = () => replaceTotalPrice(0);

export const updateDepartureStartDate = travel.set(
  'UPDATE_DEPARTURE_START_DATE',
  'departureStartDate',
  'date',
);
export const updateDepartureEndDate = travel.set(
  'UPDATE_DEPARTURE_END_DATE',
  'departureEndDate',
  'date',
);
export const resetPolicyDates = travel.reset(
  'RESET_POLICY_DATES',
  'departureStartDate',
  'departureEndDate',
);
export const updateFamilyPlan = travel.set('UPDATE_FAMILY_PLAN', 'familyPlan', 'value');
export const updateAttendUSA = travel.set('UPDATE_ATTEND_USA', 'attendUSA', 'value');
export const updateCAActiveDeductible = travel.set(
  'UPDATE_CA_ACTIVE_DEDUCTIBLE',
  'activeDeductible',
  'value',
);
export const updateCFARActive = travel.set('UPDATE_CFAR_ACTIVE', 'cfarActive', 'value');
export const updateBaggageSelected = travel.set(
  'UPDATE_BAGGAGE_SELECTED',
  'baggageSelected',
  'value',
);
export const updatePostDepartFee = travel.set('UPDATE_POST_DEPART_FEE', 'postDepartFee', 'value');
export const updateQuoteId = travel.set('UPDATE_QUOTE_ID', 'quoteId', 'value');
export const updatePolicyRefNumber = travel.set(
  'UPDATE_POLICY_REF_NUMBER',
  'referenceNumber',
  'refNumber',
);
export const updateTaxAmount = travel.on('UPDATE_TAX_AMOUNT', ['value'], (part, value: Amount) => {
  part.taxAmount = toNumber(value);
});
export const updateDiscount = travel.set('UPDATE_DISCOUNT', 'discounts', 'value');
export const updatePolicyPaymentCard = travel.on(
  'UPDATE_POLICY_PAYMENT_CARD',
  ['card'],
  chooseCard,
);
export const updateSingleTrip = travel.on(
  'UPDATE_SINGLE_TRIP',
  ['values'],
  (
    part,
    {
      flowType,
      departureStartDate,
      departureEndDate,
      quoteId,
      referenceNumber,
      totalPrice,
      taxAmount,
      postDepartFee,
    }: SingleTrip,
  ) => {
    part.singleTrip = {
      flowType,
      departureStartDate,
      departureEndDate,
      quoteId,
      referenceNumber,
      totalPrice,
      taxAmount,
      postDepartFee,
    };
  },
);
export const updateTopupCoverage = travel.on(
  'UPDATE_TOPUP_COVERAGE',
  ['existingProvider', 'topupDays'],
  (part, existingProvider: string, topupDays: number) => {
    part.topUp = { existingProvider, topupDays };
  },
);

export const updateUpsellPreQuote = travel.set(
  'UPDATE_MULTITRIP_UPSELL_PREQUOTE',
  'upsellPreQuotePrice',
  'price',
);
export const updateUpsellPreQuoteDifference = travel.set(
  'UPDATE_UPSELL_PREQUOTE_DIFFERENCE',
  'upsellPreQuoteDifference',
  'value',
);
export const updateUpsellActive = travel.set(
  'UPDATE_MULTITRIP_UPSELL_ACTIVE',
  'upsellActive',
  'value',
);
export const updateIsOver59UpsellQualified = travel.set(
  'UPDATE_UPSELL_IS_OVER_59',
  'isOver59UpsellQualified',
  'value',
);
export const updateUpsellBackToSingle = travel.set(
  'UPDATE_UPSELL_BACK_SINGLE',
  'upsellIsBackToSingle',
  'value',
);
export const updateAnsweredToUpsell = travel.set(
  'UPDATE_ANSWERED_UPSELL',
  'answeredNoToUpsell',
  'value',
);

const multiTrip = travel.at('multiTrip');

export const updateActiveMultiTrip = multiTrip.set('UPDATE_ACTIVE_MULTITRIP', 'activeTrip');
export const updateUpsellRecommendedTrip = multiTrip.set(
  'UPDATE_UPSELL_RECOMMENDED',
  'recommendedTrip',
);
export const updateTotalMultiTripPricing = multiTrip.set(
  'UPDATE_MULTITRIP_TOTAL_PRICING',
  'totalTripPricing',
  'list',
);
export const updateAutoRenew = multiTrip.set('UPDATE_MULTITRIP_AUTO_RENEW', 'autoRenew', 'value');
/** The server wants these names for both countries. */
export const updatePostDepartureData = multiTrip.on(
  'UPDATE_MULTITRIP_POST_DEPARTURE_DATA',
  ['question', 'answer'],
  (part, _question: unknown, answer: PostDepartureAnswers) => {
    const earlier = Array.isArray(part.postDepartureData) ? {} : part.postDepartureData.answers;
    part.postDepartureData = {
      provider: 'TUGO',
      friendly_id: 'post_departure_questions',
      language: 'en',
      code: 'G-PD',
      answers: { ...earlier, ...answer },
    };
  },
);

const usFlow = travel.at('usFlow');

export const updateUSAPlanCode = usFlow.set('UPDATE_PLAN_CODE', 'planCode', 'value');
export const updateOutsideUSA = usFlow.set('UPDATE_OUTSIDE_USA', 'outsideUSA', 'value');
export const updateUSTotalCost = usFlow.on(
  'UPDATE_US_TOTAL_COST',
  ['value'],
  (part, value: Amount) => {
    part.totalCost = toNumber(value);
  },
);
export const updateUSActiveDeductible = usFlow.set(
  'UPDATE_US_ACTIVE_DEDUCTIBLE',
  'activeDeductible',
  'value',
);
