import type { Page } from 'playwright-core';
import { signedIn, type Locale } from './customer';
import { visitorHealth } from '../../server/questionnaires/travel';
import { builtInTranslations, type TranslationKey } from '../../src/config/texts';
import { dayjs, type Dayjs } from '../../src/domain/dates';

export const inFiveDays = dayjs().add(5, 'day');
export const inTwelveDays = dayjs().add(12, 'day');

const large = { 'en-CA': /\$100,000/, 'fr-CA': /100\s000\s\$/ };

/** A customer whose parents and niece are coming to Canada. */
export const host = (locale: Locale) =>
  signedIn(
    locale,
    Object.entries({ Ana: '1960-02-03', Luis: '1958-07-09', Pia: '2015-05-05' }).map(
      ([first_name, birthday]) => ({ first_name, last_name: 'Lima', birthday, residence: 'BR' }),
    ),
  );

/** What the customer does on the pages of the flow, which lies over the home screen. */
export const handsOf = (page: Page, locale: Locale) => {
  const say = (key: TranslationKey) => builtInTranslations[locale]?.translations[key] ?? key;
  const language = locale === 'fr-CA' ? 'fr' : 'en';
  const [firstQuestion, , agreement] = visitorHealth('').questions;
  const flow = page.getByRole('dialog').last();
  const press = (name: string | RegExp) =>
    flow.getByRole('button', { name, exact: typeof name === 'string' }).click();
  const goOn = () => press(say('button:continue'));
  const see = (name = '') => flow.getByRole('heading', { name }).waitFor();
  const isReady = () => flow.getByRole('progressbar').waitFor({ state: 'detached' });
  const longDay = (day: Dayjs) =>
    new Intl.DateTimeFormat(locale, { dateStyle: 'full' }).format(day.toDate());
  return {
    say,
    flow,
    press,
    see,
    goOn,
    isReady,
    goBack: () => press(say('button:go_back')),
    isTicked: (role: 'checkbox' | 'radio', name: string | RegExp) =>
      flow.getByRole(role, { name, checked: true }).waitFor(),
    tick: (role: 'checkbox' | 'radio', name: string | RegExp) =>
      flow.getByRole(role, { name }).click(),
    /** From home to one of the two insurances, each a card that begins with its name. */
    open: async (insurance: 'visitors_insurance:title' | 'super_visa:title') => {
      await page.getByRole('tab', { name: say('toptab:p:travel') }).click();
      await page.getByRole('button', { name: say('vtc:title') }).click();
      await press(say('life:button:get_quote'));
      await press(new RegExp(`^${say(insurance)}`));
    },
    /** Three people who are chosen here are a family, and say so. */
    goOnWith: async ({ length }: readonly string[]) => {
      await goOn();
      if (length > 2) await press(say('yes'));
    },
    seeWho: () => see(say('life:select_insurers:p:title')),
    seeFirstQuestion: () => see(firstQuestion?.headerContent?.[language]),
    answer: async () => {
      await see(firstQuestion?.headerContent?.[language]);
      // Who taps twice has still answered one question only.
      await flow.getByRole('button', { name: say('no') }).dblclick();
      await press(say('no'));
      await press(agreement?.answers[0]?.text[language] ?? '');
    },
    pickDay: (day: Dayjs) => press(longDay(day)),
    /** The coverage amount that nobody recommends. */
    large: large[locale],
    seeQuote: async () => {
      await flow.getByRole('radio', { name: large[locale] }).waitFor();
      await isReady();
    },
    seeSummary: async () => {
      await see(say('quote_summary:p:title'));
      await isReady();
    },
  };
};
