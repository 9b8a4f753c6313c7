/** Uses the app as a customer would, and joins five of its screens into the README's picture. */
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { customerOf, visit, type Customer } from './bench/visit';
import { actionsOn, type Actions } from '../journeys/support/actions';
import { findBrowser } from '../journeys/support/browser';
import { buildApp } from '../journeys/support/buildApp';
import { prepareCustomer } from '../journeys/support/customer';
import { insetsOf, windowSizes } from '../journeys/support/devices';
import type { Locale } from '../journeys/support/texts';
import { medicalPlan, tripCoverageSteps } from '../journeys/support/tripCoverage';
import { addSamplePolicy } from '../server/samplePolicies';

const { width, height } = windowSizes.regular;
const gap = 24;

const takeScreens = async () => {
  buildApp();
  const browser = await chromium.launch(await findBrowser());
  const screens: Buffer[] = [];
  const lookOn = (
    locale: Locale,
    customer: Customer,
    does: (actions: Actions, take: () => Promise<void>) => Promise<void>,
  ) =>
    visit(browser, customer, {}, async ({ page, devTools, open }) => {
      await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: insetsOf.android });
      await open();
      await does(actionsOn(page, locale), async () => {
        // Lets the page's animations end.
        await page.waitForTimeout(1500);
        screens.push(await page.screenshot());
      });
    });

  const family = [{ first_name: 'Luc', age: 44, relationship: 'SPOUSE' }] as const;
  await lookOn('en-CA', customerOf('en-CA', { family }), async (actions, take) => {
    const { answerQuestions, begin, openTab, see, tap, find, acceptPrice } = actions;
    const { pickDates, passOffers } = tripCoverageSteps(actions);
    await openTab('toptab:p:travel');
    await take();
    await begin('singleTrip', 'Marie', 'Luc');
    await answerQuestions('singleTrip', { until: 'AttendUsa' });
    await take();
    await answerQuestions('singleTrip', { from: 'AttendUsa' });
    await pickDates(10, 20);
    await see(medicalPlan);
    await take();
    await acceptPrice();
    await passOffers();
    await tap(find('button', 'quote_summary:coverage_details'));
    await take();
  });

  const prepare: Customer['prepare'] = async (agency) => {
    const { account } = await prepareCustomer(agency, 'fr-CA', {});
    addSamplePolicy(account, 'multiTrip', 200);
    addSamplePolicy(account, 'life');
  };
  await lookOn('fr-CA', { ...customerOf('fr-CA'), prepare }, async ({ openTab }, take) => {
    await openTab('bottomtab:p:my_policies');
    await take();
  });

  await browser.close();
  return screens;
};

void takeScreens().then((screens) =>
  sharp({
    create: {
      width: screens.length * (width + gap) + gap,
      height: height + 2 * gap,
      channels: 3,
      background: '#e9eaf0',
    },
  })
    .composite(
      screens.map((input, index) => ({ input, left: gap + index * (width + gap), top: gap })),
    )
    .webp({ quality: 90 })
    .toFile('docs/screens.webp'),
);
