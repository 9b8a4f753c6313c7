import { dayIn, dayjs } from '../src/domain/dates';
import { journey } from './support/journey';
import { medicalPlan } from './support/tripCoverage';

const closed = 'The agency is closed for a moment.';
const paul = { first_name: 'Paul', age: 40 };

/** The insurer counts days in Vancouver. */
const fromToday = (days: number) => dayjs(dayIn('America/Vancouver')).add(days, 'day');

for (const locale of ['en-CA', 'fr-CA'] as const) {
  journey(
    `A Canadian takes the family along and adds somebody on the way (${locale})`,
    async (customer) => {
      const { step, photograph, say, button, choice, press, see, seeAlert, type } = customer;
      const { answerQuestions, openProduct, tick, tap, find, goOn, goBack, fault } = customer;
      const ticked = () => find('checkbox', undefined, { checked: true }).count();
      const writeBirthday = async ([month, day, year]: readonly [string, string, string]) => {
        await type('p:month', month);
        await type('p:day', day);
        await type('p:year', year);
      };

      await step('chooses people from two provinces', async () => {
        await openProduct('singleTrip');
        await tick('Marie', 'Rose');
        await seeAlert('traveller:p:text_invalid_province');
        await photograph(`travellers provinces ${locale}`);
        await press('OK');
        await choice('Marie').waitFor();
        expect(await ticked()).toBe(0);
      });

      await step('is asked before the phone’s back closes the product', async () => {
        await customer.systemBack();
        await see('select_travellers:modal:p:title');
        await press('no');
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
        const nextYear = String(dayjs().year() + 1);
        for (const [date, message] of [
          [['02', '30', '2015'], /date/],
          [['02', '03', nextYear], /date/],
          [['01', '01', String(dayjs().year() - 100)], /99/],
          [['0a', '01', '2015'], 'birthday:p:only_numbers_accepted'],
        ] as const) {
          await writeBirthday(date);
          await seeAlert(message);
          expect(await button('button:continue').isEnabled()).toBe(false);
        }
        await photograph(`travellers birthday ${locale}`);
      });
      await step('tells the rest', async () => {
        await writeBirthday(['02', '03', '2015']);
        await goOn();
        await tap(find('checkbox'));
        await goOn();
        await see(say('add_member:email_phone:p:title', { firstName: 'Luc' }));
        await goOn();
        await see('signup_confirmation:p:title');
        await photograph(`travellers confirmation ${locale}`);
      });
      await step('can’t save while the agency is closed', async () => {
        fault('/travellers');
        await press('profile:button:save');
        await seeAlert(closed);
      });
      await step('loses the connection while saving, corrects and saves again', async () => {
        await customer.page.route(/\/api\/travellers\b/, async (route) => {
          if (route.request().method() !== 'POST') return route.continue();
          await route.fetch();
          fault('/travellers', 'lose');
          return route.abort();
        });
        await press('profile:button:save');
        await seeAlert('error:p:network');
        await type('profile:p:email', 'luc@velko.example');
        await press('profile:button:save');
        await choice('Luc').waitFor();
        expect(customer.account.records.travellers?.slice(3)).toMatchObject([
          { first_name: 'Luc', email: 'luc@velko.example' },
        ]);
      });

      await step('asks what a family is, and says that they are one', async () => {
        await tick('Marie', 'Luc', 'Paul');
        await goOn();
        await tap(find('link'));
        await see('family_definition:p:title_1');
        await photograph(`travellers family plan ${locale}`);
        await press('button:got_it');
        await press('travel_family:modal:button:yes');
        await answerQuestions('singleTrip', { until: 'LeftCanada' });
      });
      await step(
        'goes back and takes grandmother along, who must tell about her health',
        async () => {
          await goBack();
          await see('select_travellers:p:title');
          expect(await ticked()).toBe(3);
          await tick('Anne');
          await goOn();
          await see('traveller_mhq:p:over59_subtitle');
        },
      );
    },
    {
      locale,
      customer: {
        family: [
          { first_name: 'Rose', age: 30, province: 'QC' },
          paul,
          { first_name: 'Anne', age: 62 },
        ],
      },
    },
  );
}

journey(
  'A family buys pandemic cover, which isn’t for two',
  async (customer) => {
    const { step, photograph, button, find, day, pickDay, press, see, seeAlert, tick, goOn } =
      customer;
    await step('chooses two people', async () => {
      await customer.openProduct('pandemic');
      await tick('Marie', 'Paul');
      await seeAlert(/Bonjour Marie/);
      await photograph('travellers pandemic');
      expect(await button('button:continue').isEnabled()).toBe(false);
    });
    await step('chooses three, and thinks about it', async () => {
      await tick('Zoé');
      await goOn();
      await press('no');
      expect(await find('checkbox', undefined, { checked: true }).count()).toBe(3);
      await goOn();
      await press('yes');
    });
    await step('chooses the day on which a year of cover begins', async () => {
      await see('date_select:p:title_covid_leaving');
      expect(await day(fromToday(-1)).isEnabled()).toBe(false);
      await pickDay(fromToday(1));
      expect(await day(fromToday(2)).isEnabled()).toBe(false);
      await press(/^Confirmer/);
      await see('Quelqu’un fume-t-il dans la famille?');
    });
  },
  { locale: 'fr-CA', customer: { family: [paul, { first_name: 'Zoé', age: 8 }] } },
);

