import type { Browser } from 'playwright-core';
import { timeTo, visit, type Customer } from './visit';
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
    return timeTo(page, say('covid_coverage:p:insured_title'), () =>
      openTab('bottomtab:p:my_policies'),
    );
  });
};
