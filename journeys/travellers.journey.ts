import { dayIn, dayjs } from '../src/domain/dates';
import { journey, type Customer } from './support/journey';

/** Counted from today in Vancouver, where the insurer's days begin. */
const tripDay = (fromToday: number) => dayjs(dayIn('America/Vancouver')).add(fromToday, 'day');

const countTicked = ({ find }: Customer) => find('checkbox', undefined, { checked: true }).count();

const begin = async ({ openLink, press, choice }: Customer, flowType: string) => {
  await openLink('/travellers');
  await press(flowType);
  await choice('Marie').click({ trial: true });
};

for (const locale of ['en-CA', 'fr-CA'] as const) {
  journey(
    `A Canadian takes the family along and adds somebody on the way (${locale})`,
    async (customer) => {
      const { step, photograph, fault, say, find, button, see, seeAlert } = customer;
      const { press, goOn, goBack, tick, type } = customer;
      const writeBirthday = async ([month, day, year]: readonly [string, string, string]) => {
        await type('p:month', month);
        await type('p:day', day);
        await type('p:year', year);
      };

      await step('chooses people from two provinces', async () => {
        await begin(customer, 'single-trip');
        await tick('Marie', 'Rose');
        await seeAlert('traveller:p:text_invalid_province');
        await photograph(`travellers provinces ${locale}`);
        await press('OK');
        expect(await countTicked(customer)).toBe(0);
      });

      await step('names the new person', async () => {
        await press('select_travellers:button:add_traveller');
        await type('signup_confirmation:p:first_name', 'luc');
        await type('signup_name:p:label_lastname', 'Roy');
        await goOn();
        await tick('beneficiaries_relationship:modal:p:child');
        await goOn();
      });
      await step('mistypes the birthday in every way', async () => {
        const next = button('button:continue');
        const nextYear = String(dayjs().year() + 1);
        for (const [date, message] of [
          [['02', '30', '2015'], /date/],
          [['02', '03', nextYear], /date/],
          [['01', '01', String(dayjs().year() - 100)], /99/],
          [['0a', '01', '2015'], say('birthday:p:only_numbers_accepted')],
        ] as const) {
          await writeBirthday(date);
          await seeAlert(message);
          expect(await next.isEnabled()).toBe(false);
        }
        await photograph(`travellers birthday ${locale}`);
      });
      await step('tells the rest', async () => {
        await writeBirthday(['02', '03', '2015']);
        await goOn();
        await find('checkbox').click();
        await goOn();
        await see(say('add_member:email_phone:p:title', { firstName: 'Luc' }));
        await goOn();
        await see('signup_confirmation:p:title');
        await photograph(`travellers confirmation ${locale}`);
      });
      await step('saves once the agency is open again', async () => {
        fault('/travellers');
        await press('profile:button:save');
        await seeAlert('The agency is closed for a moment.');
        await press('profile:button:save');
        await find('checkbox', 'Luc').waitFor();
      });

      await step('asks what a family is, and says that they are one', async () => {
        await tick('Marie', 'Luc', 'Paul');
        await goOn();
        await find('link').click();
        await see('family_definition:p:title_1');
        await photograph(`travellers family plan ${locale}`);
        await press('button:got_it');
        await press('travel_family:modal:button:yes');
        await see('LeftCanada');
      });
      await step(
        'goes back and takes grandmother along, who must tell about her health',
        async () => {
          await goBack();
          await see('select_travellers:p:title');
          expect(await countTicked(customer)).toBe(3);
          await tick('Anne');
          await goOn();
          await see('ModalOveragePrompt');
        },
      );
    },
    {
      locale,
      customer: {
        family: [
          { first_name: 'Rose', age: 30, province: 'QC' },
          { first_name: 'Paul', age: 40 },
          { first_name: 'Anne', age: 62 },
        ],
      },
    },
  );
}

