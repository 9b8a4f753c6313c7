import type { Actions } from './actions';
import { inDays, type Name } from './texts';

export const accidentOffer = 'add_cross_sell:p:title';
export const hospitalOffer = 'ca:hospitalcash_insurance:introduction:p:title';
export const medicalPlan = 'ca:emergency_medical:p:title';
export const unstableCondition = 'travel_unstable:p:title';

/** The first and last day of a policy, in days from today. */
export const coveredDays = (first: number, last: number) => ({
  from: inDays(first),
  to: inDays(last),
});

/** A Canadian's way from the dates of a trip to the quote summary. */
export const tripCoverageSteps = (actions: Actions) => {
  const { acceptPrice, choice, find, goOn, pattern, pickDay, press, see, tap, tick } = actions;
  return {
    /** In days from today, at most 59: the calendar renders two months ahead. A year of trips has only a first day. */
    pickDates: async (...days: number[]) => {
      for (const day of days) await pickDay(inDays(day));
      await tap(find('button', pattern('date_select:button:confirm', 'start')));
    },

    chooseDeductible: async (amount: number) => {
      await see(medicalPlan);
      await tap(find('button', 'ca:emergency_medical:p:deductible_title'));
      await tick(new RegExp(`^\\$ ${amount}\\b`));
    },

    /** Turns the picker of a sum insured to an amount, and confirms. */
    chooseSumInsured: async (label: Name, amount: number) => {
      await tap(find('button', label));
      await find('combobox', label).selectOption(String(amount));
      await press('button:confirm');
    },

    /** Goes through both offers without changing a tick, and returns the price on the last one's bar. */
    passOffers: async () => {
      await see(accidentOffer);
      await choice(/./).first().waitFor();
      await goOn();
      await see(hospitalOffer);
      return acceptPrice();
    },
  };
};
