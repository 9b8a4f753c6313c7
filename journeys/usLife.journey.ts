import { listOf } from '../server/accounts';
import { contacts } from '../src/config/contacts';
import type { PersonPricing } from '../src/domain/pricing';
import { journey } from './support/journey';
import { addressOpenedBy } from './support/links';

/** Sells a million of life cover only together with critical illness cover. */
const millionInBundles = ({ pricing, ...estimate }: { pricing: PersonPricing[] }) => ({
  ...estimate,
  pricing: pricing.map((person) => ({
    ...person,
    pricing: person.pricing.filter(
      ({ coverageLimits: [life, illness] = [] }) => illness || life?.limit !== 1_000_000,
    ),
  })),
});

journey(
  'An American applies for term life by the shortest road, and the phone keeps none of it',
  async (customer) => {
    const { step, answerQuestions, begin, page, account, button } = customer;
    await step('answers every question', async () => {
      await begin('usTermLife');
      await answerQuestions('usTermLife');
      await button('no').waitFor({ state: 'hidden' });
    });
    expect(listOf(account, 'health')).toMatchObject([
      { height: 67, weight: 140, gender: 'F', is_smoker: false },
    ]);
    expect(listOf(account, 'recordChecks')).toHaveLength(1);
    const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
    expect(kept).toContain('Marie');
    expect(kept.match(/123-?45-?6789|Beekeeper|\bq\d+a\d|Q\d+_health/g)).toBeNull();
  },
  { locale: 'en-US', customer: {} },
);

journey(
  'Failed calls decline nobody; a driver with a policy keeps every answer, and goes to an agent to replace it',
  async (customer) => {
    const { step, answerQuestions, begin, fault, find, page, pick, see, seeAlert } = customer;
    const { read, press, tick, type, goOn, goBack, field, button, isTicked } = customer;
    const estimate = () => page.getByTestId('estimate').innerText();

    await step('loses the reply with the weight limits', async () => {
      await begin('usTermLife');
      await answerQuestions('usTermLife', { until: 'FitnessQuestion' });
      fault('/provider/tags/*', 'lose');
      await pick('height', 67);
      await pick('weight', 140);
      await goOn();
      await seeAlert(/./);
      await read('140 lbs');
    });
    await step('finds the height and weight again after going back', async () => {
      await goBack();
      await answerQuestions('usTermLife', { from: 'SmokingQuestion', until: 'FitnessQuestion' });
      await press(/^Height/);
      expect(await find('combobox').inputValue()).toBe('67');
      await press(/^Weight/);
      expect(await find('combobox').inputValue()).toBe('140');
      await press('button:confirm');
    });
    await step('tries amounts and terms', async () => {
      fault('/policies/life/occidental-life/pricing/quote', 'odd', { reply: millionInBundles });
      await goOn();
      await read('$1,000,000');
      await tick('$250,000');
      await isTicked('$250,000');
      const forTenYears = await estimate();
      await tick('30 yrs.');
      await isTicked('30 yrs.');
      await isTicked('$250,000');
      expect(await estimate()).not.toBe(forTenYears);
    });
    await step('asks how much cover is needed', async () => {
      await press('termlife_insurance:coverage:p:how_much_need_text');
      await type('Annual Income', '60,000');
      await press('button:calculate');
      await read('$600,000');
    });
    await step('begins, at the second try', async () => {
      await press('button:got_it');
      await goOn();
      fault('/provider/questionnaire/OCCIDENTAL_LIFE/health_2', 'fail', { text: 'Closed.' });
      await press('life:button:begin');
      await seeAlert('Closed.');
      await press('life:button:begin');
      await see('life:healthinfo:p:title');
    });
    await step('names the state of birth', async () => {
      await answerQuestions('usTermLife', {
        from: 'HealthInfo',
        WereBorn: { press: 'yes' },
        until: 'WhichState',
      });
      await type('p:type_to_search', 'tex');
      expect(await button('button:continue').isDisabled()).toBe(true);
      await press('Texas');
    });
    await step('gives the licence and the social security number', async () => {
      await goOn();
      await answerQuestions('usTermLife', {
        from: 'DoYouDrivesLicense',
        DoYouDrivesLicense: { press: 'yes' },
        until: 'SocialSecurityNumber',
      });
      await field('SOCIAL').pressSequentially('12345678');
      expect(await button('button:continue').isDisabled()).toBe(true);
      await field('SOCIAL').pressSequentially('9');
      expect(await field('SOCIAL').inputValue()).toBe('123-45-6789');
    });
    await step('describes the policy, which starts the records check', async () => {
      await goOn();
      const [request] = await Promise.all([
        page.waitForRequest(/mib-rx-authorization/),
        answerQuestions('usTermLife', {
          from: 'HaveTermLifeInsurance',
          HaveTermLifeInsurance: { press: 'yes' },
          until: 'Q1_health_02',
        }),
      ]);
      expect(request.postDataJSON().insured_persons[0].questionnaires[0].data.answers).toEqual([
        ...['q1a0:Beekeeper', 'q2a4', 'q3a1', expect.stringMatching(/^q4a/)],
        ...['q5a1', expect.stringMatching(/^q6a/), 'q7a0:D1234567', 'q9a0:123456789'],
        ...['q10a1', 'q11a2', 'q12a0:Acme', 'q12a1:P-1', 'q12a2:50000'],
      ]);
    });
    await step('goes back and would rather replace it', async () => {
      await goBack();
      expect(await field('POLICY NUMBER').inputValue()).toBe('P-1');
      await goBack();
      await press('yes');
      await see('Hi Marie Roy');
      expect(await button('button:go_back').count()).toBe(0);
    });
    await step('calls the agent, which closes the flow', async () => {
      expect(await addressOpenedBy(customer, 'button:call_now')).toBe(
        `tel:${contacts.agentPhone.replace(/[ ()-]/g, '')}`,
      );
      await button('button:call_now').waitFor({ state: 'hidden' });
    });
  },
  { locale: 'en-US', customer: {} },
);

journey(
  'Somebody who is declined for their weight is offered accidental death cover',
  async (customer) => {
    const { step, answerQuestions, begin, page, pick, see, press, tick, goOn } = customer;
    await step('is declined', async () => {
      await begin('usTermLife');
      await answerQuestions('usTermLife', { until: 'FitnessQuestion' });
      await pick('height', 67);
      await pick('weight', 400);
      await goOn();
      await see('covid:bind_stop:p:title_1');
    });
    await step('starts the other product', async () => {
      await press('button:buy_now');
      await press('home:button:get_quote');
      await tick('Marie');
      await Promise.all([page.waitForResponse(/AIG_USA\/replacement/), goOn()]);
      await customer.find('heading', 'life:select_insurers:p:title').waitFor({ state: 'hidden' });
    });
  },
  { locale: 'en-US', customer: {} },
);
