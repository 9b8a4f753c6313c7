import { setTimeout as wait } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Agency } from '../server/agency';
import { keep, newId, openAccount } from '../server/accounts';
import { builtInTranslations, type TranslationKey } from '../src/config/texts';
import { dayIn, dayjs } from '../src/domain/dates';
import { journey } from './support/journey';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

const token = 'journey';
const born = (age: number) => dayjs().subtract(age, 'year').subtract(1, 'day').format('YYYY-MM-DD');

/** A button takes the next press for a double tap. */
const pause = () => wait(2000);

type Locale = 'en-CA' | 'fr-CA' | 'en-US';

/** A signed-in customer of 41 with a family: their names, ages and, if they live elsewhere, provinces. */
const withFamily = (
  locale: Locale,
  ...family: [name: string, age: number, province?: string][]
) => {
  const country = locale.slice(3);
  const home = country === 'CA' ? 'ON' : 'TX';
  return {
    locale,
    saved: {
      userAppInfo: { token },
      user: { address: '10 Main Street', city: 'Toronto', province: home, country },
      settings: { countryResidence: country, showModalEnablePush: false },
      internationalization: { languages: { activeLanguage: locale } },
    },
    prepare: ({ accounts }: Agency) => {
      const account = openAccount(accounts, 'marie@velko.example', 'a long password', {
        first_name: 'Marie',
        last_name: 'Roy',
        birthday: born(41),
        address: '10 Main Street',
        city: 'Toronto',
        province: home,
        postal: country === 'CA' ? 'M5V 1A1' : '75001',
        country,
      });
      account.tokens.add(token);
      for (const [first_name, age, province = home] of family) {
        const person = { first_name, last_name: 'Roy', birthday: born(age), province };
        keep(account, 'travellers', { ...person, id: newId(), relationship: 'OTHER' });
      }
    },
  };
};

/** What the customer does in the window on top. */
const handsOf = (page: Page, locale: Locale) => {
  const say = (key: TranslationKey) => builtInTranslations[locale]?.translations[key] ?? key;
  const top = () => page.getByRole('dialog').last();
  const button = (name: string | RegExp) =>
    top().getByRole('button', { name, exact: typeof name === 'string' });
  const dayButton = (fromToday: number) => {
    const day = dayjs(dayIn('America/Vancouver')).add(fromToday, 'day').format('YYYY-MM-DD');
    const name = new Intl.DateTimeFormat(locale, { dateStyle: 'full', timeZone: 'UTC' });
    return button(name.format(new Date(day)));
  };
  return {
    say,
    top,
    button,
    dayButton,
    press: (key: TranslationKey) => button(say(key)).click(),
    see: (heading: string) => top().getByRole('heading', { name: heading, exact: true }).waitFor(),
    hear: (text: string | RegExp) =>
      page.getByRole('alert').filter({ hasText: text }).first().waitFor(),
    fill: (label: TranslationKey, text: string) =>
      top().getByLabel(say(label).toUpperCase(), { exact: true }).fill(text),
    tick: async (...names: string[]) => {
      for (const name of names) await top().getByRole('checkbox', { name }).click();
    },
    ticked: () => top().getByRole('checkbox', { checked: true }).count(),
    begin: async (flowType: string) => {
      await page.goto(new URL('/travellers', page.url()).href);
      await page.getByRole('button', { name: flowType, exact: true }).click();
      await top().getByRole('checkbox', { name: 'Marie' }).waitFor();
      await page.getByRole('progressbar').waitFor({ state: 'detached' });
    },
  };
};

