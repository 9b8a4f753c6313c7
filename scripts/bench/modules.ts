import type { Browser } from 'playwright-core';
import { customerOf, visit } from './visit';
import { actionsOn, type Actions } from '../../journeys/support/actions';
import type { Locale } from '../../journeys/support/texts';

/** How many of the modules with these exports run while the app starts and `does` uses it. */
const countModulesRun = (
  browser: Browser,
  locale: Locale,
  exports: readonly string[],
  does: (actions: Actions) => Promise<unknown>,
) =>
  visit(browser, customerOf(locale), {}, async ({ page, open }) => {
    await page.coverage.startJSCoverage();
    await open();
    await does(actionsOn(page, locale));
    await page.waitForLoadState('networkidle');
    const scripts = await page.coverage.stopJSCoverage();

    return exports.filter((name) => {
      const declaration = `"${name}",{enumerable`;
      const bundle = scripts.find(({ source }) => source?.includes(declaration));
      if (!bundle?.source) throw new Error(`No script has an export ${name}.`);
      // Metro wraps each module in a function that it passes to `__d`.
      const start =
        bundle.source.lastIndexOf('__d(', bundle.source.indexOf(declaration)) + '__d('.length;
      return bundle.functions.some(
        ({ ranges: [whole] }) => whole?.startOffset === start && whole.count > 0,
      );
    }).length;
  });

type Product = { name: string; locale: Locale; tab: string; exports: readonly string[] };

/** Where home offers each family of products, and one export from each of its parts: stack, questions, rules, requests. */
export const products: readonly Product[] = [
  {
    name: 'Travel',
    locale: 'en-CA',
    tab: 'toptab:p:travel',
    exports: [
      'TravelCAStack',
      'departureQuestions',
      'travelTotal',
      'crossSellRows',
      'TravelUSStack',
      'destinationQuestions',
      'UsPlanPage',
      'pandemicQuestions',
      'CovidCoverage',
    ],
  },
  {
    name: 'US life',
    locale: 'en-US',
    tab: 'toptab:p:life',
    exports: ['LifeUSStack', 'applicantQuestions', 'isOfInsurableAge', 'checkHealthUS'],
  },
  {
    name: 'Canadian life',
    locale: 'en-CA',
    tab: 'toptab:p:life',
    exports: [
      'LifeCAStack',
      'candidatesOf',
      'groupLifeAmounts',
      'chooseLifeAmount',
      'quoteGroupCover',
    ],
  },
  {
    name: 'Renters',
    locale: 'en-US',
    tab: 'toptab:p:property',
    exports: ['PropertyUSStack', 'rentersQuestions', 'RentersQuote'],
  },
];

/** How many of a product's modules have run by the time home shows its tab. */
export const modulesAtStart = (browser: Browser, { locale, tab, exports }: Product) =>
  countModulesRun(browser, locale, exports, ({ openTab }) => openTab(tab));

const tabScreens = ['ClaimsScreen', 'MyPoliciesScreen', 'ContactScreen'];

/** How many of these tabs' screens have been loaded once the claims tab, and no other, has been opened. */
export const tabsLoadedWithClaims = (browser: Browser) =>
  countModulesRun(browser, 'en-CA', tabScreens, async ({ openTab, see }) => {
    await openTab('bottomtab:p:claims');
    await see('help_emergency:p:title');
  });
