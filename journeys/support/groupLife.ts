import type { Account } from '../../server/accounts';
import { homeOf, type FamilyMember } from '../../server/customers';
import { quotesOf } from '../../server/quotes';
import { cents } from '../../src/domain/money';
import type { Customer } from './journey';
import { findLifePolicy } from './lifePolicy';
import type { Name } from './texts';

export const spouse: FamilyMember = {
  ...homeOf({}),
  first_name: 'Paul',
  age: 40,
  relationship: 'SPOUSE',
};

/** The tab, tile and card of each of the group insurer's products, for `openProduct`. */
export const groupProducts = {
  life: [
    'toptab:p:life',
    'life_insurance:p:title',
    'ca:grouplife_insurance:sub_introduction:p:sub_title',
  ],
  illness: ['toptab:p:life', 'ca:life_home:button:critical_illness_insurance'],
  accident: ['toptab:p:life', 'accident_insurance:p:title'],
} as const satisfies Record<string, readonly Name[]>;

/** An amount of cover, in either language. */
export const amountRow = (amount: number) => new RegExp(`\\b${amount / 1000}[,\\s]000`);

/** The amount of each plan of the customer's newest policy. */
export const boughtAmounts = (account: Account) =>
  Object.fromEntries(
    quotesOf(account)
      .filter(({ status }) => status === 'APPROVED')
      .slice(-1)
      .flatMap(({ insured_persons }) => insured_persons)
      .flatMap(({ plans }) => plans.map(({ plan_code, coverage }) => [plan_code, coverage])),
  );

const none = /^(None of the above|Aucune de ces réponses)/;

/** The steps of group life, critical illness and accident cover. */
export const groupLifeSteps = (customer: Customer) => {
  const { account, find, goOn, openProduct, pay, press, read, seeSummary, tap, tick } = customer;
  return {
    open: async (product: keyof typeof groupProducts, name = 'Marie') => {
      const [tab, tile, card] = groupProducts[product];
      await openProduct(tab, tile, card);
      await tick(name);
      await goOn();
    },
    answerHabits: async () => {
      await press('p:female', 'radio');
      await press('no', 'radio');
    },
    /** "None of the above" on all five pages, unless another answer is given for the first. */
    answerHealthQuestions: async (first = none) => {
      for (const answer of [first, none, none, none, none]) {
        await tap(find('checkbox', answer, { checked: false }).first());
        await goOn();
      }
    },
    /**
     * Pays, and finds the policy in its tab. Expects the summary and the policy to hold these amounts, and its premium
     * to be the price on the bar.
     */
    buy: async (
      price: number,
      amounts: Record<string, number>,
      { person = 'Marie', card }: { person?: string; card?: Name } = {},
    ) => {
      await seeSummary();
      await tap(find('button', 'quote_summary:coverage_details'));
      for (const amount of Object.values(amounts)) await read(amountRow(amount));
      const paid = await pay();
      expect(boughtAmounts(account)).toEqual(amounts);
      const policy = quotesOf(account).at(-1)!;
      expect([policy.premium, cents(price + policy.tax_amount)]).toEqual([price, paid]);
      const shows = Object.values(amounts).map(amountRow);
      await findLifePolicy(customer, { card, people: [person], amount: paid, shows });
      return policy;
    },
  };
};
