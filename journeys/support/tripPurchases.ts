import { quotesOf } from '../../server/quotes';
import { journey, type Customer, type Setting } from './journey';
import type { BoughtPolicy } from './policies';
import { tripCoverageSteps } from './tripCoverage';

export type Traveller = Customer & ReturnType<typeof tripCoverageSteps>;

export const asTraveller = (customer: Customer): Traveller => ({
  ...customer,
  ...tripCoverageSteps(customer),
});

/** Alberta has no tax on premiums, so the price on the bar is the amount charged. */
export const albertans = {
  province: 'AB',
  family: [
    { first_name: 'Luc', age: 44, relationship: 'SPOUSE' },
    { first_name: 'Zoé', age: 9, relationship: 'CHILD' },
  ],
} as const satisfies Setting['customer'];

export const bought = ({ account }: Customer) =>
  quotesOf(account).filter(({ status }) => status === 'APPROVED');

/** The plans of a traveller who has medical cover alone. */
export const medical = (
  plan_code: string,
  deductable_buyout: number,
  pre_existing_condition: boolean,
) => [{ plan_code, deductable_buyout, pre_existing_condition }];

type Purchase = {
  title: string;
  setting?: Setting;
  /** From home to the last coverage screen, with every choice made. */
  choose: (traveller: Traveller) => Promise<void>;
  /** What the quote that was paid for must say. */
  request: object;
  /** The plans of each traveller. */
  plans: object[][];
  /** What the policies tab must show besides the amount. */
  policy: Omit<BoughtPolicy, 'amount'>;
};

/** One journey for each purchase. It compares the price bar, the summary, the charge, the quote and the policy. */
export const buyEach = (purchases: Purchase[]) => {
  for (const { title, setting, choose, request, plans, policy } of purchases) {
    journey(
      `A Canadian buys ${title}`,
      async (customer) => {
        const traveller = asTraveller(customer);
        const { step, acceptPrice, passOffers, pay, findPolicy } = traveller;
        await step('chooses the cover', () => choose(traveller));
        let price = 0;
        await step('pays what the bar showed', async () => {
          price = await acceptPrice();
          expect(await passOffers()).toBe(price);
          await pay({ price });
        });
        await step('finds the policy', () => findPolicy({ ...policy, amount: price }));
        const insured_persons = plans.map((own) => ({ plans: own }));
        expect(bought(customer)).toMatchObject([{ request: { ...request, insured_persons } }]);
      },
      { customer: albertans, ...setting },
    );
  }
};
