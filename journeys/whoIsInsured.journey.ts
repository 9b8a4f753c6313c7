import { homeOf } from '../server/customers';
import { coverOf } from './support/customer';
import { spouse } from './support/groupLife';
import { journey } from './support/journey';

const closed = 'The agency is closed for a moment.';

journey(
  'Only an adult who lives with the customer can be named their spouse',
  async (customer) => {
    const { step, account, button, choice, goOn, press, read, see, tick } = customer;
    await step('sees who can be insured', async () => {
      await customer.openProduct('accident');
      await read('life:select_insurers:p:ineligible');
      await choice('Marie', { checked: true, disabled: true }).waitFor();
      await choice('Zoé', { disabled: true }).waitFor();
      expect(await choice('Ana').count()).toBe(0);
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
        // He came as a visitor and stayed; she only visits.
        { ...spouse, relationship: 'OTHER', residence: 'FR' },
        { first_name: 'Ana', age: 66, residence: 'BR' },
        { ...homeOf({}), first_name: 'Luc', age: 45, city: 'Ottawa' },
        { first_name: 'Zoé', age: 8, relationship: 'CHILD' },
      ],
      policies: [coverOf('life/ia', { plan_code: 'IA_ADD', coverage: 50_000 })],
    },
  },
);

journey(
  'A customer who moves takes the spouse along, and insures him',
  async (customer) => {
    const { step, find, goOn, openTab, pattern, press, see, seeAlert, tap, tick, type } = customer;
    await step('moves', async () => {
      await openTab('bottomtab:p:profile');
      await tap(find('button', 'Marie'));
      await tap(find('button', pattern('profile:p:address', 'start')));
      await press('address:link:label_manual_input');
      await type('profile:p:apt_number', '4B');
      await type('profile:p:address', '25 King Street');
      await type('address:p:city', 'Ottawa');
      await type('address:p:province', 'ON');
      await type('address:p:postal', 'K1A 0B1');
      await press('profile:button:save');
      await press('profile:button:save');
      await seeAlert('profile:p:profile_updated');
      await openTab('bottomtab:p:home');
    });
    await step('insures the spouse', async () => {
      await customer.openProduct('accident');
      await tick('Paul');
      await goOn();
      await see('add_coverage:p:title');
    });
  },
  { customer: { family: [spouse] } },
);

journey(
  'A spouse who is added on the way takes the place of a ticked relative',
  async ({ step, button, choice, goOn, openProduct, press, see, tick, type }) => {
    await step('ticks a relative, then adds her husband', async () => {
      await openProduct('accident');
      await tick('Paul');
      await press('life:select_insurers:button:add_spouse');
      await type('signup_confirmation:p:first_name', 'Luc');
      await type('signup_name:p:label_lastname', 'Roy');
      await goOn();
      await choice('beneficiaries_relationship:modal:p:spouse', { checked: true }).waitFor();
      await goOn();
      await type('p:month', '02');
      await type('p:day', '03');
      await type('p:year', String(new Date().getFullYear() - 40));
      await goOn();
      await see('traveller_address:p:title');
      await goOn();
      await type('profile:p:email', 'luc@velko.example');
      await goOn();
      await press('profile:button:save');
    });
    await step('can go on only with somebody who is listed', async () => {
      await choice('Luc Roy', { checked: false }).waitFor();
      expect(await choice('Paul').count()).toBe(0);
      expect(await button('button:continue').isEnabled()).toBe(false);
      await tick('Luc Roy');
      await goOn();
      await see('add_coverage:p:title');
    });
  },
  { customer: { family: [{ ...spouse, relationship: 'OTHER' }] } },
);

journey(
  'Who has a cover isn’t sold it again, even if that was unknown at first',
  async ({ step, button, choice, fault, goOn, openProduct, tick }) => {
    await step('ticks herself, and loses the tick', async () => {
      fault('/user/eligibility/*');
      await openProduct('hospitalCash');
      await tick('Marie');
      await goOn();
      await choice(/Marie.*Already Insured/, { disabled: true }).waitFor();
      expect(await button('button:continue').isDisabled()).toBe(true);
    });
  },
  {
    customer: {
      policies: [coverOf('life/hospital-cash-ca', { plan_code: 'HOSPITAL_CASH_1', coverage: 50 })],
    },
  },
);

journey(
  'A customer in a territory without service is sent to their profile',
  async ({ step, find, openProduct, press, see, isClosed }) => {
    await step('opens a life product', async () => {
      await openProduct('accident');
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
      await openProduct('illness');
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
      await customer.answerQuestions('illness');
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
      await openProduct('kids');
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