journey(
  'An American with two other adults learns that they need a second policy',
  async ({ step, photograph, openProduct, button, see, seeAlert, tick, goOn }) => {
    await step('chooses three adults', async () => {
      await openProduct('usTrip');
      await tick('Marie', 'Paul', 'Rose');
      await seeAlert('select_travellers_usa:p:warning_18_text');
      await photograph('travellers three adults');
      expect(await button('button:continue').isEnabled()).toBe(false);
    });
    await step('leaves one at home', async () => {
      await tick('Rose');
      await goOn();
      await see('outside_usa:p:title');
    });
  },
  { locale: 'en-US', customer: { family: [paul, { first_name: 'Rose', age: 30 }] } },
);

/** Days from today: which can't be chosen, and which are. */
const trips = [
  {
    product: 'singleTrip',
    hasLeft: false,
    before: -1,
    start: 3,
    after: 2,
    end: 9,
    plan: medicalPlan,
  },
  {
    product: 'topUp',
    hasLeft: true,
    before: 1,
    start: -1,
    after: 0,
    end: 5,
    plan: 'top_up:p:title',
  },
  {
    product: 'multiTrip',
    hasLeft: false,
    before: -1,
    start: 2,
    after: 3,
    plan: 'multi_trip:p:coverage_title',
  },
] as const;

journey(
  'A Canadian dates trips of every kind',
  async (customer) => {
    const { step, photograph, openLink, button, day, pickDay, press, see, seeAlert } = customer;
    const { answerQuestions, begin, goBack, isReady, fault } = customer;
    const confirm = /^Confirm /;
    const openDates = async ({ product, hasLeft }: (typeof trips)[number]) => {
      await openLink('/');
      await begin(product);
      await answerQuestions(product, { LeftCanada: { press: hasLeft ? 'yes' : 'no' } });
    };

    for (const trip of trips) {
      await step(`dates ${trip.product}`, async () => {
        await openDates(trip);
        expect(await day(fromToday(trip.before)).isEnabled()).toBe(false);
        await pickDay(fromToday(trip.start));
        expect(await day(fromToday(trip.after)).isEnabled()).toBe(false);
        if ('end' in trip) await pickDay(fromToday(trip.end));
        await photograph(`trip dates ${trip.product}`);
        await press(confirm);
        await see(trip.plan);
      });
    }

    await step('gets no price, and asks again', async () => {
      await openDates(trips[0]);
      await pickDay(fromToday(3));
      await pickDay(fromToday(3));
      await seeAlert('The selected policy coverage will end at 11:59PM on');
      await isReady();
      fault('/policies/travel/pricing/quote');
      await press(confirm);
      await seeAlert(closed);
      await press(confirm);
      await see(trips[0].plan);
    });
    await step('finds the days as they were, and chooses others', async () => {
      await goBack();
      await button(confirm).waitFor();
      await press('date_select:link:reset_dates');
      await see('When are you departing?');
      expect(await button(confirm).count()).toBe(0);
    });
  },
  { customer: {} },
);

journey(
  'The travellers stay covered while they load, although the questions failed',
  async ({ page, step, openTab, press, seeAlert, isReady }) => {
    await step('waits for the family', async () => {
      await openTab('toptab:p:travel');
      await press('home:button:single_trip');
      let answer = () => {};
      const answered = new Promise<void>((resolve) => (answer = resolve));
      let hasStarted = false;
      await page.route('**/api/travellers?*', async (route) => {
        // The product has read the family before the page does.
        if (hasStarted) await answered;
        hasStarted = true;
        await route.continue();
      });
      await page.route('**/api/**question**', (route) => route.abort());
      await press('home:button:get_quote');
      await seeAlert('Network request failed');
      expect(await page.getByRole('progressbar').count()).toBe(1);
      answer();
      await isReady();
    });
  },
  { customer: { family: [paul] } },
);

journey(
  'Served provinces that didn’t load matter only to the family',
  async (customer) => {
    const { step, answerQuestions, openProduct, tick, isTicked, seeAlert, goOn, goBack } = customer;
    await step('travels alone without them', async () => {
      await openProduct('singleTrip');
      await tick('Marie');
      await goOn();
      await answerQuestions('singleTrip', { until: 'LeftCanada' });
      await goBack();
    });
    await step('is told why Paul can’t come along, and tries again', async () => {
      await tick('Paul');
      await seeAlert(closed);
      await tick('Paul');
      await isTicked('Paul');
    });
  },
  {
    customer: { family: [paul] },
    // At start-up, when the flow opens, and at the first tick.
    prepare: ({ faults }) =>
      ['Not yet.', 'Not yet.', closed].forEach((text) =>
        faults.push({ path: '/settings/global', kind: 'fail', text }),
      ),
  },
);
