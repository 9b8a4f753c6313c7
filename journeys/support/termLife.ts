import type { Account } from '../../server/accounts';
import { termHealth } from '../../server/questionnaires/canadianLife';
import { quotesOf } from '../../server/quotes';
import { pickHeightAndWeight } from './heightAndWeight';
import type { Customer } from './journey';

export const amount = (dollars: number) =>
  new RegExp(dollars.toLocaleString('en').replace(/,/g, '[,\\s]'));
export const term = (years: number) => new RegExp(`^${years} `);

/** The plan and amounts of each bought policy. */
export const bought = (account: Account) =>
  quotesOf(account)
    .filter(({ status }) => status === 'APPROVED')
    .flatMap(({ insured_persons }) => insured_persons.flatMap(({ plans }) => plans))
    .map(({ plan_code, coverage_limits = [] }) => [
      plan_code,
      ...coverage_limits.map(({ limit }) => limit),
    ]);

/** Opens the details of every policy on the summary, and waits for these words. */
export const readSummary = async (
  { seeSummary, find, tap, read }: Customer,
  ...words: (string | RegExp)[]
) => {
  await seeSummary();
  const details = find('button', 'quote_summary:coverage_details');
  await details.first().waitFor();
  for (const each of await details.all()) await tap(each);
  for (const each of words) await read(each);
};

/** A Canadian's way through the term-life application. */
export const canadianSteps = (customer: Customer) => {
  const { goOn, local, openProduct, press, see, tick } = customer;
  return {
    reachQuestions: async (name = 'Marie') => {
      const card = 'ca:termlife_insurance:sub_introduction:p:sub_title';
      await openProduct('toptab:p:life', 'life_insurance:p:title', card);
      await tick(name);
      await goOn();
      await press('p:female', 'radio');
      await press('no', 'radio');
      await pickHeightAndWeight(customer);
      await goOn();
      await see('ca:termlife_insurance:quote_estimate:p:title');
      await goOn();
      await press('button:get_started');
    },
    /** By default the healthy answer. Returns its code. */
    answer: async (number: number, code?: string) => {
      const { headerContent, answers } = termHealth.questions[number - 1]!;
      const isChecklist = answers.length > 2;
      const given = answers.find((each) => each.code === code) ?? answers.at(isChecklist ? -1 : 0)!;
      await see(local(headerContent));
      if (isChecklist) {
        await tick(local(given.text));
        await goOn();
      } else await press(local(given.text));
      return given.code;
    },
  };
};
