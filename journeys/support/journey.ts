import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import type { AddressInfo } from 'node:net';
import { chromium, type Browser, type BrowserContext, type Page } from 'playwright-core';
import { strictDates } from '../../scripts/strictDates';
import type { Account } from '../../server/accounts';
import { createAgency, type Agency } from '../../server/agency';
import { login } from '../../server/customers';
import type { Fault } from '../../server/faults';
import { describeHindrances } from './accessibility';
import { actionsOn, markPressedButtons, type Actions } from './actions';
import { webApp } from './buildApp';
import { checkoutOn } from './checkout';
import { prepareCustomer, savedStateOf, type CustomerSetting } from './customer';
import { detourOn } from './detours';
import { insetsOf, windowSizes } from './devices';
import { findPolicy, type BoughtPolicy } from './policies';
import type { Locale } from './texts';

const output = path.resolve('dist/journeys');
const takesPictures = Boolean(process.env.JOURNEY_PICTURES);
const fileName = (name: string) => name.replace(/\W+/g, '-').slice(0, 200);

export type Setting = {
  /** The app's language, and with it the customer's country. */
  locale?: Locale;
  /** `{}` is a signed-in customer with a card. Without it the app starts as freshly installed, with no account. */
  customer?: CustomerSetting;
  /** Slices of the phone's saved state, in place of the customer's. */
  saved?: Record<string, unknown> | string;
  /** Changes the agency before the app opens. */
  prepare?: (agency: Agency, account: Account) => unknown;
  /** "regular" (390 x 844) unless this or JOURNEY_WINDOW says "small" (320 x 568) or "tablet" (820 x 1180). */
  window?: keyof typeof windowSizes;
  /** "ios" unless this or JOURNEY_INSETS says "android". */
  insets?: keyof typeof insetsOf;
  /** In milliseconds, for a journey through more pages than a minute allows. */
  timeout?: number;
};

export type Customer = Actions &
  ReturnType<typeof checkoutOn> & {
    page: Page;
    agency: Agency;
    /** The agency's record of the setting's `customer`. */
    account: Account;
    /** Opens the summary of the customer's `cart` by its link. */
    openCart: () => Promise<void>;
    /** Looks a bought policy up in the policies tab, and expects what the customer chose. */
    findPolicy: (policy: BoughtPolicy) => Promise<void>;
    /** Makes the next request to a path ("/card", "/purchase/*") go wrong; by default it fails with status 500. */
    fault: (path: string, kind?: Fault['kind'], more?: Omit<Fault, 'path' | 'kind'>) => void;
    /**
     * A named part of the journey. At its end the page must have no errors, break no accessibility rule and have
     * no control under a system bar. When it fails, a picture and the requests so far are saved.
     */
    step: (name: string, does: () => Promise<unknown>) => Promise<void>;
    /** Saves a picture in `dist/journeys/`, with the insets shaded. */
    photograph: (name: string) => Promise<void>;
  };

const shadedInsets = `html::after {
  content: ''; position: fixed; inset: 0; z-index: 99999; border: solid #0003;
  border-width: env(safe-area-inset-top) 0 env(safe-area-inset-bottom);
}`;

/** Collects the page's errors and requests. */
const watch = (page: Page) => {
  const errors: string[] = [];
  const requests: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error.stack ?? error)));
  page.on('console', (message) => {
    // The browser logs every refused request, and each one while it is offline. Journeys provoke those.
    const isProvoked =
      message.location().url.includes('/api/') ||
      message.text().includes('ERR_INTERNET_DISCONNECTED');
    if (message.type() === 'error' && !isProvoked) errors.push(message.text());
  });
  page.on('response', (reply) =>
    requests.push(`${reply.request().method()} ${reply.url()} ${reply.status()}`),
  );
  page.on('requestfailed', (request) =>
    requests.push(`${request.method()} ${request.url()} ${request.failure()?.errorText}`),
  );
  return { errors, requests };
};

/** Opens a page that is like a phone: its insets, its strict dates and its saved state. */
const openPhone = async (context: BrowserContext, insets: object, saved: unknown) => {
  context.setDefaultTimeout(10_000);
  await context.addInitScript(strictDates);
  await context.addInitScript(markPressedButtons);
  if (saved) {
    await context.addInitScript((entry) => {
      // A frame with another site has no storage.
      if (window !== top) return;
      if (!localStorage.getItem('primary')) localStorage.setItem('primary', entry);
    }, JSON.stringify(saved));
  }
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets });
  return page;
};

