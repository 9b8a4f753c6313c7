import {
  keep,
  listOf,
  newId,
  personIn,
  type Account,
  type Owned,
  type Person,
} from '../server/accounts';
import { travelHealth } from '../server/questionnaires/travel';
import { journey, type Customer } from './support/journey';
import { tripCoverageSteps } from './support/tripCoverage';
import { medicalSteps } from './support/medicalQuestions';

const closed = 'The agency is closed for a moment.';
const questions = '/provider/questionnaire/TUGO/tugo_mhq';
const confirmAnswers = 'traveller_mhq:button:yes_correct';
const travellersTitle = 'select_travellers:p:title';
/** Alberta has no tax on premiums, so the price on the bar is the amount charged. */
const province = 'AB';
const healthy = ['q1a4', 'q2a4', 'q3a1', 'q4a10', 'q5a7', 'q6a4', 'q7a5', 'q8a16', 'q9a2'];

type Saved = Owned & { code: string; subject: string; data: object; confirmed?: boolean };

const subjectOf = (account: Account, name: string) => {
  const member = listOf<Person>(account, 'travellers').find((one) => one.first_name === name);
  return `person ${personIn(account, member?.id).id}`;
};

/** The medical answers that the agency holds for a person. */
const savedFor = (account: Account, name: string) =>
  listOf<Saved>(account, 'answers').find(({ subject }) => subject === subjectOf(account, name));

/** Answers from an earlier purchase: healthy but for one condition of the lungs. */
const saveAnswers = (account: Account, name: string, condition: string) =>
  keep<Saved>(account, 'answers', {
    id: newId(),
    code: 'TU-TMQ-4',
    subject: subjectOf(account, name),
    data: { answers: healthy.map((code) => (code === 'q5a7' ? condition : code)) },
  });

/** From the departure question to the paid policy, for a week outside the USA. */
const buyShortTrip = async (customer: Customer) => {
  const { step, answerQuestions, see, press, acceptPrice, pay } = customer;
  const { pickDates, passOffers } = tripCoverageSteps(customer);
  await step('tells about the trip', async () => {
    await answerQuestions('singleTrip');
    await pickDates(3, 9);
  });
  await step('pays', async () => {
    const price = await acceptPrice();
    await see('travel_unstable:p:title');
    await press('button:no_thanks');
    expect(await passOffers()).toBe(price);
    await pay({ price });
  });
};

journey(
  'A couple buys a trip after the one over 59 has answered the medical questions',
  async (customer) => {
    const { answerQuestions, begin, account, step, see, read, seeAlert, fault, press } = customer;
    const { button, tick, goOn, goBack, systemBack, choice, photograph } = customer;
    const medical = medicalSteps(customer);
    const next = button('button:continue');

    await step('starts the questions for Paul, which don’t load at first', async () => {
      fault(questions);
      await begin('singleTrip', 'Marie', 'Paul');
      // The page asks once more by itself.
      for (let attempt = 0; attempt < 2; attempt++) fault(questions);
      await press('button:get_started');
      await see('error:p:questions_missing');
      // The page has two questions: without the second one's answers, neither is asked.
      const [first, second, ...others] = travelHealth.questions;
      const reply = {
        ...travelHealth,
        questions: [first, { ...second, answers: null }, ...others],
      };
      fault(questions, 'odd', { reply });
      await press('p:try_again');
      await see('error:p:questions_missing');
      await press('p:try_again');
      await medical.seeMedicalPage(1);
      await read('Paul Roy');
    });
    await step('can’t go on past a ticked question without its answer', async () => {
      await tick('For a heart condition', 'In the last 12 months');
      // At once: a Continue that follows a changed answer must not store the old one.
      expect(await choice('In the last 12 months').isChecked()).toBe(true);
      expect(await next.isEnabled()).toBe(true);
      await tick('For a lung condition');
      await photograph('medical questions first page');
      expect(await next.isEnabled()).toBe(false);
      await tick('For a lung condition');
      await goOn();
    });
    await step('goes back, and finds the page empty', async () => {
      await medical.seeMedicalPage(2);
      await systemBack();
      await medical.seeMedicalPage(1);
      expect(await choice(/./, { checked: true }).count()).toBe(0);
    });
    await step('answers everything', async () => {
      await medical.answerMedicalPages(['q2a3', 'q3a2', 'q5a1', 'q5a2']);
      await read(medical.answerText('q5a2'));
      expect(await customer.text('For a heart condition').count()).toBe(0);
    });
    await step('smokes after all', async () => {
      await goBack();
      await tick(medical.answerText('q9a1'));
    });
    await step('closes the declaration, and is then refused', async () => {
      await press(confirmAnswers);
      await button('button:accept_continue').waitFor();
      await press('button:close');
      fault('/travellers/*');
      await medical.declare();
      await seeAlert(closed);
      await see('traveller_mhq:p:title_confirm_questionnaire');
      expect(savedFor(account, 'Paul')).toBeUndefined();
    });
    await step('sends the answers', async () => {
      await medical.declare();
      await answerQuestions('singleTrip', { until: 'LeftCanada' });
      expect(savedFor(account, 'Paul')?.data).toEqual({
        provider: 'TUGO',
        language: 'en',
        version: 1,
        answers: 'q1a4 q2a3 q3a2 q4a10 q5a1 q5a2 q6a4 q7a5 q8a16 q9a1'.split(' '),
      });
    });
    await step('goes back to the travellers, and only has to confirm', async () => {
      await systemBack();
      await see(travellersTitle);
      await goOn();
      await read(medical.answerText('q5a2'));
      await press(confirmAnswers);
    });
    await buyShortTrip(customer);
  },
  {
    customer: { province, family: [{ first_name: 'Paul', age: 62, relationship: 'SPOUSE' }] },
  },
);

