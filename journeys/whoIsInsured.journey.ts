import { homeOf } from '../server/customers';
import { coverOf } from './support/customer';
import { groupLifeSteps, groupProducts, spouse } from './support/groupLife';
import { journey } from './support/journey';

const closed = 'The agency is closed for a moment.';

journey(
  'Only an adult who lives with the customer can be named their spouse',
  async (customer) => {
    const { step, account, button, choice, goOn, press, read, see, tick } = customer;
    await step('sees who can be insured', async () => {
      await customer.openProduct(...groupProducts.accident);
      await read('life:select_insurers:p:ineligible');
      await choice('Marie', { checked: true, disabled: true }).waitFor();
      await choice('Zoé', { disabled: true }).waitFor();
    });
    await step('names somebody who lives elsewhere', async () => {
      await tick('Luc');
      await goOn();
      await press('yes');
      await see('life:is_same_spouse_address:modal:title');
      await press('button:got_it');
    });
    await step('says that a friend is not their spouse', async () => {
      await tick('Paul');
      await goOn();
      await press('no');
      await choice('Paul', { checked: false }).waitFor();
      expect(await button('button:continue').isEnabled()).toBe(false);
    });
    await step('says that he is after all', async () => {
      await tick('Paul');
      await goOn();
      await press('yes');
      await see('add_coverage:p:title');
      expect(account.records.travellers?.[0]).toMatchObject({ relationship: 'SPOUSE' });
    });
  },
  {
    customer: {
      family: [
        { ...spouse, relationship: 'OTHER' },
        { ...homeOf({}), first_name: 'Luc', age: 45, city: 'Ottawa' },
        { first_name: 'Zoé', age: 8, relationship: 'CHILD' },
      ],
      policies: [coverOf('life/ia', { plan_code: 'IA_ADD', coverage: 50_000 })],
    },
  },
);

journey(
  'A customer in a territory without service is sent to their profile',
  async ({ step, find, openProduct, press, see, isClosed }) => {
    await step('opens a life product', async () => {
      await openProduct(...groupProducts.accident);
      await see('no_service:p:title');
      expect(await find('button', 'button:go_back').count()).toBe(0);
    });
    await step('goes to the profile', async () => {
      await press('no_service:button:edit_profile');
      await isClosed();
      await find('tab', 'bottomtab:p:profile', { selected: true }).waitFor();
    });
  },
  { customer: { province: 'NU' } },
);

journey(
  'A failed load neither refuses the province nor waives the health questions',
  async (customer) => {
    const { step, fault, goOn, isTicked, openProduct, see, seeAlert, tick } = customer;
    await step('stays while the provinces are missing', async () => {
      await customer.isReady();
      await openProduct(...groupProducts.illness);
      await seeAlert(closed);
      await tick('Marie');
    });
    await step('stays while the questions are missing', async () => {
      fault('/provider/questionnaire/IA/health_questions', 'fail', { text: 'No questions.' });
      await goOn();
      await seeAlert('No questions.');
      await isTicked('Marie');
    });
    await step('is asked them once they have loaded', async () => {
      await goOn();
      await groupLifeSteps(customer).answerHabits();
      await see('life:questionnaires:p:health_q12_title');
    });
  },
  {
    customer: {},
    // At start-up, and again when the flow opens.
    prepare: ({ faults }) =>
      faults.push(
        { path: '/settings/global', kind: 'fail', text: 'Not yet.' },
        { path: '/settings/global', kind: 'fail' },
      ),
  },
);

journey(
  'Children of two provinces can’t share a policy',
  async ({ step, button, find, openProduct, seeAlert, tick }) => {
    const canGoOn = () => button('button:continue').isEnabled();
    await step('ticks both', async () => {
      await openProduct('toptab:p:life', 'ca:life_home:button:kids_insurance');
      await tick('Zoé', 'Luc');
      await seeAlert(/provinces/);
      expect(await canGoOn()).toBe(false);
    });
    await step('unticks one', async () => {
      await tick('Luc');
      await find('alert').waitFor({ state: 'detached' });
      expect(await canGoOn()).toBe(true);
    });
  },
  {
    locale: 'fr-CA',
    customer: {
      family: [
        { first_name: 'Zoé', age: 8 },
        { first_name: 'Luc', age: 12, province: 'QC' },
      ],
    },
  },
);