for (const locale of ['en-CA', 'fr-CA'] as const) {
  journey(
    `A Canadian takes the family along and adds somebody on the way (${locale})`,
    async ({ page, agency, step, photograph }) => {
      const { say, top, button, press, see, hear, fill, tick, ticked, begin } = handsOf(
        page,
        locale,
      );
      const goOn = () => press('button:continue');
      const writeBirthday = async ([month, day, year]: readonly [string, string, string]) => {
        await fill('p:month', month);
        await fill('p:day', day);
        await fill('p:year', year);
      };

      await step('chooses people from two provinces', async () => {
        await begin('single-trip');
        await tick('Marie', 'Rose');
        await hear(say('traveller:p:text_invalid_province'));
        await photograph(`travellers provinces ${locale}`);
        await button('OK').click();
        expect(await ticked()).toBe(0);
      });

      await step('names the new person', async () => {
        await press('select_travellers:button:add_traveller');
        await fill('signup_confirmation:p:first_name', 'luc');
        await fill('signup_name:p:label_lastname', 'Roy');
        await goOn();
        const child = say('beneficiaries_relationship:modal:p:child');
        await top().getByRole('radio', { name: child }).click();
        await goOn();
      });
      await step('mistypes the birthday in every way', async () => {
        const next = button(say('button:continue'));
        const nextYear = String(dayjs().year() + 1);
        for (const [date, message] of [
          [['02', '30', '2015'], /date/],
          [['02', '03', nextYear], /date/],
          [['01', '01', String(dayjs().year() - 100)], /99/],
          [['0a', '01', '2015'], say('birthday:p:only_numbers_accepted')],
        ] as const) {
          await writeBirthday(date);
          await hear(message);
          expect(await next.isEnabled()).toBe(false);
        }
        await photograph(`travellers birthday ${locale}`);
      });
      await step('tells the rest', async () => {
        await writeBirthday(['02', '03', '2015']);
        await goOn();
        await top().getByRole('checkbox').click();
        await goOn();
        await see(say('add_member:email_phone:p:title').replace('{{firstName}}', 'Luc'));
        await goOn();
        await see(say('signup_confirmation:p:title'));
        await photograph(`travellers confirmation ${locale}`);
      });
      await step('saves once the agency is open again', async () => {
        agency.faults.push({ path: '/travellers', kind: 'fail' });
        await press('profile:button:save');
        await hear('The agency is closed for a moment.');
        await pause();
        await press('profile:button:save');
        await top().getByRole('checkbox', { name: 'Luc' }).waitFor();
      });

      await step('asks what a family is, and says that they are one', async () => {
        await tick('Marie', 'Luc', 'Paul');
        await goOn();
        await top().getByRole('link').click();
        await see(say('family_definition:p:title_1'));
        await photograph(`travellers family plan ${locale}`);
        await press('button:got_it');
        await press('travel_family:modal:button:yes');
        await see('LeftCanada');
      });
      await step(
        'goes back and takes grandmother along, who must tell about her health',
        async () => {
          await press('button:go_back');
          await see(say('select_travellers:p:title'));
          expect(await ticked()).toBe(3);
          await tick('Anne');
          await goOn();
          await see('ModalOveragePrompt');
        },
      );
    },
    withFamily(locale, ['Rose', 30, 'QC'], ['Paul', 40], ['Anne', 62]),
  );
}

journey(
  'A family buys pandemic cover, which isn’t for two',
  async ({ page, step, photograph }) => {
    const { say, button, dayButton, press, see, hear, tick, ticked, begin } = handsOf(
      page,
      'fr-CA',
    );
    const next = button(say('button:continue'));
    await step('chooses two people', async () => {
      await begin('covid-insurance');
      await tick('Marie', 'Paul');
      await hear(/Bonjour Marie/);
      await photograph('travellers pandemic');
      expect(await next.isEnabled()).toBe(false);
    });
    await step('chooses three, and thinks about it', async () => {
      await tick('Zoé');
      await next.click();
      await press('no');
      expect(await ticked()).toBe(3);
      await next.click();
      await press('yes');
    });
    await step('chooses the day on which a year of cover begins', async () => {
      await see(say('date_select:p:title_covid_leaving'));
      expect(await dayButton(-1).isEnabled()).toBe(false);
      await dayButton(1).click();
      expect(await dayButton(2).isEnabled()).toBe(false);
      await button(/^Confirmer/).click();
      await see('PandemicSmokingQuestion');
    });
  },
  withFamily('fr-CA', ['Paul', 40], ['Zoé', 8]),
);

