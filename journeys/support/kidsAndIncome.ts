import type { Account } from '../../server/accounts';
import { paymentsOf } from '../../server/payments';
import { quotesOf } from '../../server/quotes';
import type { Customer } from './journey';
import type { Name } from './texts';

/** A heading of the hospital cash offer. */
export const offerTitle = 'ca:incomeprotection_insurance:upsell:p:daily_payment';

/** The policies that were charged, with the plan and amount of each insured person. */
export const bought = (account: Account) =>
  paymentsOf(account).map(({ policy_id, amount }) => {
    const { insured_persons, request } = quotesOf(account).find(({ id }) => id === policy_id)!;
    const plans = insured_persons.flatMap((person) =>
      person.plans.map(({ plan_code, coverage }) => `${plan_code} ${coverage}`),
    );
    return { plans, amount, request };
  });

/** Opens the table of benefits and, above it, the policy wording. */
export const readBenefits = async (
  { press, see, read, find, pattern, tap, button }: Customer,
  lastRow: Name,
) => {
  await press('add_coverage:p:see_full_list');
  await see('add_coverage_detail:p:title');
  await read(lastRow);
  await tap(find('link', pattern('link:policy_wording')));
  await press('button:got_it');
  await tap(button('button:close'));
};
