import type { Account } from '../../server/accounts';
import { paymentsOf } from '../../server/payments';
import { incomeProtection } from '../../server/questionnaires/canadianLife';
import { quotesOf } from '../../server/quotes';
import type { Customer } from './journey';
import type { Name } from './texts';

export const [employed, firstList, secondList, salary] = incomeProtection.questions;
/** A heading of the hospital cash offer. */
export const offerTitle = 'ca:incomeprotection_insurance:upsell:p:daily_payment';

/** Opens a product from home, and chooses who is insured. */
export const start = async (
  { openProduct, tick, goOn }: Customer,
  product: 'kids' | 'income_protection' | 'hospital_cash',
  ...people: string[]
) => {
  await openProduct('toptab:p:life', `ca:life_home:button:${product}_insurance`);
  await tick(...people);
  await goOn();
};

/** The policies that were charged, with the plan and amount of each insured person. */
export const bought = (account: Account) =>
  paymentsOf(account).map(({ policy_id, amount }) => {
    const { insured_persons, request } = quotesOf(account).find(({ id }) => id === policy_id)!;
    const plans = insured_persons.flatMap((person) =>
      person.plans.map(({ plan_code, coverage }) => `${plan_code} ${coverage}`),
    );
    return { plans, amount, request };
  });

/** Ticks one answer of a question, by default its last, and goes on. */
export const answer = async (
  { tick, goOn, local, choice }: Customer,
  question = firstList,
  place = -1,
) => {
  await choice(local(question?.answers[0]?.text)).waitFor();
  await tick(local(question?.answers.at(place)?.text));
  await goOn();
};

export const answerAboutWork = async (customer: Customer, firstListAnswer?: number) => {
  await customer.press(customer.local(employed?.answers[0]?.text));
  await answer(customer, firstList, firstListAnswer);
  await answer(customer, secondList);
  await answer(customer, salary, 1);
};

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
