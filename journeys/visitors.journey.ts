import type { Page } from 'playwright-core';
import type { Agency } from '../server/agency';
import { keep, newId, openAccount, type Account } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { dayjs } from '../src/domain/dates';
import { journey } from './support/journey';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

const words = {
  'en-CA': {
    travel: 'Travel',
    product: 'Visitors to Canada',
    begin: 'Get a Quote',
    visit: /^Visitors to Canada Insurance/,
    superVisa: /^Super Visa Insurance/,
    goOn: 'Continue',
    back: 'Go Back',
    yes: 'Yes',
    no: 'No',
    understood: 'I understand',
    who: 'Who is this coverage for?',
    firstQuestion: 'Does any of this apply to a visitor?',
    end: 'Coverage end date',
    summary: 'Quote Summary',
    large: /\$100,000/,
  },
  'fr-CA': {
    travel: 'Voyage',
    product: 'Visiteurs au Canada',
    begin: 'Obtenir une soumission',
    visit: /^Assurance visiteurs au Canada/,
    superVisa: /^Assurance super visa/,
    goOn: 'Continuer',
    back: 'Retour',
    yes: 'Oui',
    no: 'Non',
    understood: 'Je comprends',
    who: 'Pour qui est cette couverture?',
    firstQuestion: 'Est-ce le cas d’un visiteur?',
    end: 'Fin de la couverture',
    summary: 'Résumé de la soumission',
    large: /100\s000\s\$/,
  },
};
type Locale = keyof typeof words;

const token = 'journey';
const inFiveDays = dayjs().add(5, 'day');
const inTwelveDays = dayjs().add(12, 'day');

/** A signed-in customer in Toronto whose parents and niece are coming. */
const host = (activeLanguage: Locale) => {
  const prepared = { account: undefined as unknown as Account };
  return {
    prepared,
    locale: activeLanguage,
    saved: {
      userAppInfo: { token },
      user: { address: '10 Main Street', city: 'Toronto', province: 'ON', country: 'CA' },
      settings: { countryResidence: 'CA', showModalEnablePush: false },
      internationalization: { languages: { activeLanguage } },
    },
    prepare: ({ accounts }: Agency) => {
      const account = openAccount(accounts, 'marie@velko.example', 'a long password', {
        first_name: 'Marie',
        last_name: 'Lima',
        birthday: '1985-04-12',
        address: '10 Main Street',
        city: 'Toronto',
        province: 'ON',
        postal: 'M5V 1A1',
        country: 'CA',
      });
      account.tokens.add(token);
      for (const [first_name, birthday] of [
        ['Ana', '1960-02-03'],
        ['Luis', '1958-07-09'],
        ['Pia', '2015-05-05'],
      ]) {
        const from = { residence: 'BR', citizenship: 'BR', relationship: 'OTHER' };
        keep(account, 'travellers', {
          id: newId(),
          first_name,
          last_name: 'Lima',
          birthday,
          ...from,
        });
      }
      prepared.account = account;
    },
  };
};

/** What the customer does on the pages of the flow, which lies over the home screen. */
const handsOf = (page: Page, locale: Locale) => {
  const say = words[locale];
  const flow = page.getByRole('dialog').last();
  const press = (name: string | RegExp) =>
    flow.getByRole('button', { name, exact: typeof name === 'string' }).click();
  const see = (name: string | RegExp) => flow.getByRole('heading', { name }).waitFor();
  const isTicked = async (role: 'checkbox' | 'radio', name: string | RegExp) => {
    await flow.getByRole(role, { name, checked: true }).waitFor();
  };
  const longDay = (day: typeof inFiveDays) =>
    new Intl.DateTimeFormat(locale, { dateStyle: 'full' }).format(day.toDate());
  return {
    say,
    flow,
    press,
    see,
    isTicked,
    tick: (role: 'checkbox' | 'radio', name: string | RegExp) =>
      flow.getByRole(role, { name }).click(),
    open: async (product: 'visit' | 'superVisa') => {
      await page.getByRole('tab', { name: say.travel }).click();
      await page.getByRole('button', { name: say.product }).click();
      await press(say.begin);
      await press(say[product]);
      await see(say.who);
    },
    answer: async () => {
      await see(say.firstQuestion);
      await press(say.no);
      await press(say.no);
      await press(say.understood);
    },
    pickDay: (day: typeof inFiveDays) => press(longDay(day)),
    isReady: () => flow.getByRole('progressbar').waitFor({ state: 'detached' }),
  };
};

