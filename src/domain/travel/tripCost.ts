/** The total cost of a US trip, as it is typed. */

/** In dollars. Somebody without a trip cost enters the lowest. */
export const lowestTripCost = 1;
const highestTripCost = 50_000;

/**
 * The amount after the field's text ("$ 120") has changed. Anything but a plain number other than 0 is ignored, except what
 * deleting leaves: the "000" of "1000" may become "2000".
 */
export const editTripCost = (amount: string, fieldText: string) => {
  const typed = fieldText.replace('$', '').trim();
  const isLeft = typed.length < amount.length && [...typed].every((key) => amount.includes(key));
  return /^\d*\.?\d*$/.test(typed) && (Number(typed) > 0 || isLeft) ? typed : amount;
};

export const isInsurableTripCost = (amount: string) =>
  Number(amount) >= lowestTripCost && Number(amount) <= highestTripCost;