journey(
  'A family buys pandemic cover, which isn’t for two',
  async (customer) => {
    const { step, photograph, button, day, press } = customer;
    const { goOn, tick, pickDay, see, seeAlert } = customer;
    const next = button('button:continue');
    await step('chooses two people', async () => {
      await begin(customer, 'covid-insurance');
      await tick('Marie', 'Paul');
      await seeAlert(/Bonjour Marie/);
      await photograph('travellers pandemic');
      expect(await next.isEnabled()).toBe(false);
    });
    await step('chooses three, and thinks about it', async () => {
      await tick('Zoé');
      await goOn();
      await press('no');
      expect(await countTicked(customer)).toBe(3);
      await goOn();
      await press('yes');
    });
    await step('chooses the day on which a year of cover begins', async () => {
      await see('date_select:p:title_covid_leaving');
      expect(await day(tripDay(-1)).isEnabled()).toBe(false);
      await pickDay(tripDay(1));
      expect(await day(tripDay(2)).isEnabled()).toBe(false);
      await press(/^Confirmer/);
      await see('PandemicSmokingQuestion');
    });
  },
  {
    locale: 'fr-CA',
    customer: {
      family: [
        { first_name: 'Paul', age: 40 },
        { first_name: 'Zoé', age: 8 },
      ],
    },
  },
);

journey(
  'An American with two other adults learns that they need a second policy',
  async (customer) => {
    const { step, photograph, button, goOn, tick, see, seeAlert } = customer;
    const next = button('button:continue');
    await step('chooses three adults', async () => {
      await begin(customer, 'single-trip');
      await tick('Marie', 'Paul', 'Rose');
      await seeAlert('select_travellers_usa:p:warning_18_text');
      await photograph('travellers three adults');
      expect(await next.isEnabled()).toBe(false);
    });
    await step('leaves one at home', async () => {
      await tick('Rose');
      await goOn();
      await see('OutsideUsa');
    });
  },
  {
    locale: 'en-US',
    customer: {
      family: [
        { first_name: 'Paul', age: 40 },
        { first_name: 'Rose', age: 30 },
      ],
    },
  },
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
  async (customer) => {
    const { step, photograph, fault, button, day, press, goOn, goBack } = customer;
    const { tick, pickDay, see, seeAlert, isReady } = customer;
    const confirm = button(/^Confirm /);
    const openDates = async (flowType: string, ...people: string[]) => {
      await begin(customer, flowType);
      await tick(...people);
      await goOn();
      await press('TripDates');
    };

    for (const { flowType, closed, start, closedThen, end, plan } of trips) {
      await step(`dates ${flowType}`, async () => {
        await openDates(flowType, 'Marie');
        expect(await day(tripDay(closed)).isEnabled()).toBe(false);
        await pickDay(tripDay(start));
        expect(await day(tripDay(closedThen)).isEnabled()).toBe(false);
        if (end) await pickDay(tripDay(end));
        await photograph(`trip dates ${flowType}`);
        await confirm.click();
        await see(plan);
      });
    }

    await step('gets no price, and asks again', async () => {
      await openDates('pre-departure', 'Marie');
      await pickDay(tripDay(3));
      await pickDay(tripDay(3));
      await seeAlert('The selected policy coverage will end at 11:59PM on');
      const pricing = '/policies/travel/pricing/quote';
      await isReady();
      fault(pricing);
      await confirm.click();
      await seeAlert('The agency is closed for a moment.');
      await press(/^Confirm /);
      await see('EmergencyMedical');
    });
    await step('finds the days as they were, and chooses others', async () => {
      await goBack();
      await confirm.waitFor();
      await press('date_select:link:reset_dates');
      await see('When are you departing?');
      expect(await confirm.count()).toBe(0);
    });
  },
  { customer: {} },
);

journey(
  'The travellers stay covered while they load, although the questions failed',
  async ({ page, step, openLink, button, seeAlert, isReady }) => {
    await step('waits for the family', async () => {
      await openLink('/travellers');
      const start = button('single-trip');
      await start.waitFor();
      let answer = () => {};
      const answered = new Promise<void>((resolve) => (answer = resolve));
      await page.route('**/api/travellers?*', (route) => answered.then(() => route.continue()));
      await page.route('**/api/**question**', (route) => route.abort());
      await start.click();
      await seeAlert('Network request failed');
      expect(await page.getByRole('progressbar').count()).toBe(1);
      answer();
      await isReady();
    });
  },
  { customer: { family: [{ first_name: 'Paul', age: 43 }] } },
);
