import { addSamplePolicy } from '../server/samplePolicies';
import { journey } from './support/journey';
import { addressOpenedBy } from './support/links';

/** The agency and its help centre. */
const silent = /\/(api|hc)\//;
const active = 'ca:my_policies:my_policies:p:active';

journey(
  'Somebody ill abroad, whose line is up but answers nothing, reaches the emergency numbers',
  async (customer) => {
    const { step, page, press, button, find, read, openTab, isReady } = customer;
    await step('has used the app before', async () => {
      await openTab('bottomtab:p:my_policies');
      await read(active);
      // What came is saved twice a second.
      await page.waitForTimeout(600);
    });
    await step('opens it again', async () => {
      await page.route(silent, () => undefined);
      await page.reload();
      await find('tab', 'bottomtab:p:home').waitFor();
    });
    await step('finds the policy, and then whom to call', async () => {
      await openTab('bottomtab:p:my_policies');
      await read(active);
      await openTab('bottomtab:p:claims');
      await press('help_and_claims:button:911');
      expect(await addressOpenedBy(customer, '911_equivalent:button:ambulance')).toBe('tel:911');
      await press('button:close');
    });
    for (const leave of [() => press('button:close'), () => page.keyboard.press('Escape')]) {
      await step('leaves the help centre while it loads', async () => {
        await openTab('bottomtab:p:contact');
        await press('contact:view_faq');
        await find('progressbar').waitFor();
        await leave();
        await customer.isClosed();
      });
    }
    await step('stops waiting for a product', async () => {
      await openTab('bottomtab:p:home');
      await openTab('toptab:p:life');
      await press('accident_insurance:p:title');
      await press('home:button:get_quote');
      await button('loading:button:leave').waitFor({ timeout: 12_000 });
      await press('loading:button:leave');
      await isReady();
    });
    await step('gets it when the line works again', async () => {
      await page.unroute(silent);
      await press('home:button:get_quote');
      await customer.see('life:select_insurers:p:title');
    });
  },
  { customer: {}, prepare: (_, account) => addSamplePolicy(account, 'life') },
);
