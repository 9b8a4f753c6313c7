/** How heavy and how quick the app is, on this machine: for people who want to compare, not for a pass or fail. */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium, type Browser, type BrowserContextOptions } from 'playwright-core';
import { findBrowser } from '../journeys/support/browser';
import { buildApp, webApp } from '../journeys/support/buildApp';
import { createAgency } from '../server/agency';

const runs = 5;
const slowed = 4;
const phone: BrowserContextOptions = { viewport: { width: 390, height: 844 }, locale: 'en-CA' };

const report = (name: string, values: number[], unit: string, goal: string) => {
  const sorted = values.toSorted((a, b) => a - b);
  const median = sorted[Math.floor(sorted.length / 2)]!;
  const spread = sorted.length > 1 ? ` (${sorted[0]} to ${sorted.at(-1)})` : '';
  console.log(`${name.padEnd(48)}${`${median} ${unit}${spread}`.padEnd(28)}${goal}`);
};

const androidBytecode = () => {
  const folder = mkdtempSync(path.join(tmpdir(), 'velko-'));
  execFileSync('npx', ['expo', 'export', '--platform', 'android', '--output-dir', folder], {
    stdio: 'ignore',
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1' },
  });
  const bundle = readdirSync(folder, { recursive: true, encoding: 'utf8' }).find((file) =>
    file.endsWith('.hbc'),
  )!;
  const { size } = statSync(path.join(folder, bundle));
  rmSync(folder, { recursive: true });
  return size;
};

/** Opens the app as a slow phone would; tells when the first button can be pressed and what had been loaded by then. */
const open = async (browser: Browser, address: string, saved?: object) => {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const loaded: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.url().includes('/api/')) return;
    loaded.push(response.body().then((body) => gzipSync(body).length));
  });
  await page.addInitScript(
    (entry) => {
      if (entry) localStorage.setItem('primary', entry);
      new MutationObserver((_, watching) => {
        if (!document.querySelector('[role=button],button')) return;
        watching.disconnect();
        requestAnimationFrame(() => performance.mark('usable'));
      }).observe(document, { subtree: true, childList: true });
    },
    saved && JSON.stringify(saved),
  );
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowed });
  await page.goto(address);
  const usable = await page.waitForFunction(
    () => performance.getEntriesByName('usable')[0]?.startTime,
  );
  const time = Math.round((await usable.jsonValue())!);
  const weight = (await Promise.all(loaded)).reduce((sum, size) => sum + size, 0);
  await context.close();
  return { time, weight };
};

const bench = async () => {
  buildApp();
  const agency = await createAgency({ web: webApp });
  await agency.listen({ port: 0, host: '127.0.0.1' });
  const address = `http://127.0.0.1:${(agency.server.address() as AddressInfo).port}`;
  const browser = await chromium.launch(await findBrowser());

  const signedOut = [];
  for (let run = 0; run < runs; run++) signedOut.push(await open(browser, address));

  report(
    'Android bytecode',
    [Math.round(androidBytecode() / 1e4) / 100],
    'MB',
    'under 6; empty app 2.5',
  );
  report(
    'First load of the browser, gzip',
    [Math.round(signedOut[0]!.weight / 1000)],
    'kB',
    'empty app 314',
  );
  report(
    `First screen usable, signed out, ${slowed}x slower`,
    signedOut.map(({ time }) => time),
    'ms',
    'under 1000',
  );

  await browser.close();
  await agency.close();
};

bench();