for (const { locale, people, name } of [
  { locale: 'en-CA', people: ['Ana'], name: 'one person' },
  { locale: 'fr-CA', people: ['Ana', 'Luis', 'Pia'], name: 'a family' },
] as const) {
  const setting = host(locale);
  journey(
    `A customer quotes a visit of ${name}, goes back through every step and on again (${locale})`,
    async ({ page, step, photograph }) => {
      const { say, flow, press, see, isTicked, tick, ...hands } = handsOf(page, locale);
      const isFamily = people.length > 2;
      const goOnWithPeople = async () => {
        await press(say.goOn);
        if (isFamily) await press(say.yes);
      };
      const seeEnd = () => see(say.end);
      const seeQuote = async () => {
        await flow.getByRole('radio', { name: say.large }).waitFor();
        await hands.isReady();
      };

      await step('opens the product', () => hands.open('visit'));
      await step('chooses who comes', async () => {
        for (const person of people) await tick('checkbox', person);
        await photograph(`visitors who ${locale}`);
        await goOnWithPeople();
      });
      await step('answers the insurer', hands.answer);
      await step('chooses the dates', async () => {
        await hands.pickDay(inFiveDays);
        await seeEnd();
        await hands.pickDay(inTwelveDays);
        await photograph(`visitors dates ${locale}`);
        await press(say.goOn);
      });
      await step('chooses a larger amount', async () => {
        await seeQuote();
        await tick('radio', say.large);
        await photograph(`visitors quote ${locale}`);
        await press(say.goOn);
        await see(say.summary);
        await hands.isReady();
      });

      await step('goes back to the beginning', async () => {
        await press(say.back);
        await isTicked('radio', say.large);
        await press(say.back);
        await seeEnd();
        for (let question = 3; question > 0; question -= 1) await press(say.back);
        await see(say.firstQuestion);
        // The phone's own button does the same.
        await page.keyboard.press('Escape');
        await see(say.who);
        for (const person of people) await isTicked('checkbox', person);
      });
      await step('goes on with the same answers', async () => {
        await goOnWithPeople();
        await hands.answer();
        await seeEnd();
        await press(say.goOn);
        await seeQuote();
        await isTicked('radio', say.large);
        await press(say.goOn);
        await see(say.summary);
        await hands.isReady();
      });

      const quotes = quotesOf(setting.prepared.account);
      expect(quotes).toHaveLength(1);
      expect(quotes[0]?.request).toMatchObject({
        effective_date: inFiveDays.format('YYYY-MM-DD'),
        expiry_date: inTwelveDays.format('YYYY-MM-DD'),
        insured_persons: people.map(() => ({ plans: [{ coverage: 100000 }] })),
        questionnaires: [{ data: { answers: ['q1a1', 'q2a1', 'q3a1'] } }],
      });
      expect(quotes[0]?.request.price_group).toBe(isFamily ? 'FAMILY' : undefined);
    },
    setting,
  );
}

const grandparent = host('en-CA');
journey(
  'A customer pays for a Super Visa by instalments, whatever fails on the way',
  async ({ page, agency, step, photograph }) => {
    const { say, flow, press, see, isTicked, tick, ...hands } = handsOf(page, 'en-CA');
    const fail = (path: string) => agency.faults.push({ path, kind: 'fail', text: 'Not now.' });
    const isTold = () => page.getByRole('alert').filter({ hasText: 'Not now.' }).waitFor();
    /** A second tap right after the first counts as the same. */
    const tryAgain = async () => {
      await hands.isReady();
      await page.waitForTimeout(2000);
      await press(say.goOn);
    };
    const product = '/policies/travel/lloyds-super-visa';

    await step('meets an insurer who doesn’t answer', async () => {
      fail('/provider/questionnaire/LLOYDS_SUPER_VISA/super_visa_health');
      await page.getByRole('tab', { name: say.travel }).click();
      await page.getByRole('button', { name: say.product }).click();
      await press(say.begin);
      await press(say.superVisa);
      await isTold();
      await press(say.superVisa);
      await see(say.who);
    });
    await step('registers a grandparent', async () => {
      await press('Add a visitor');
      const form = page.getByRole('dialog').last();
      const goOn = () => form.getByRole('button', { name: say.goOn }).click();
      await form.getByLabel('First name').fill('Rosa');
      await form.getByLabel('Last name').fill('Lima');
      await goOn();
      for (const [field, text] of Object.entries({ Month: '06', Day: '15', Year: '1930' })) {
        await form.getByLabel(field).fill(text);
      }
      await form.getByText('between 15 days to 84 years').waitFor();
      expect(await form.getByRole('button', { name: say.goOn }).isEnabled()).toBe(false);
      await form.getByLabel('Year').fill('1950');
      await goOn();
      for (const question of ['Citizenship', 'Residence']) {
        await see(new RegExp(question));
        await form.getByRole('textbox').fill('braz');
        await form.getByRole('button', { name: 'Brazil' }).click();
        if (question === 'Residence') await photograph('visitors country');
        await goOn();
      }
      await tick('radio', 'Rosa Lima');
      await press(say.goOn);
    });
    await step('answers and chooses a start', async () => {
      await hands.answer();
      await hands.pickDay(inFiveDays);
      fail(`${product}/pricing/quote`);
      await press(say.goOn);
      await isTold();
      await tryAgain();
      await flow.getByRole('radio', { name: say.large }).waitFor();
      await hands.isReady();
    });
    await step('comes to the payment plans at the second try', async () => {
      fail(`${product}/quote`);
      await press(say.goOn);
      await isTold();
      await tryAgain();
      await see('Choose your payment plan');
      await hands.isReady();
      await tick('radio', 'Monthly');
      await photograph('visitors payment plan');
      await press(say.goOn);
      await see(say.summary);
      await hands.isReady();
    });
    await step('finds the plan again on the way back', async () => {
      await press(say.back);
      await isTicked('radio', 'Monthly');
    });
    expect(quotesOf(grandparent.prepared.account)).toMatchObject([
      { provider: 'LLOYDS_SUPER_VISA', billing: 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE' },
    ]);
  },
  grandparent,
);

const refused = host('en-CA');
journey(
  'A customer whose visitor can’t be insured reaches an agent',
  async ({ page, step, photograph }) => {
    const { say, press, see, tick, open } = handsOf(page, 'en-CA');
    await step('says that the visitor is ill', async () => {
      await open('visit');
      await tick('checkbox', 'Ana');
      await press(say.goOn);
      await press(say.yes);
      await see('We can’t offer this insurance');
      await photograph('visitors refused');
    });
    await step('opens the contacts', async () => {
      await press('Contact Now');
      await page.getByRole('tab', { name: 'Contact', selected: true }).waitFor();
    });
    expect(quotesOf(refused.prepared.account)).toEqual([]);
  },
  refused,
);
