import type { Account } from '../../server/accounts';
import { homeOf, type FamilyMember } from '../../server/customers';
import { quotesOf } from '../../server/quotes';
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
