/** Stores the choices of the travel coverage screens. What they cost follows from them: see `travelTotal`. */
import type { PolicyTraveller } from '@/domain/people';
import { withLines } from '@/domain/planLines/lines';
import {
  chosenDeductible,
  deductibleDifference,
  withDeductible,
} from '@/domain/travel/medicalCover';
import { withTripLength, type TripLengthKey } from '@/domain/travel/multiTrip';
import {
  updateActiveMultiTrip,
  updateCAActiveDeductible,
  updateDepartureEndDate,
  updateDepartureStartDate,
  updateFlowType,
  updatePolicyRefNumber,
  updatePostDepartFee,
  updateQuoteId,
  updateTaxAmount,
  updateTravellerList,
  updateUpsellBackToSingle,
} from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const { dispatch } = store;
const travel = () => store.getState().newPolicy.travel;

/** Switches lines on or off. `change` gets the travellers as they are stored now, so quick presses don't undo each other. */
export const changeCover = (change: (travellers: PolicyTraveller[]) => PolicyTraveller[]) =>
  dispatch(updateTravellerList(change(travel().travellers)));

export const chooseDeductible = (amount: number) => {
  // The medical plan's page chooses the base amount as it opens. The same list spares it a second render.
  changeCover((travellers) =>
    chosenDeductible(travellers) === amount ? travellers : withDeductible(travellers, amount),
  );
  dispatch(updateCAActiveDeductible(deductibleDifference(travel().travellers, amount)));
};

export const chooseTripLength = (length: TripLengthKey) => {
  dispatch(updateActiveMultiTrip(length));
  changeCover((travellers) => withTripLength(travellers, length));
};

/** Undoes the upgrade to a year of trips: the purchase is again the single trip that was quoted before. */
export const restoreSingleTrip = () => {
  const { travellers, singleTrip } = travel();
  for (const action of [
    updateTravellerList(withLines(travellers, (one) => one.singleTripPricing ?? one.pricing)),
    updateUpsellBackToSingle(true),
    updateQuoteId(singleTrip.quoteId),
    updatePolicyRefNumber(singleTrip.referenceNumber),
    updateDepartureStartDate(singleTrip.departureStartDate),
    updateDepartureEndDate(singleTrip.departureEndDate),
    updateFlowType(singleTrip.flowType),
    updateTaxAmount(singleTrip.taxAmount),
    updatePostDepartFee(singleTrip.postDepartFee),
  ]) {
    dispatch(action);
  }
};
