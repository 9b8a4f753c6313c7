import type { Browser, CDPSession } from 'playwright-core';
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

/** Each tab with the export of its screen, which marks that module in the bundle. */
const tabs = [
  ['bottomtab:p:claims', 'ClaimsScreen'],
  ['bottomtab:p:my_policies', 'MyPoliciesScreen'],
  ['bottomtab:p:contact', 'ContactScreen'],
] as const;

/** Whether the module with this export has run since the last call. */
const hasRun = async (devTools: CDPSession, name: string) => {
  const { result } = await devTools.send('Profiler.takePreciseCoverage');
  for (const { scriptId, url, functions } of result) {
    if (!url.endsWith('.js')) continue;
    const { scriptSource } = await devTools.send('Debugger.getScriptSource', { scriptId });
    const place = scriptSource.search(new RegExp(`"${name}"|\\.${name}=`));
    const moduleStart = scriptSource.lastIndexOf('__d(function', place) + '__d('.length;
    if (
      place >= 0 &&
      functions.some(({ ranges: [whole] }) => whole?.startOffset === moduleStart && whole.count > 0)
    ) {
      return true;
    }
  }
  return false;
};

/** How many tabs run their screen's module at the moment they are first opened, rather than at the start. */
export const countLazyTabs = (browser: Browser, customer: Customer) =>
  visit(browser, customer, {}, async ({ page, devTools, open }) => {
    const { openTab, find, isReady } = actionsOn(page, 'en-CA');
    await devTools.send('Debugger.enable');
    await devTools.send('Profiler.enable');
    await devTools.send('Profiler.startPreciseCoverage', { callCount: true });
    await open();
    await find('tab', 'bottomtab:p:home').waitFor();
    let lazy = 0;
    for (const [tab, screen] of tabs) {
      await isReady();
      await devTools.send('Profiler.takePreciseCoverage');
      await openTab(tab);
      await find('tab', tab, { selected: true }).waitFor();
      if (await hasRun(devTools, screen)) lazy += 1;
    }
    return { lazy, of: tabs.length };
  });
