import type { AddressInfo } from 'node:net';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { webApp } from '../../journeys/support/buildApp';
import type { signedIn } from '../../journeys/support/customer';
import { createAgency } from '../../server/agency';

declare global {
  /** What the page notes while the app runs. Times are in milliseconds. */
  var noted: {
    /** Spent on reading what was saved. */
    reading: number;
    /** When the app saved, and how long nothing else could happen meanwhile. */
    saves: { at: number; took: number }[];
    /** When the customer last pressed something. */
    pressed: number;
    /** When the last of the app's deliberate pauses ended. */
    paused: number;
  };
}

const takeNotes = () => {
  const notes: typeof noted = { reading: 0, saves: [], pressed: 0, paused: 0 };
  globalThis.noted = notes;
  performance.setResourceTimingBufferSize(10_000);
  addEventListener('click', () => (notes.pressed = performance.now()), true);

  const { getItem, setItem } = Storage.prototype;
  const { parse } = JSON;
  const { setTimeout: later } = window;
  const read = new Set<string>();
  let writes = 0;
  Storage.prototype.getItem = function (name) {
    const start = performance.now();
    const text = getItem.call(this, name);
    notes.reading += performance.now() - start;
    if (text) read.add(text);
    return text;
  };
  JSON.parse = (text, ...rest) => {
    const isSaved = read.delete(text);
    const start = performance.now();
    const value: unknown = parse(text, ...rest);
    if (isSaved) notes.reading += performance.now() - start;
    return value;
  };
  Storage.prototype.setItem = function (name, text) {
    writes += 1;
    setItem.call(this, name, text);
  };
  const timed = (does: () => void, wait = 0) =>
    later(() => {
      const start = performance.now();
      const earlier = writes;
      does();
      const end = performance.now();
      if (writes > earlier) notes.saves.push({ at: start, took: end - start });
      else if (wait >= 500) notes.paused = end;
    }, wait);
  Object.assign(window, { setTimeout: timed });
};

type Customer = Partial<Pick<ReturnType<typeof signedIn>, 'saved' | 'prepare'>>;

type Visit = { page: Page; devTools: CDPSession; address: string };

/** A customer with a phone and an agency of their own, just before they open the app. */
export const visit = async <Result>(
  browser: Browser,
  { saved, prepare }: Customer,
  slower: number,
  does: (visit: Visit) => Promise<Result>,
) => {
  const agency = await createAgency({ web: webApp });
  prepare?.(agency);
  await agency.listen({ port: 0, host: '127.0.0.1' });
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    locale: 'en-CA',
  });
  try {
    // The tool that runs this script names functions, also those that it hands to the page.
    await context.addInitScript('globalThis.__name = (does) => does');
    await context.addInitScript(takeNotes);
    await context.addInitScript((entry) => {
      if (entry && !localStorage.getItem('primary')) localStorage.setItem('primary', entry);
    }, saved && JSON.stringify(saved));
    const page = await context.newPage();
    const devTools = await context.newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: slower });
    const { port } = agency.server.address() as AddressInfo;
    return await does({ page, devTools, address: `http://127.0.0.1:${port}` });
  } finally {
    await context.close();
    await agency.close();
  }
};
