import { addSamplePolicy } from '../server/samplePolicies';
import { dayIn, dayjs, type Dayjs } from '../src/domain/dates';
import { journey, type Customer, type Setting } from './support/journey';
import { openPolicy } from './support/policies';
import { inDays, type Name } from './support/texts';
import { host } from './support/visitors';

const atTheInsurers = dayjs(dayIn('America/Vancouver'));

type Calendar = {
  setting: Setting;
  open: (customer: Customer) => Promise<unknown>;
  /** The first day that can be chosen, and the last of the choice. */
  days: Dayjs[];
  /** The button that goes on with the choice. */
  goesOn: Name;
};

const comeBackTomorrow = async ({ page, comeBack }: Customer) => {
  await page.clock.setSystemTime(inDays(1).toDate());
  await comeBack();
};

const openCancellation = async (customer: Customer) => {
  await openPolicy(customer);
  await customer.press('policy:link:cancel_policy');
  await customer.goOn();
};

const calendars: Record<string, Calendar> = {
  'a trip': {
    setting: { customer: {} },
    open: async ({ begin, answerQuestions }) => {
      await begin('singleTrip');
      await answerQuestions('singleTrip');
    },
    days: [atTheInsurers, inDays(10)],
    goesOn: /^Confirm/i,
  },
  'a visit': {
    setting: { customer: host },
    open: async ({ openProduct, tick, goOn, answerQuestions }) => {
      await openProduct('visitors');
      await tick('Ana');
      await goOn();
      await answerQuestions('visitors');
    },
    days: [inDays(1), inDays(10)],
    goesOn: 'button:continue',
  },
  'renters insurance': {
    setting: { customer: {}, locale: 'en-US' },
    open: async ({ openProduct, press, answerQuestions }) => {
      await openProduct('renters');
      await press('yes');
      await answerQuestions('renters');
    },
    days: [inDays(1)],
    goesOn: /^Confirm/i,
  },
  'the end of a travel policy': {
    setting: { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'singleTrip') },
    open: async (customer) => {
      await openCancellation(customer);
      if (inDays(1).date() === 1) await customer.press('calendar:button:next_month');
    },
    days: [inDays(1)],
    goesOn: 'yes',
  },
  'the end of a life policy': {
    setting: { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'life') },
    open: openCancellation,
    days: [atTheInsurers],
    goesOn: 'button:continue',
  },
};

for (const [name, { setting, open, days, goesOn }] of Object.entries(calendars)) {
  journey(
    `After a night in the background, the calendar of ${name} asks again for a day that has passed`,
    async (customer) => {
      const { step, find, pattern, pickDay, day } = customer;
      const wayOn = find('button', pattern(goesOn), { disabled: false });
      await step('chooses the first day that there is', async () => {
        await open(customer);
        for (const each of days) await pickDay(each);
        await wayOn.waitFor();
      });
      await step('comes back the next day', async () => {
        await comeBackTomorrow(customer);
        await wayOn.waitFor({ state: 'detached' });
        expect(await day(days[0]!).isDisabled()).toBe(true);
      });
    },
    setting,
  );
}

journey(
  'After a night in the background, a policy expires a day sooner',
  async (customer) => {
    const { openTab, text, read } = customer;
    await openTab('bottomtab:p:my_policies');
    const days = /\d+/.exec(await text(/^Expires in \d+ days/).innerText());
    await comeBackTomorrow(customer);
    await read(`Expires in ${Number(days) - 1} days`);
  },
  { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'multiTrip', 20) },
);
