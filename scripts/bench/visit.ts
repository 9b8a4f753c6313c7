import type { AddressInfo } from 'node:net';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { hurry, takeNotes } from './notes';
import { webApp } from '../../journeys/support/buildApp';
import {
  prepareCustomer,
  savedStateOf,
  type CustomerSetting,
} from '../../journeys/support/customer';
import type { Locale } from '../../journeys/support/texts';
import { createAgency, type Agency } from '../../server/agency';

export type Customer = {
  /** What the phone remembers, by entry. */
  remembers?: Record<string, string>;
  prepare?: (agency: Agency) => unknown;
};

/** A signed-in customer, known to both the phone and the agency. */
export const customerOf = (locale: Locale, setting: CustomerSetting = {}): Customer => ({
  remembers: { primary: JSON.stringify(savedStateOf(locale, setting)) },
  prepare: (agency) => prepareCustomer(agency, locale, setting),
});

/** An agency of the customer's own, with the app at its root. */
export const openAgency = async ({ prepare }: Customer) => {
  const agency = await createAgency({ web: webApp });
  await prepare?.(agency);
  await agency.listen({ port: 0, host: '127.0.0.1' });
  const { port } = agency.server.address() as AddressInfo;
  return { agency, origin: `http://127.0.0.1:${port}` };
};

type Visit = { page: Page; devTools: CDPSession; open: () => Promise<unknown> };

/** A customer with a phone and an agency of their own. */
export const visit = async <Result>(
  browser: Browser,
  customer: Customer,
  { slower = 1, inHurry = false }: { slower?: number; inHurry?: boolean },
  does: (visit: Visit) => Promise<Result>,
) => {
  const { agency, origin } = await openAgency(customer);
  // Saved before the page opens, so that writing it isn't timed as the app's start.
  const localStorage = Object.entries(customer.remembers ?? {}).map(([name, value]) => ({
    name,
    value,
  }));
  const context = await browser.newContext({
    storageState: { cookies: [], origins: [{ origin, localStorage }] },
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
  });
  context.setDefaultTimeout(20_000);
  try {
    // The tool that runs these scripts names functions, also those that it hands to the page.
    await context.addInitScript('globalThis.__name = (does) => does');
    await context.addInitScript(takeNotes);
    if (inHurry) await context.addInitScript(hurry);
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
    return await does({ page, devTools, open: () => page.goto(origin) });
  } finally {
    await context.close();
    await agency.close();
  }
};

/** Waits until the page shows a text and loads nothing; gives the time since the last press, reply or deliberate pause. */
const waitFor = (page: Page, text: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<number>((resolve) => {
        const look = () => {
          // A question's progress has a value; a spinner has none.
          const isLoading = Array.from(
            document.querySelectorAll('[role=progressbar]:not([aria-valuenow])'),
          ).some((each) => each.checkVisibility());
          if (isLoading || !document.body.innerText.includes(wanted)) {
            requestAnimationFrame(look);
            return;
          }
          const replies = performance
            .getEntriesByType('resource')
            .filter(({ name }) => name.includes('/api/'))
            .map(({ startTime, duration }) => startTime + duration);
          resolve(performance.now() - Math.max(notes.pressed, notes.paused, ...replies));
        };
        look();
      }),
    text,
  );

/** Does something, and gives the time from its last press, reply or deliberate pause until the page shows a text. */
export const timeTo = async (page: Page, text: string, does: () => Promise<unknown>) =>
  (await Promise.all([waitFor(page, text), does()]))[0];