// A machine that is busy with all the journeys at once can break one that is right. The first failure is printed too.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });

let browser: Browser;
beforeAll(async () => {
  browser = await chromium.connect(process.env.JOURNEYS_BROWSER!);
});
afterAll(() => browser?.close());

/**
 * One customer's way through the app, in a phone-sized browser, with an agency of its own. With JOURNEY_PICTURES=1 a
 * picture is saved before every tap and after every step, in a folder of `dist/journeys/` named after the journey.
 */
export const journey = (
  title: string,
  way: (customer: Customer) => Promise<void>,
  {
    locale = 'en-CA',
    customer,
    saved,
    prepare,
    window = (process.env.JOURNEY_WINDOW as Setting['window']) ?? 'regular',
    insets = process.env.JOURNEY_INSETS === 'android' ? 'android' : 'ios',
    timeout,
  }: Setting = {},
) =>
  test(
    title,
    async () => {
      const agency = await createAgency({
        web: webApp,
        hasOtherForms: process.env.JOURNEY_DETOUR === 'forms',
      });
      const context = await browser.newContext({
        viewport: windowSizes[window],
        locale,
        hasTouch: true,
        isMobile: true,
      });
      try {
        const prepared = customer && (await prepareCustomer(agency, locale, customer));
        await prepare?.(agency, prepared?.account as Account);
        const account = prepared?.account ?? agency.accounts.get(login.email)!;
        await agency.listen({ port: 0, host: '127.0.0.1' });
        const address = `http://127.0.0.1:${(agency.server.address() as AddressInfo).port}`;

        const page = await openPhone(
          context,
          insetsOf[insets],
          customer ? Object.assign(savedStateOf(locale, customer), saved) : saved,
        );
        const { errors, requests } = watch(page);

        const savePicture = async (file: string) => {
          await page.screenshot({ path: path.join(output, `${file}.png`), style: shadedInsets });
        };
        const photograph = (name: string) => savePicture(fileName(name));

        let pictures = 0;
        const album = fileName(title);
        const addToAlbum = takesPictures
          ? async () => {
              if (!pictures) rmSync(path.join(output, album), { recursive: true, force: true });
              // Lets the page's animations end.
              await page.waitForTimeout(400);
              await savePicture(path.join(album, String(++pictures).padStart(3, '0')));
            }
          : undefined;

        const step: Customer['step'] = async (name, does) => {
          try {
            await does();
            await addToAlbum?.();
            const hindrances = await describeHindrances(page, insetsOf[insets]);
            expect([...errors, ...hindrances]).toEqual([]);
          } catch (error) {
            const file = fileName(`${title} ${name}`);
            mkdirSync(output, { recursive: true });
            writeFileSync(
              path.join(output, `${file}.txt`),
              [...requests, '', ...errors].join('\n'),
            );
            await savePicture(file);
            // CI keeps only what is printed.
            const shown = await page.locator('body').ariaSnapshot();
            throw new Error(
              `While the customer ${name}: ${(error as Error).message}\nThe page:\n${shown}`,
              { cause: error },
            );
          }
        };

        const detour = detourOn(page, actionsOn(page, locale), async (line) => {
          await addToAlbum?.();
          process.stderr.write(`${title}: ${line}\n`);
        });
        const actions = actionsOn(page, locale, { beforeTap: addToAlbum, detour });
        const checkout = checkoutOn(page, actions, account);
        await step('opens the app', () => page.goto(address));
        await way({
          ...actions,
          ...checkout,
          page,
          agency,
          account,
          step,
          photograph,
          findPolicy: (policy) => findPolicy(actions, locale, policy),
          fault: (path, kind = 'fail', more) => void agency.faults.push({ path, kind, ...more }),
          openCart: async () => {
            await actions.openLink(`/shopping-cart/${prepared?.cartId}`);
            await checkout.readDue();
          },
        });
        expect(errors).toEqual([]);
      } finally {
        await context.close();
        await agency.close();
      }
    },
    takesPictures || process.env.JOURNEY_DETOUR ? 540_000 : timeout,
  );
