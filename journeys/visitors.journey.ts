import { quotesOf } from '../server/quotes';
import { journey } from './support/journey';
import { handsOf, host, inFiveDays, inTwelveDays } from './support/visitors';

// Jest can't read this module, and no call here has cookies.
jest.mock('cookie', () => ({}));

for (const { locale, people, name } of [
  { locale: 'en-CA', people: ['Ana'], name: 'one person' },
  { locale: 'fr-CA', people: ['Ana', 'Luis', 'Pia'], name: 'a family' },
] as const) {
  const setting = host(locale);
  journey(
    `A customer quotes a visit of ${name}, goes back through every step and on again (${locale})`,
    async ({ page, step, photograph }) => {
      const { say, see, tick, isTicked, goOn, goBack, ...hands } = handsOf(page, locale);
      const seeEnd = () => see(say('p:coverage_end_date'));

      await step('opens the product', async () => {
        await hands.open('visitors_insurance:title');
        await hands.seeWho();
      });
      await step('chooses who comes', async () => {
        for (const person of people) await tick('checkbox', person);
        await photograph(`visitors who ${locale}`);
        await hands.goOnWith(people);
      });
      await step('answers the insurer', hands.answer);
      await step('chooses the dates', async () => {
        await hands.pickDay(inFiveDays);
        await seeEnd();
        await hands.pickDay(inTwelveDays);
        await photograph(`visitors dates ${locale}`);
        await goOn();
      });
      await step('chooses a larger amount', async () => {
        await hands.seeQuote();
        await tick('radio', hands.large);
        await photograph(`visitors quote ${locale}`);
        await goOn();
        await hands.seeSummary();
      });

      await step('goes back to the beginning', async () => {
        await goBack();
        await isTicked('radio', hands.large);
        await goBack();
        await seeEnd();
        for (let question = 3; question > 0; question -= 1) await goBack();
        await hands.seeFirstQuestion();
        // The phone's own button does the same.
        await page.keyboard.press('Escape');
        await hands.seeWho();
        for (const person of people) await isTicked('checkbox', person);
      });
      await step('goes on with the same answers', async () => {
        await hands.goOnWith(people);
        await hands.answer();
        await seeEnd();
        await goOn();
        await hands.seeQuote();
        await isTicked('radio', hands.large);
        await goOn();
        await hands.seeSummary();
      });

      const quotes = quotesOf(setting.prepared.account);
      expect(quotes).toHaveLength(1);
      expect(quotes[0]?.request).toMatchObject({
        effective_date: inFiveDays.format('YYYY-MM-DD'),
        expiry_date: inTwelveDays.format('YYYY-MM-DD'),
        insured_persons: people.map(() => ({ plans: [{ coverage: 100000 }] })),
        questionnaires: [{ data: { answers: ['q1a1', 'q2a1', 'q3a1'] } }],
      });
      expect(quotes[0]?.request.price_group).toBe(people.length > 2 ? 'FAMILY' : undefined);
    },
    setting,
  );
}

const grandparent = host('en-CA');
journey(
  'A customer quotes a Super Visa by instalments, whatever fails on the way',
  async ({ page, agency, step, photograph }) => {
    const { say, press, see, tick, isTicked, goOn, ...hands } = handsOf(page, 'en-CA');
    const fail = (path: string) => agency.faults.push({ path, kind: 'fail', text: 'Not now.' });
    const isTold = () => page.getByRole('alert').filter({ hasText: 'Not now.' }).waitFor();
    /** A second tap right after the first counts as the same. */
    const tryAgain = async () => {
      await hands.isReady();
      await page.waitForTimeout(2000);
      await goOn();
    };
    const product = '/policies/travel/lloyds-super-visa';

    await step('meets an insurer who doesn’t answer', async () => {
      fail('/provider/questionnaire/LLOYDS_SUPER_VISA/super_visa_health');
      await hands.open('super_visa:title');
      await isTold();
      await press(/^Super Visa/);
      await hands.seeWho();
    });
    await step('registers a grandparent', async () => {
      await press(say('text:add_visitor'));
      const form = page.getByRole('dialog').last();
      const next = form.getByRole('button', { name: say('button:continue') });
      await form.getByLabel('First name').fill('Rosa');
      await form.getByLabel('Last name').fill('Lima');
      await next.click();
      for (const [field, text] of Object.entries({ Month: '06', Day: '15', Year: '1920' })) {
        await form.getByLabel(field).fill(text);
      }
      await form.getByText('between 15 days to 84 years').waitFor();
      expect(await next.isEnabled()).toBe(false);
      await form.getByLabel('Year').fill('1950');
      await next.click();
      for (const question of ['Citizenship', 'Residence']) {
        await see(question);
        await form.getByRole('textbox').fill('braz');
        await form.getByRole('button', { name: 'Brazil' }).click();
        if (question === 'Residence') {
          await photograph('visitors country');
          agency.faults.push({ path: '/travellers', kind: 'lose' });
        }
        await next.click();
      }
      // She is there once, although the first reply got lost.
      await tick('radio', 'Rosa Lima');
      await goOn();
    });
    await step('answers and chooses a start', async () => {
      await hands.answer();
      await hands.pickDay(inFiveDays);
      await goOn();
      await hands.seeQuote();
    });
    await step('finds the amount again when other dates can’t be priced at once', async () => {
      await tick('radio', hands.large);
      await hands.goBack();
      await page.waitForTimeout(2000);
      fail(`${product}/pricing/quote`);
      await goOn();
      await isTold();
      await tryAgain();
      await hands.seeQuote();
      await isTicked('radio', hands.large);
    });
    await step('comes to the payment plans at the second try', async () => {
      fail(`${product}/quote`);
      await goOn();
      await isTold();
      await tryAgain();
      await see(say('text:choose_your_payment_plan'));
      await hands.isReady();
      await tick('radio', say('text:monthly'));
      await photograph('visitors payment plan');
      await goOn();
      await hands.seeSummary();
    });
    await step('finds the plan again on the way back', async () => {
      await hands.goBack();
      await isTicked('radio', say('text:monthly'));
    });
    expect(quotesOf(grandparent.prepared.account)).toMatchObject([
      { provider: 'LLOYDS_SUPER_VISA', billing: 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE' },
    ]);
  },
  grandparent,
);

const refused = host('en-CA');
journey(
  'A customer whose visitor can’t be insured reaches an agent',
  async ({ page, step, photograph }) => {
    const { say, press, see, ...hands } = handsOf(page, 'en-CA');
    await step('says that the visitor is ill', async () => {
      await hands.open('visitors_insurance:title');
      await hands.tick('checkbox', 'Ana');
      await hands.goOn();
      // The second tap must not close the page that says why.
      await hands.flow.getByRole('button', { name: say('yes') }).dblclick();
      await see(say('screen:binding_stop:title'));
      await photograph('visitors refused');
    });
    await step('opens the contacts', async () => {
      await press(say('button:contact_now'));
      await page.getByRole('tab', { name: 'Contact', selected: true }).waitFor();
    });
    expect(quotesOf(refused.prepared.account)).toEqual([]);
  },
  refused,
);
