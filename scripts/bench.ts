/** How heavy and how quick the app is, on this machine: for people who want to compare, not for a pass or fail. */
import { execFile } from 'node:child_process';
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { chromium, type Browser } from 'playwright-core';
import { timeAccidentCover } from './bench/groupLife';
import { growth } from './bench/memory';
import { modulesAtStart, products, tabsLoadedWithClaims } from './bench/modules';
import { returning, switchLanguages, timeStorage, weigh } from './bench/start';
import { timeStart } from './bench/timeStart';
import { timeTrip, timeUsPlans } from './bench/travelFlow';
import { timePolicyList } from './bench/tabs';
import { timeHealthQuestions } from './bench/usLifeFlow';
import { customerOf, type Customer } from './bench/visit';
import { timeSteps } from './bench/visitorsFlow';
import { findBrowser } from '../journeys/support/browser';
import { buildApp } from '../journeys/support/buildApp';
import { savedStateOf } from '../journeys/support/customer';
import { host } from '../journeys/support/visitors';
import { canadianTravel } from '../server/pricing/canadianTravel';
import { builtInTranslations } from '../src/config/texts';
import { canadianTravelLines } from '../src/domain/planLines/canadianTravel';

const runs = 5;
const slower = 4;
const inBrowser = `${slower}x slower`;

const report = (name: string, values: number[], unit: string, goal: string) => {
  const sorted = values
    .map((value) => Number(value.toPrecision(3)))
    .toSorted((one, other) => one - other);
  const median = sorted[Math.floor(sorted.length / 2)];
  const spread = sorted.length > 1 ? ` (${sorted[0]} to ${sorted.at(-1)})` : '';
  console.log(`${name.padEnd(64)}${`${median} ${unit}${spread}`.padEnd(28)}${goal}`);
};

const repeat = async <Result>(does: () => Promise<Result>, times = runs) => {
  const results: Result[] = [];
  for (let run = 0; run < times; run++) results.push(await does());
  return results;
};

/** Goes through a flow three times, and reports each of its timed steps under its name and goal. */
const reportSteps = async <Step extends string>(
  timeFlow: () => Promise<Record<Step, number>>,
  rows: Record<Step, [name: string, goal: string]>,
) => {
  const rounds = await repeat(timeFlow, 3);
  for (const step of Object.keys(rows) as Step[]) {
    const [name, goal] = rows[step];
    report(
      `${name}, ${inBrowser}`,
      rounds.map((round) => round[step]),
      'ms',
      goal,
    );
  }
};

const androidBytecode = async () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'velko-'));
  await promisify(execFile)(
    'npx',
    // Line numbers go into the source map, as in a build for the stores, and not into the bytecode.
    ['expo', 'export', '--platform', 'android', '--source-maps', '--output-dir', folder],
    { env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' } },
  );
  const bundle = readdirSync(folder, { recursive: true, encoding: 'utf8' }).find((file) =>
    file.endsWith('.hbc'),
  )!;
  const { size } = statSync(path.join(folder, bundle));
  rmSync(folder, { recursive: true });
  return size / 1e6;
};

/** The prices of eight travellers, as the agency sends them, made into the lines that the customer chooses from. */
const timePricing = () => {
  const travellers = Array.from({ length: 8 }, (_, id) => ({
    id,
    firstName: '',
    lastName: '',
    birthday: '',
    province: 'ON',
  }));
  const people = travellers.map(({ id, province }) => ({
    id,
    province,
    age: 40,
    smokes: false,
    share: 1,
    surcharge: 0,
  }));
  const reply = canadianTravel(
    people,
    { insured_persons: [], start_date: '2030-01-01', end_date: '2030-01-20' },
    'CA',
  );
  const texts = builtInTranslations['en-CA']?.translations ?? {};
  const began = performance.now();
  canadianTravelLines(travellers, reply, 'pre-departure', (key) => texts[key] ?? '');
  return performance.now() - began;
};

