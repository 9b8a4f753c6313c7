import type { Account } from '../../server/accounts';
import { quotesOf } from '../../server/quotes';
import type { Dayjs } from '../../src/domain/dates';
import type { Actions } from './actions';
import { amountIn, type Locale, type Name } from './texts';

/** Opens the details of the customer's oldest policy from the policies tab. */
export const openPolicy = async ({
  openTab,
  tap,
  find,
  account,
}: Actions & { account: Account }) => {
  await openTab('bottomtab:p:my_policies');
  await tap(find('button', quotesOf(account)[0]!.reference_number));
};

export type BoughtPolicy = {
  /** Words on its card in the list, such as the product or a name; needed when there are several policies. */
  card?: Name;
  /** Everybody who is insured, or the insured home: a part of each name. */
  people: readonly string[];
  /** The first day of cover. */
  from: Dayjs;
  /** The last day, for a policy that shows one. */
  to?: Dayjs;
  /** What its card was charged, with tax; for a recurring payment, each one. */
  amount: number;
  /** More that its details must show, such as the amount of cover. */
  shows?: readonly Name[];
};

/** From the finished purchase or any tab to one policy's details, and back to the list. */
export const findPolicy = async (
  { find, pattern, press, openTab, tap, read, see, systemBack, isClosed }: Actions,
  locale: Locale,
  { card: words, people, from, to, amount, shows = [] }: BoughtPolicy,
) => {
  const written = (day: Dayjs) =>
    locale === 'fr-CA'
      ? day.locale('fr-ca').format('D MMM YYYY').replace(/^1 /, '1er ')
      : day.format('MMM DD, YYYY');

  if (await find('heading', 'payment:success').count()) await systemBack();
  await isClosed();
  await openTab('bottomtab:p:my_policies');
  const card = find('button', 'covid_coverage:p:insured_title').filter({
    hasText: words && pattern(words, 'part'),
  });
  const listed = await card.innerText();
  await tap(card);
  await see('life:finish_purchase:p:payment_info');

  const details = await find('dialog').last().innerText();
  for (const day of to ? [from, to] : [from]) expect(listed + details).toContain(written(day));
  const insured = find('heading', pattern('policy:p:insured')).locator('xpath=following::*[1]/*');
  const names = await insured.allInnerTexts();
  expect(names).toHaveLength(people.length);
  expect(names).toEqual(
    expect.arrayContaining(people.map((name) => expect.stringContaining(name))),
  );
  const payment = find('heading', 'life:finish_purchase:p:payment_info').locator('../..');
  expect(amountIn(await payment.getByText('$').innerText())).toBe(amount);
  for (const fact of shows) await read(fact);

  await press('button:close');
  await isClosed();
};
