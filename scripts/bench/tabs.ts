import type { Browser } from 'playwright-core';
import { countModulesRun } from './modules';
import { visit, waitFor, type Customer } from './visit';
import { actionsOn } from '../../journeys/support/actions';
import { login } from '../../server/customers';
import { addSamplePolicy } from '../../server/samplePolicies';

/** The time from the reply, and the list's deliberate pause after it, until a list of `count` policies shows. */
export const timePolicyList = (
  browser: Browser,
  customer: Customer,
  slower: number,
  count: number,
) => {
  const prepare: Customer['prepare'] = async (agency) => {
    await customer.prepare?.(agency);
    const account = agency.accounts.get(login.email)!;
    for (let added = 0; added < count; added++) addSamplePolicy(account, 'multiTrip');
  };
  return visit(browser, { ...customer, prepare }, { slower }, async ({ page, open }) => {
    const { say, openTab } = actionsOn(page, 'en-CA');
    await open();
    const [time] = await Promise.all([
      waitFor(page, say('covid_coverage:p:insured_title')),
      openTab('bottomtab:p:my_policies'),
    ]);
    return time;
  });
};

const tabScreens = ['ClaimsScreen', 'MyPoliciesScreen', 'ContactScreen'];

/** How many of these tabs' screens have been loaded once the claims tab, and no other, has been opened. */
export const tabsLoadedWithClaims = (browser: Browser, customer: Customer) =>
  visit(browser, customer, {}, ({ page, open }) =>
    countModulesRun(page, tabScreens, async () => {
      const { openTab, see } = actionsOn(page, 'en-CA');
      await open();
      await openTab('bottomtab:p:claims');
      await see('help_emergency:p:title');
    }),
  );
