import { quotesOf } from '../server/quotes';
import { addSamplePolicy } from '../server/samplePolicies';
import { covers } from './support/customer';
import { journey } from './support/journey';
import { openPolicy } from './support/policies';

const myPolicies = 'bottomtab:p:my_policies';
const changed = 'ca:my_policies:my_policies:p:payment_method_update_success';

journey(
  'a bought policy is found in its tab, and its document is opened and shared',
  async (customer) => {
    const { step, openCart, pay, press, find, page, account, systemBack, isClosed } = customer;
    const { read, seeAlert } = customer;
    await openCart();
    await pay();
    await systemBack();
    await step('finds the policy', async () => {
      await openPolicy(customer);
      await read('**** **** **** 4242');
    });
    await step('is told that the document can’t be fetched', async () => {
      await page.route('**/*.pdf', (route) => route.fulfill({ status: 500 }));
      await press('policy:button:view_pdf');
      await seeAlert('error:p:network');
      await page.unroute('**/*.pdf');
      await page.getByRole('alert').getByRole('button').click();
      await systemBack();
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
      // The policies can’t be read again until the app comes back: the card has changed all the same.
      fault('/policies');
      await tap(find('button', '4242'));
      await seeAlert(changed);
      await customer.comeBack();
      await read('**** **** **** 4242');
      await seeAlert(changed);
      expect(cards()).toEqual(['4242', '0002']);
    });
    await step('repairs the other policy from the list with a new card', async () => {
      await customer.systemBack();
      await press('ca:my_policies:my_policies:p:update_payment');
      await press('quote_payment:p:add_new_card_text');
      await type('quote_payment:p:cc_number_text', '5555555555554444');
      await customer.systemBack();
      await press('quote_payment:p:add_new_card_text');
      await type('quote_payment:p:cc_expiry_mmyy_text', '1240');
      await type('quote_payment:p:cc_cvc_text', '123');
      await press('quote_payment:button:add_card');
      await seeAlert(changed);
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
        expect.stringMatching(/^Expired(?![^]*Ongoing)/),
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
