import { listOf, type Account } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { addSamplePolicy, type SampleName } from '../server/samplePolicies';
import { dayjs, type Dayjs } from '../src/domain/dates';
import { journey, type Customer } from './support/journey';
import { openPolicy } from './support/policies';
import { inDays, type Locale, type Name } from './support/texts';

const cancellations = (account: Account) =>
  listOf(account, 'requests').map(({ policy_id, effective, reason }) => ({
    policy_id,
    effective,
    reason,
  }));

const pickInGrid = async ({ press, pickDay }: Customer, day: Dayjs) => {
  if (!day.isSame(dayjs(), 'month')) await press('calendar:button:next_month');
  await pickDay(day);
};

type Kind = { shows: Name[]; notice: Name; locale?: Locale; isTravel?: true; received?: Name };

const kinds: Partial<Record<SampleName, Kind>> = {
  singleTrip: {
    shows: ['home:button:single_trip', 'Need to extend?'],
    notice: 'cancel_policy:p:text_2',
    isTravel: true,
  },
  multiTrip: {
    locale: 'fr-CA',
    shows: [/15 jours/],
    notice: 'cancel_policy:p:text_2',
    isTravel: true,
  },
  usTrip: {
    locale: 'en-US',
    shows: ['Coverage Dates:'],
    notice: 'cancel_us_policy:p:text_7',
    isTravel: true,
  },
  pandemic: {
    shows: ['COVID-19 Insurance', 'Your policy will expire on'],
    notice: 'cancel_covid:p:text',
  },
  life: { locale: 'fr-CA', shows: [/50\s000\s\$/], notice: 'cancel_life:p:text' },
  termLife: {
    shows: ['$250,000', '10 years', 'upsell_ci:summary:text'],
    notice: 'cancel_term_life:p:text',
  },
  kids: { shows: ['Kids Insurance', 'Marie Roy'], notice: 'cancel_kids:p:text' },
  hospitalCash: { shows: ['$75 per day'], notice: 'cancel_hospitalcash:p:text' },
  incomeProtection: { shows: ['$375 per week'], notice: 'cancel_incomeprotection:p:text' },
  usAccident: {
    locale: 'en-US',
    shows: ['$100,000'],
    notice: 'cancel_add_usa:p:text',
    received: 'cancel_received_add_usa:p:text',
  },
  renters: {
    locale: 'en-US',
    shows: ['#4B, 10 Main Street', '$100,000', '$20,000', '$500'],
    notice: 'cancel_renters:p:text',
  },
  pet: {
    locale: 'en-US',
    shows: ['Biscuit', 'Accident & Illness', '$5,000', '$250', '80%'],
    notice: 'cancel_pets:p:text',
  },
};

for (const [name, { locale, shows, notice, isTravel, received }] of Object.entries(kinds)) {
  journey(
    `a policy is read and its cancellation asked for: ${name}`,
    async (customer) => {
      const { step, read, press, goOn, pickDay, tick, isClosed, account } = customer;
      const day = inDays(2);
      await step('reads the policy', async () => {
        await openPolicy(customer);
        await read('policy:button:view_pdf');
        for (const text of shows) await read(text);
      });
      await step('reads what cancelling means', async () => {
        await press('policy:link:cancel_policy');
        await read(notice);
      });
      await step('picks the day and the reason', async () => {
        await goOn();
        await (isTravel ? pickInGrid(customer, day) : pickDay(day));
        await press(isTravel ? 'yes' : 'button:continue');
        await tick(isTravel ? 'cancel_reason:p:text_2' : 'cancel_life_reason:p:text_1');
      });
      await step('sends the request', async () => {
        await press('cancel_reason:button:submit_request');
        await read(received ?? 'cancel_received:p:text');
        expect(cancellations(account)).toEqual([
          {
            policy_id: quotesOf(account)[0]!.id,
            effective: day.format('YYYY-MM-DD'),
            reason: isTravel ? 'returned-early' : 'donot-want-it',
          },
        ]);
      });
      await press('button:finish');
      await isClosed();
    },
    { locale, customer: {}, prepare: (_, account) => addSamplePolicy(account, name as SampleName) },
  );
}

journey(
  'a refused cancellation keeps its day, and back follows the chain',
  async (customer) => {
    const {
      step,
      press,
      goOn,
      goBack,
      systemBack,
      see,
      read,
      tick,
      day,
      button,
      fault,
      page,
      account,
      isClosed,
    } = customer;
    const submit = 'cancel_reason:button:submit_request';
    await openPolicy(customer);
    await step('goes to the calendar, back and on again', async () => {
      await press('policy:link:cancel_policy');
      await goOn();
      await goBack();
      await see('cancel_policy:p:title');
      await goOn();
      expect(await day(inDays(0)).isDisabled()).toBe(true);
    });
    await step(
      'pages one month with a double tap and changes their mind about the day',
      async () => {
        const first = dayjs().add(1, 'month').startOf('month');
        await button('calendar:button:next_month').dblclick();
        await customer.pickDay(first);
        await press('request_cancel:p:no_go_back');
        await customer.pickDay(first.date(15));
        await press('yes');
      },
    );
    await step('is refused', async () => {
      await tick('cancel_reason:p:text_1');
      fault('/cancel/*');
      const alert = page.waitForEvent('dialog').then(async (dialog) => {
        await dialog.accept();
        return dialog.message();
      });
      await press(submit);
      expect(await alert).toContain('Cannot complete request');
      await customer.find('button', submit, { disabled: true }).waitFor();
    });
    await step('tries again', async () => {
      await tick('cancel_reason:p:text_3');
      await press(submit);
      await read('cancel_received:p:title');
      expect(cancellations(account)).toMatchObject([
        { effective: dayjs().add(1, 'month').format('YYYY-MM-15'), reason: 'other' },
      ]);
      await systemBack();
      await isClosed();
    });
  },
  { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'singleTrip') },
);

journey(
  'a cancellation is corrected while it is being sent, and its late answer doesn’t reach the next policy',
  async (customer) => {
    const { step, press, goOn, pickDay, tick, tap, find, read, seeAlert, page, account } = customer;
    await step('sends the request, corrects its day and leaves', async () => {
      await openPolicy(customer);
      await press('policy:link:cancel_policy');
      await goOn();
      await pickDay(inDays(2));
      await goOn();
      await tick('cancel_life_reason:p:text_1');
      let send = () => {};
      const isSent = new Promise<void>((resolve) => (send = resolve));
      await page.route('**/cancel/*', (route) => isSent.then(() => route.continue()));
      await press('cancel_reason:button:submit_request');
      await customer.goBack();
      await goOn();
      await pickDay(inDays(3));
      await goOn();
      await press('cancel_reason:button:submit_request');
      await press('button:close');
      await customer.isClosed();
      send();
      await seeAlert('cancel_received:p:title');
    });
    await step('opens another policy', async () => {
      await tap(find('button', quotesOf(account)[1]!.reference_number));
      await read('$75 per day');
    });
    const policy_id = quotesOf(account)[0]!.id;
    expect(cancellations(account)).toMatchObject(
      [2, 3].map((days) => ({ policy_id, effective: inDays(days).format('YYYY-MM-DD') })),
    );
  },
  {
    customer: {},
    prepare: (_, account) => [
      addSamplePolicy(account, 'life'),
      addSamplePolicy(account, 'hospitalCash'),
    ],
  },
);
