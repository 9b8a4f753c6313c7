/** The total cost of a US trip, as it is typed. */

/** In dollars. Somebody without a trip cost enters the lowest. */
export const lowestTripCost = 1;
const highestTripCost = 50_000;

/** The amount after the field's text ("$ 120") has changed. Anything but a plain number other than 0 is ignored. */
export const editTripCost = (amount: string, fieldText: string) => {
  if (fieldText === '') return String(lowestTripCost);
  const typed = fieldText.replace('$', '').trim();
  const isNumber = /^\d*\.?\d*$/.test(typed) && Number(typed) > 0;
  return typed === '' || isNumber ? typed : amount;
};

export const isInsurableTripCost = (amount: string) =>
  Number(amount) >= lowestTripCost && Number(amount) <= highestTripCost;
