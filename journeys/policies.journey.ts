import { listOf, type Account } from '../server/accounts';
import { quotesOf } from '../server/quotes';
import { addSamplePolicy, type SampleName } from '../server/samplePolicies';
import { dayjs, type Dayjs } from '../src/domain/dates';
import { covers } from './support/customer';
import { journey, type Customer } from './support/journey';
import { openPolicy } from './support/policies';
import { inDays, type Locale, type Name } from './support/texts';

const myPolicies = 'bottomtab:p:my_policies';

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
  'a bought policy is found in its tab, and its document is opened and shared',
  async (customer) => {
    const { step, openCart, pay, press, find, page, account, systemBack, isClosed, read } =
      customer;
    await openCart();
    await pay();
    await systemBack();
    await step('finds the policy', async () => {
      await openPolicy(customer);
      await read('**** **** **** 4242');
    });
    await step('opens the document', async () => {
      const [reply] = await Promise.all([
        page.waitForResponse(/\.pdf$/),
        press('policy:button:view_pdf'),
      ]);
      const document = await page.request.get(reply.url());
      expect(await document.text()).toContain(`# ${quotesOf(account)[0]!.reference_number}`);
      await press('button:close');
    });
    await step('shares it once with three quick taps', async () => {
      const downloads: string[] = [];
      page.on('download', (download) => downloads.push(download.url()));
      await Promise.all([
        page.waitForEvent('download'),
        find('button', 'policy:link:share_policy').click({ clickCount: 3 }),
      ]);
      await press('button:close');
      await isClosed();
      expect(downloads).toHaveLength(1);
    });
  },
  { customer: { cart: [covers.visitor] } },
);

journey(
  'the card of a policy is changed, and no other policy’s',
  async (customer) => {
    const { step, press, tap, find, read, type, seeAlert, fault, account } = customer;
    const cards = () => quotesOf(account).map(({ card }) => card?.last4);
    await step('changes to a saved card in the details, at the second try', async () => {
      await openPolicy(customer);
      await press('ca:my_policies:life:button:update_payment_info');
      fault('/recurring-payment-method/*');
      await tap(find('button', '4242'));
      await seeAlert('The agency is closed');
      expect(cards()).toEqual(['0002', '0002']);
      await press('ca:my_policies:life:button:update_payment_info');
      await tap(find('button', '4242'));
      await seeAlert('ca:my_policies:my_policies:p:payment_method_update_success');
      await read('**** **** **** 4242');
      expect(cards()).toEqual(['4242', '0002']);
    });
    await step('repairs the other policy from the list with a new card', async () => {
      await customer.systemBack();
      await press('ca:my_policies:my_policies:p:update_payment');
      await press('quote_payment:p:add_new_card_text');
      await type('quote_payment:p:cc_number_text', '5555555555554444');
      await type('quote_payment:p:cc_expiry_mmyy_text', '1240');
      await type('quote_payment:p:cc_cvc_text', '123');
      await press('quote_payment:button:add_card');
      await seeAlert('ca:my_policies:my_policies:p:payment_method_update_success');
      await customer.page.getByText('Payment Error').waitFor({ state: 'detached' });
      expect(cards()).toEqual(['4242', '4444']);
    });
  },
  {
    customer: { cards: ['0002', '4242'] },
    prepare: (_, account) => [
      addSamplePolicy(account, 'life'),
      addSamplePolicy(account, 'hospitalCash'),
    ],
  },
);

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
  'the list warns, survives being offline and never claims to be empty without knowing',
  async (customer) => {
    const { step, openTab, press, read, see, seeAlert, find, text, fault, page, isReady } =
      customer;
    await step('loses the first reply', async () => {
      fault('/policies', 'lose');
      await openTab(myPolicies);
      await seeAlert('error:p:network');
      await read('policies:screen:unavailable');
      expect(await text('policies:screen:description').count()).toBe(0);
    });
    const cards = find('button', 'covid_coverage:p:insured_title');
    const expectCards = async () => {
      await read('policy:p:status:expired');
      await isReady();
      expect(await cards.allInnerTexts()).toEqual([
        expect.stringMatching(/^Expires in 1[01] days/),
        expect.stringMatching(/^Active[^]*Ongoing/),
        expect.stringMatching(/^Expired/),
      ]);
      expect(await cards.last().isDisabled()).toBe(true);
    };
    await step('tries again', async () => {
      await press('p:try_again');
      await expectCards();
    });
    await step('is sent to an agent to renew', async () => {
      await press('ca:my_policies:my_policies:p:renew_now');
      await see('contact:p:title');
    });
    await step('comes back offline', async () => {
      await page.context().setOffline(true);
      await openTab(myPolicies);
      await expectCards();
    });
    await step('gets the list anew when the connection is back', async () => {
      customer.account.records.quotes = [];
      await page.context().setOffline(false);
      await press('invite_friends:button:get_quote');
      await find('tab', 'bottomtab:p:home', { selected: true }).waitFor();
    });
  },
  {
    customer: {},
    prepare: (_, account) => {
      addSamplePolicy(account, 'multiTrip', 10);
      addSamplePolicy(account, 'life');
      addSamplePolicy(account, 'singleTrip', -5);
    },
  },
);
