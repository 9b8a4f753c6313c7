import { quotesOf } from '../../server/quotes';
import { cents } from '../../src/domain/money';
import { journey, type Customer, type Setting } from './journey';
import type { BoughtPolicy } from './policies';
import type { Name } from './texts';
import { tripCoverageSteps } from './tripCoverage';

export const tripCost = 'total_cost:p:title';
const internationalPlan = 'travel_medical:p:international_title';

/** The way from home to a US travel plan or to pandemic cover. */
export const travelPlanSteps = (customer: Customer) => {
  const { field, find, press, read, readPrice, see, tap, tick, type } = customer;
  return {
    ...customer,
    pickDates: tripCoverageSteps(customer).pickDates,
    enterCost: async (amount: string) => {
      await tap(field(tripCost));
      await type(tripCost, `$ ${amount}`);
      await press('button:confirm');
    },
    chooseDeductible: async (amount: number) => {
      await see(internationalPlan);
      const before = await readPrice();
      await tap(find('button', 'travel_medical_usa:p:deductible_title'));
      await tick(`$ ${amount}`);
      const saving = before - (await readPrice());
      await find('radio', `-$${saving.toFixed(2)}`, { checked: true }).waitFor();
    },
    /** Opens the table of benefits and the policy wording above it, and closes both. */
    readBenefits: async (link: Name, limit: Name) => {
      await press(link);
      await read(limit);
      await tap(find('link').first());
      await press('button:got_it');
      await read(limit);
      await press('button:close');
    },
  };
};

export type Purchase = Setting & {
  title: string;
  /** From home to the plan. */
  way: (steps: ReturnType<typeof travelPlanSteps>) => Promise<void>;
  /** What the insurer must have been told. */
  quoted: object;
  /** What the policies tab must show, besides the amount. */
  policy: Omit<BoughtPolicy, 'amount'>;
  /** The sales tax that the summary adds to the price on the plan's bar, such as 0.09. */
  taxRate?: number;
};

/** One journey for each purchase, from home to the policy in its tab. The customer lives in the USA unless it says otherwise. */
export const purchaseJourneys = (purchases: readonly Purchase[]) => {
  for (const { title, way, quoted, policy, taxRate = 0, ...setting } of purchases) {
    journey(
      title,
      async (customer) => {
        const { step, acceptPrice, pay, findPolicy, account } = customer;
        let amount = 0;
        await step('finds the plan', () => way(travelPlanSteps(customer)));
        await step('pays the price on its bar', async () => {
          amount = await pay({ price: cents((await acceptPrice()) * (1 + taxRate)) });
        });
        await step('finds the policy', () => findPolicy({ ...policy, amount }));
        expect(quotesOf(account)).toMatchObject([{ status: 'APPROVED', request: quoted }]);
      },
      { locale: 'en-US', ...setting },
    );
  }
};