journey(
  'An American with two other adults learns that they need a second policy',
  async ({ page, step, photograph }) => {
    const { say, button, see, hear, tick, begin } = handsOf(page, 'en-US');
    const next = button(say('button:continue'));
    await step('chooses three adults', async () => {
      await begin('single-trip');
      await tick('Marie', 'Paul', 'Rose');
      await hear(say('select_travellers_usa:p:warning_18_text'));
      await photograph('travellers three adults');
      expect(await next.isEnabled()).toBe(false);
    });
    await step('leaves one at home', async () => {
      await tick('Rose');
      await next.click();
      await see('OutsideUsa');
    });
  },
  withFamily('en-US', ['Paul', 40], ['Rose', 30]),
);

/** Days from today: which can't be chosen, and which are. */
const trips = [
  {
    flowType: 'pre-departure',
    closed: -1,
    start: 3,
    closedThen: 2,
    end: 9,
    plan: 'EmergencyMedical',
  },
  {
    flowType: 'topup-post-departure',
    closed: 1,
    start: -1,
    closedThen: 0,
    end: 5,
    plan: 'TopUpCoverage',
  },
  {
    flowType: 'multitrip-pre-departure',
    closed: -1,
    start: 2,
    closedThen: 3,
    plan: 'MultiTripCoverage',
  },
];

journey(
  'A Canadian dates trips of every kind',
  async ({ page, agency, step, photograph }) => {
    const { button, dayButton, press, see, hear, tick, begin } = handsOf(page, 'en-CA');
    const confirm = button(/^Confirm /);
    const openDates = async (flowType: string, ...people: string[]) => {
      await begin(flowType);
      await tick(...people);
      await press('button:continue');
      await button('TripDates').click();
    };

    for (const { flowType, closed, start, closedThen, end, plan } of trips) {
      await step(`dates ${flowType}`, async () => {
        await openDates(flowType, 'Marie');
        expect(await dayButton(closed).isEnabled()).toBe(false);
        await dayButton(start).click();
        expect(await dayButton(closedThen).isEnabled()).toBe(false);
        if (end) await dayButton(end).click();
        await photograph(`trip dates ${flowType}`);
        await confirm.click();
        await see(plan);
      });
    }

    await step('gets no price, and asks again', async () => {
      await openDates('pre-departure', 'Marie');
      await dayButton(3).click();
      await dayButton(3).click();
      await hear('The selected policy coverage will end at 11:59PM on');
      const pricing = '/policies/travel/pricing/quote';
      await page.getByRole('progressbar').waitFor({ state: 'detached' });
      agency.faults.push({ path: pricing, kind: 'fail' });
      await confirm.click();
      await hear('The agency is closed for a moment.');
      await pause();
      await confirm.click();
      await see('EmergencyMedical');
    });
    await step('finds the days as they were, and chooses others', async () => {
      await press('button:go_back');
      await confirm.waitFor();
      await press('date_select:link:reset_dates');
      await see('When are you departing?');
      expect(await confirm.count()).toBe(0);
    });
  },
  withFamily('en-CA'),
);

journey(
  'The travellers stay covered while they load, although the questions failed',
  async ({ page, step }) => {
    await step('waits for the family', async () => {
      await page.goto(new URL('/travellers', page.url()).href);
      const start = page.getByRole('button', { name: 'single-trip', exact: true });
      await start.waitFor();
      let answer = () => {};
      const answered = new Promise<void>((resolve) => (answer = resolve));
      await page.route('**/api/travellers?*', (route) => answered.then(() => route.continue()));
      await page.route('**/api/**question**', (route) => route.abort());
      await start.click();
      await page.getByRole('alert').filter({ hasText: 'Network request failed' }).waitFor();
      expect(await page.getByRole('progressbar').count()).toBe(1);
      answer();
      await page.getByRole('progressbar').waitFor({ state: 'detached' });
    });
  },
  withFamily('en-CA', ['Paul', 43]),
);
