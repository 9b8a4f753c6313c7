import { chromium, type BrowserServer } from 'playwright-core';
import { findBrowser } from './browser';
import { buildApp } from './buildApp';

declare global {
  var journeysBrowser: BrowserServer;
}

/** All journeys share one browser; each gets a window that knows nothing of the others. */
export default async () => {
  buildApp();
  globalThis.journeysBrowser = await chromium.launchServer(await findBrowser());
  process.env.JOURNEYS_BROWSER = globalThis.journeysBrowser.wsEndpoint();
};