journey(
  'A couple buys a trip in French with saved medical answers',
  async (customer) => {
    const { answerQuestions, openProduct, account, step, see, read, seeAlert } = customer;
    const { fault, tick, press, button, goOn } = customer;
    const medical = medicalSteps(customer);

    await step('can’t confirm answers that didn’t load, and leaves without signing', async () => {
      // The review asks for the questions again.
      fault(questions, 'fail', { text: 'Not now.' });
      await openProduct('singleTrip');
      await tick('Marie', 'Paul');
      fault('/user/questionnaire-answers/*');
      await goOn();
      await seeAlert(closed);
      expect(await button(confirmAnswers).count()).toBe(0);
      await customer.tap(button('button:close').first());
      await see(travellersTitle);
    });
    await step('is refused once, and stays', async () => {
      fault('/user/questionnaire-answers/*');
      await goOn();
      await press('p:try_again');
      await read(medical.answerText('q5a1'));
      fault('/user/confirm-answers');
      await press(confirmAnswers);
      await seeAlert(closed);
      expect(savedFor(account, 'Marie')?.confirmed).toBeUndefined();
    });
    await step('confirms', async () => {
      await press(confirmAnswers);
      await answerQuestions('singleTrip', { until: 'LeftCanada' });
      expect(savedFor(account, 'Marie')?.confirmed).toBe(true);
    });
    await buyShortTrip(customer);
  },
  {
    locale: 'fr-CA',
    customer: {
      province,
      age: 63,
      family: [{ first_name: 'Paul', age: 55, relationship: 'SPOUSE' }],
    },
    prepare: (_, account) => saveAnswers(account, 'Marie', 'q5a1'),
  },
);

journey(
  'Three travellers over 59 each see and send only their own medical answers',
  async (customer) => {
    const { account, answerQuestions, begin, step, read, text, press } = customer;
    const medical = medicalSteps(customer);
    const seeOnly = async (shown: string, hidden: string) => {
      await read(medical.answerText(shown));
      expect(await text(medical.answerText(hidden)).count()).toBe(0);
    };

    await step('confirms Paul’s answers, and gives Anne’s again', async () => {
      await begin('singleTrip', 'Marie', 'Paul', 'Anne');
      await read('Paul Roy');
      await seeOnly('q5a1', 'q5a2');
      await press(confirmAnswers);
      await seeOnly('q5a2', 'q5a1');
      await read('Anne Roy');
      await press('traveller_mhq:button:no_need_update');
      await medical.answerMedicalPages(['q1a1']);
      await medical.declare();
    });
    await step('answers for herself', async () => {
      await press('button:get_started');
      await read('Marie Roy');
      await medical.answerMedicalPages(['q2a2']);
      await seeOnly('q2a2', 'q1a1');
      await medical.declare();
      await answerQuestions('singleTrip', { until: 'LeftCanada' });
    });
    const others = healthy.slice(2);
    expect(['Paul', 'Anne', 'Marie'].map((name) => savedFor(account, name))).toMatchObject([
      { confirmed: true },
      { data: { answers: ['q1a1', 'q2a4', ...others] } },
      { data: { answers: ['q1a4', 'q2a2', ...others] } },
    ]);
  },
  {
    customer: {
      age: 61,
      family: [
        { first_name: 'Paul', age: 62 },
        { first_name: 'Anne', age: 70 },
      ],
    },
    prepare: (_, account) => {
      saveAnswers(account, 'Paul', 'q5a1');
      saveAnswers(account, 'Anne', 'q5a2');
    },
  },
);
