import type { Account } from '../../server/accounts';
import { termHealth } from '../../server/questionnaires/canadianLife';
import { quotesOf } from '../../server/quotes';
import type { Customer } from './journey';
import { usualAnswer } from './questions';

export const amount = (dollars: number) =>
  new RegExp(dollars.toLocaleString('en').replace(/,/g, '[,\\s]'));
export const term = (years: number) => new RegExp(`^${years} `);

/** The codes of the usual answers to the 23 health questions. */
export const healthyAnswers = termHealth.questions.map((question) => usualAnswer(question).code);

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