/** `npm run bench -- start weight` takes only those measures. */
const measures: Record<string, (browser: Browser, customer: Customer) => Promise<void>> = {
  weight: async (browser) => {
    report(
      'First load of the browser, gzip',
      [(await weigh(browser)) / 1000],
      'kB',
      'under 900; empty app 314',
    );
    report('Android bytecode', [await androidBytecode()], 'MB', 'under 5; empty app 2.5');
  },

  start: async (browser, customer) => {
    report(
      `First screen usable, signed out, ${inBrowser}`,
      await repeat(() => timeStart(browser, {}, slower)),
      'ms',
      'under 1000',
    );
    report(
      `Home usable, signed in, ${inBrowser}`,
      await repeat(() => timeStart(browser, customer, slower)),
      'ms',
      'under 1500',
    );

    for (const product of products) {
      const count = await modulesAtStart(browser, product);
      report(`${product.name} code run before its flow opens`, [count], 'modules', '0');
    }
    report(
      'Tabs whose code has run after opening one of three',
      [await tabsLoadedWithClaims(browser)],
      'of 3',
      '1',
    );
  },

  storage: async (browser, customer) => {
    const policies = Array.from({ length: 1500 }, (_, id) => ({ id, notes: 'x'.repeat(1000) }));
    const saved = { ...savedStateOf('en-CA', host), policies: { expiredPolicies: policies } };
    const collector = await returning(browser, {
      ...customer,
      remembers: { primary: JSON.stringify(saved) },
    });
    const storage = await repeat(() => timeStorage(browser, collector));
    report(
      'Reading 2 MB back at the start',
      storage.map(({ reading }) => reading),
      'ms',
      'under 100',
    );
    report(
      'Saving one changed field beside 2 MB',
      storage.map(({ saving }) => saving),
      'ms',
      'under 5',
    );
    const { times, savesPerSecond } = await switchLanguages(browser, customer, slower);
    report(`Switching the language, ${inBrowser}`, times, 'ms', '');
    report('Saves while fields keep changing', [savesPerSecond], 'a second', 'at most 2');
  },

  steps: async (browser, customer) => {
    report(
      'Pricing 8 travellers into plan lines',
      await repeat(async () => timePricing()),
      'ms',
      'under 5',
    );

    await reportSteps(() => timeSteps(browser, customer, slower), {
      travellers: ['From the reply to who travels', 'under 100'],
      prices: ['From the reply to the prices', 'under 100'],
      summary: ['From the reply to the summary', 'under 100'],
    });
    await reportSteps(() => timeTrip(browser, slower), {
      plan: ['From the reply to a trip’s medical plan', 'under 100'],
      deductible: ['Choosing a deductible for 8 travellers', 'under 100'],
      offer: ['From the reply to a trip’s first offer', 'under 100'],
    });
    await reportSteps(() => timeUsPlans(browser, slower), {
      medical: ['From the reply to the US travel medical plan', 'under 100'],
      protection: ['From the reply to the trip protection plan', 'under 100'],
      pandemic: ['From the reply to the pandemic plan', 'under 100'],
    });
    await reportSteps(() => timeHealthQuestions(browser, slower), {
      first: ['Opening the first US health question', ''],
      last: ['Opening the 31st US health question', 'within a fifth of the first'],
    });
    await reportSteps(() => timeAccidentCover(browser, slower), {
      screen: ['From the reply to accident cover', 'under 100'],
      amount: ['Ticking an amount of accident cover', 'under 100'],
    });
    report(
      `From the reply to a list of 200 policies, ${inBrowser}`,
      await repeat(() => timePolicyList(browser, customer, slower, 200), 3),
      'ms',
      'under 300',
    );
  },

  memory: async (browser) => {
    report(
      'Memory kept after 50 rounds through a travel and a life flow',
      [await growth(browser, 50)],
      'MB',
      'under 2',
    );
  },
};

const bench = async (chosen: string[]) => {
  buildApp();
  const browser = await chromium.launch(await findBrowser());
  const customer = await returning(browser, customerOf('en-CA', host));
  for (const [name, measure] of Object.entries(measures)) {
    if (!chosen.length || chosen.includes(name)) await measure(browser, customer);
  }
  await browser.close();
};

void bench(process.argv.slice(2));
