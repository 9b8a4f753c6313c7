import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import { host, inFiveDays, inTwelveDays, largeAmount, visitorSteps } from './support/visitors';

const whoComes = 'life:select_insurers:p:title';

for (const { locale, people, name } of [
  { locale: 'en-CA', people: ['Ana'], name: 'one person' },
  { locale: 'fr-CA', people: ['Ana', 'Luis', 'Pia'], name: 'a family' },
] as const) {
  journey(
    `A customer quotes a visit of ${name}, goes back through every step and on again (${locale})`,
    async (customer) => {
      const { account, answerQuestions, button, openProduct, step, photograph, see } = customer;
      const { tick, isTicked, pickDay, goOn, goBack, systemBack, seeSummary } = customer;
      const visitor = visitorSteps(customer);
      const seeEnd = () => see('p:coverage_end_date');

      await step('opens the product', async () => {
        await openProduct('visitors');
        await see(whoComes);
      });
      await step('chooses who comes', async () => {
        await tick(...people);
        await photograph(`visitors who ${locale}`);
        await visitor.goOnWith(people);
      });
      await step('answers the insurer', async () => {
        await answerQuestions('visitors', { until: 'Question1' });
        // A double tap must answer one question only.
        await button('no').dblclick();
        await answerQuestions('visitors', { from: 'Question2' });
      });
      await step('chooses the dates', async () => {
        await pickDay(inFiveDays);
        await seeEnd();
        await pickDay(inTwelveDays);
        await photograph(`visitors dates ${locale}`);
        await goOn();
      });
      await step('chooses a larger amount', async () => {
        await visitor.seeQuote();
        await tick(largeAmount);
        await photograph(`visitors quote ${locale}`);
        await goOn();
        await seeSummary();
      });

      await step('goes back to the beginning', async () => {
        await goBack();
        await isTicked(largeAmount);
        await goBack();
        await seeEnd();
        for (let question = 3; question > 0; question -= 1) await goBack();
        await answerQuestions('visitors', { until: 'Question1' });
        // The phone's own button does the same.
        await systemBack();
        await see(whoComes);
        for (const person of people) await isTicked(person);
      });
      await step('goes on with the same answers', async () => {
        await visitor.goOnWith(people);
        await answerQuestions('visitors');
        await seeEnd();
        await goOn();
        await visitor.seeQuote();
        await isTicked(largeAmount);
        await goOn();
        await seeSummary();
      });

      const quotes = quotesOf(account);
      expect(quotes).toHaveLength(1);
      expect(quotes[0]?.request).toMatchObject({
        effective_date: inFiveDays.format('YYYY-MM-DD'),
        expiry_date: inTwelveDays.format('YYYY-MM-DD'),
        insured_persons: people.map(() => ({ plans: [{ coverage: 100000 }] })),
        questionnaires: [{ data: { answers: ['q1a1', 'q2a1', 'q3a1'] } }],
      });
      expect(quotes[0]?.request.price_group).toBe(people.length > 2 ? 'FAMILY' : undefined);
    },
    { locale, customer: host },
  );
}

journey(
  'A customer quotes a Super Visa by instalments, whatever fails on the way',
  async (customer) => {
    const { account, answerQuestions, openProduct, step, photograph, fault } = customer;
    const { press, button, type, tick, pickDay } = customer;
    const { see, read, seeAlert, seeSummary, isTicked, find, goOn, goBack } = customer;
    const visitor = visitorSteps(customer);
    const fail = (path: string) => fault(path, 'fail', { text: 'Not now.' });
    const isTold = () => seeAlert('Not now.');
    const product = '/policies/travel/lloyds-super-visa';

    await step('meets an insurer who doesn’t answer', async () => {
      fail('/provider/questionnaire/LLOYDS_SUPER_VISA/super_visa_health');
      await openProduct('superVisa');
      await isTold();
      await press(/^Super Visa/);
      await see(whoComes);
    });
    await step('registers a grandparent', async () => {
      await press('text:add_visitor');
      await type('First name', 'Rosa');
      // Not everybody has one.
      await type('Last name', ' ');
      await goOn();
      for (const [field, text] of Object.entries({ Month: '06', Day: '15', Year: '1920' })) {
        await type(field, text);
      }
      await read('between 15 days to 84 years');
      expect(await button('button:continue').isEnabled()).toBe(false);
      await type('Year', '1950');
      await goOn();
      const chooseBrazil = async () => {
        await find('textbox').fill('braz');
        await press('Brazil');
      };
      for (const question of ['Citizenship', 'Residence']) {
        await see(question);
        await chooseBrazil();
        if (question === 'Citizenship') {
          await find('textbox').fill('Atlantis');
          await seeAlert('p:no_results');
          await chooseBrazil();
        }
        if (question === 'Residence') {
          await photograph('visitors country');
          // The reply gets lost, and so does the look at the account that follows.
          fault('/travellers', 'lose');
          fault('/travellers', 'lose');
          await goOn();
          await seeAlert('Network request failed');
        }
        await goOn();
      }
      // She is there once, although Continue was pressed twice.
      await tick('Rosa');
      await goOn();
    });
    await step('answers and chooses a start', async () => {
      await answerQuestions('visitors');
      await pickDay(inFiveDays);
      await goOn();
      await visitor.seeQuote();
    });
    await step('finds the amount again when other dates can’t be priced at once', async () => {
      await tick(largeAmount);
      await goBack();
      fail(`${product}/pricing/quote`);
      await goOn();
      await isTold();
      await goOn();
      await visitor.seeQuote();
      await isTicked(largeAmount);
    });
    await step('comes to the payment plans at the second try', async () => {
      fail(`${product}/quote`);
      await goOn();
      await isTold();
      await goOn();
      await see('text:choose_your_payment_plan');
      await tick('text:monthly');
      await photograph('visitors payment plan');
      await goOn();
      await seeSummary();
    });
    await step('finds the plan again on the way back', async () => {
      await goBack();
      await isTicked('text:monthly');
    });
    expect(quotesOf(account)).toMatchObject([
      { provider: 'LLOYDS_SUPER_VISA', billing: 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE' },
    ]);
  },
  { customer: host },
);

journey(
  'A customer whose visitor can’t be insured reaches an agent',
  async (customer) => {
    const { account, begin, step, photograph, press, button, find, see } = customer;
    await step('says that the visitor is ill', async () => {
      await begin('visitors', 'Ana');
      // The second tap must not close the page that says why.
      await button('yes').dblclick();
      await see('screen:binding_stop:title');
      await photograph('visitors refused');
    });
    await step('opens the contacts', async () => {
      await press('button:contact_now');
      await find('tab', 'Contact', { selected: true }).waitFor();
    });
    expect(quotesOf(account)).toEqual([]);
  },
  { customer: host },
);
