import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { AddressInfo } from 'node:net';
import type { AxeResults } from 'axe-core';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { strictDates } from '../../scripts/strictDates';
import { createAgency, type Agency } from '../../server/agency';
import { webApp } from './buildApp';

const kept = path.resolve('dist/journeys');
const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Colour pairs (text on ground) that the design fixes although they are too faint for the accessibility rules. */
const fixedByDesign = new Set(
  [
    ['#ffffff', '#f72697'],
    ['#f72697', '#ffffff'],
    ['#f72697', '#f9f9f9'],
    ['#ffffff', '#6bc9c9'],
    ['#ffffff', '#ffab19'],
    ['#ffffff', '#ff0e2f'],
    ['#ff0e2f', '#f9f9f9'],
    ['#ff0000', '#f9f9f9'],
    ['#737387', '#f9f9f9'],
    ['#737387', '#f0f0f0'],
    ['#777893', '#f9f9f9'],
    ['#777893', '#fafbfc'],
    ['#777893', '#ffffff'],
    ['#898a95', '#f9f9f9'],
    ['#2ca7a7', '#f9f9f9'],
    ['#35a1a1', '#ffffff'],
    ['#a0a2b3', '#f9f9f9'],
    ['#a0a2b3', '#ffffff'],
    ['#808080', '#ffffff'],
    ['#368d4a', '#e1eee4'],
    ['#cbccd0', '#f9f9f9'],
  ].map(String),
);

export type Customer = {
  page: Page;
  agency: Agency;
  /**
   * A stretch of the way. At its end the page must hold no error and no hindrance for anyone; when it fails, a picture
   * of the page and the requests so far are kept.
   */
  step: (name: string, does: () => Promise<unknown>) => Promise<void>;
  /** A picture for people to look at. */
  photograph: (name: string) => Promise<void>;
};

type Setting = {
  /** What the phone remembers from earlier. */
  saved?: Record<string, unknown>;
  locale?: string;
  /** Prepares the agency before the app opens. */
  prepare?: (agency: Agency) => unknown;
};

const describeHindrances = async (page: Page) => {
  await page.evaluate(axe);
  const { violations } = await page.evaluate<AxeResults>('axe.run()');
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.flatMap(({ html, any }) => {
      if (id !== 'color-contrast') return `${help}: ${html}`;
      const { fgColor, bgColor } = any[0]!.data;
      const isFixed = fixedByDesign.has(String([fgColor, bgColor]));
      return isFixed ? [] : `${help}, ${fgColor} on ${bgColor}: ${html}`;
    }),
  );
};

let browser: Browser;
beforeAll(async () => {
  browser = await chromium.connect(process.env.JOURNEYS_BROWSER!);
});
afterAll(() => browser?.close());

/** One customer's way through the app, in a browser as large as a phone, with an agency of its own. */
export const journey = (
  title: string,
  way: (customer: Customer) => Promise<void>,
  { saved, locale = 'en-CA', prepare }: Setting = {},
) =>
  test(title, async () => {
    const agency = await createAgency({ web: webApp });
    await prepare?.(agency);
    await agency.listen({ port: 0, host: '127.0.0.1' });
    const address = `http://127.0.0.1:${(agency.server.address() as AddressInfo).port}`;
    let context: BrowserContext | undefined;
    try {
      context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        locale,
        hasTouch: true,
        isMobile: true,
      });
      context.setDefaultTimeout(10_000);
      await context.addInitScript(strictDates);
      if (saved) {
        await context.addInitScript((entry) => {
          if (!localStorage.getItem('primary')) localStorage.setItem('primary', entry);
        }, JSON.stringify(saved));
      }
      const page = await context.newPage();

      const errors: string[] = [];
      const requests: string[] = [];
      page.on('pageerror', (error) => errors.push(String(error.stack ?? error)));
      page.on('console', (message) => {
        // The browser itself reports replies of the agency that say no: journeys provoke those.
        const isReply = message.location().url.includes('/api/');
        if (message.type() === 'error' && !isReply) errors.push(message.text());
      });
      page.on('requestfinished', async (request) => {
        const reply = await request.response().catch(() => null);
        requests.push(`${request.method()} ${request.url()} ${reply?.status()}`);
      });
      page.on('requestfailed', (request) =>
        requests.push(`${request.method()} ${request.url()} ${request.failure()?.errorText}`),
      );

      const photograph = async (name: string) => {
        mkdirSync(kept, { recursive: true });
        await page.screenshot({ path: path.join(kept, `${name.replace(/\W+/g, '-')}.png`) });
      };

      const step: Customer['step'] = async (name, does) => {
        try {
          await does();
          expect([...errors, ...(await describeHindrances(page))]).toEqual([]);
        } catch (error) {
          const file = `${title} ${name}`;
          await photograph(file);
          writeFileSync(
            path.join(kept, `${file.replace(/\W+/g, '-')}.txt`),
            [...requests, '', ...errors].join('\n'),
          );
          throw new Error(`While the customer ${name}: ${(error as Error).message}`, {
            cause: error,
          });
        }
      };

      await step('opens the app', () => page.goto(address));
      await way({ page, agency, step, photograph });
      expect(errors).toEqual([]);
    } finally {
      await context?.close();
      await agency.close();
    }
  });
