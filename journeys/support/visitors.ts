import type { Actions } from './actions';
import type { CustomerSetting } from './customer';
import { inDays } from './texts';

export const inFiveDays = inDays(5);
export const inTwelveDays = inDays(12);

/** The coverage amount that nobody recommends. */
export const largeAmount = /\$100,000|100\s000\s\$/;

/** A customer whose parents and niece are coming to Canada. */
export const host: CustomerSetting = {
  family: Object.entries({ Ana: 66, Luis: 68, Pia: 11 }).map(([first_name, age]) => ({
    first_name,
    age,
    last_name: 'Lima',
    residence: 'BR',
  })),
};

/** The steps that both insurances for visitors have. */
export const visitorSteps = ({ goOn, press, choice }: Actions) => ({
  /** Three people who are chosen here are a family, and say so. */
  goOnWith: async ({ length }: readonly string[]) => {
    await goOn();
    if (length > 2) await press('yes');
  },
  seeQuote: () => choice(largeAmount).waitFor(),
});
