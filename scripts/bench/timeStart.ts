import type { Browser } from 'playwright-core';
import { takeNotes } from './notes';
import { openAgency, type Customer } from './visit';

type Message = { id?: number; method?: string; params?: { args?: { value?: unknown }[] } };

/**
 * How long a fresh start takes until something can be pressed. Playwright keeps a copy of every reply to its own pages,
 * which slows a start by a tenth, so this speaks to a page that Playwright doesn't know.
 */
export const timeStart = async (browser: Browser, customer: Customer, slower: number) => {
  const { agency, origin } = await openAgency(customer);
  const devTools = await browser.newBrowserCDPSession();
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  const { targetId } = await devTools.send('Target.createTarget', {
    url: 'about:blank',
    browserContextId,
    width: 390,
    height: 844,
  });
  const { sessionId } = await devTools.send('Target.attachToTarget', { targetId });

  const next = (isWanted: (message: Message) => unknown) =>
    new Promise<Message>((resolve) => {
      const read = (event: { message: string }) => {
        const message = JSON.parse(event.message) as Message;
        if (!isWanted(message)) return;
        devTools.off('Target.receivedMessageFromTarget', read);
        resolve(message);
      };
      devTools.on('Target.receivedMessageFromTarget', read);
    });
  let commands = 0;
  const send = async (method: string, params: object = {}) => {
    const id = ++commands;
    const answered = next((message) => message.id === id);
    const message = JSON.stringify({ id, method, params });
    await devTools.send('Target.sendMessageToTarget', { sessionId, message });
    await answered;
  };
  const open = async (url: string) => {
    const loaded = next(({ method }) => method === 'Page.loadEventFired');
    await send('Page.navigate', { url });
    await loaded;
  };

  await send('Page.enable');
  await send('Runtime.enable');
  // Saved before the app opens, so that writing it isn't timed.
  await open(`${origin}/favicon.ico`);
  const remembers = JSON.stringify(customer.remembers ?? {});
  await send('Runtime.evaluate', { expression: `Object.assign(localStorage, ${remembers})` });
  const source = `globalThis.__name = (does) => does; (${takeNotes.toString()})()`;
  await send('Page.addScriptToEvaluateOnNewDocument', { source });
  await send('Emulation.setCPUThrottlingRate', { rate: slower });

  const usable = next(({ params }) => params?.args?.[0]?.value === 'usable');
  await open(origin);
  const time = Number((await usable).params?.args?.[1]?.value);

  await devTools.send('Target.disposeBrowserContext', { browserContextId });
  await devTools.detach();
  await agency.close();
  return time;
};
