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

/**
 * Pays for group life, critical illness or accident cover, and finds the policy in its tab. Expects the summary and the
 * policy to hold these amounts, and its premium to be the price on the bar.
 */
export const buyGroupCover = async (
  customer: Customer,
  price: number,
  amounts: Record<string, number>,
  { person = 'Marie', card }: { person?: string; card?: Name } = {},
) => {
  const { account, find, pay, read, seeSummary, tap } = customer;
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
};
