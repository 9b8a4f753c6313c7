import type { Page } from 'playwright-core';

/** How many of the modules with these exports run while `does` opens and uses the app. */
export const countModulesRun = async (
  page: Page,
  exports: readonly string[],
  does: () => Promise<unknown>,
) => {
  await page.coverage.startJSCoverage();
  await does();
  const scripts = await page.coverage.stopJSCoverage();
  const bundle = scripts.find(({ url }) => url.endsWith('.js'));
  const source = bundle?.source ?? '';

  return exports.filter((name) => {
    const position = source.indexOf(`"${name}",{enumerable`);
    if (position < 0) throw new Error(`The bundle has no export ${name}.`);
    // Metro wraps each module in a function that it passes to `__d`.
    const start = source.lastIndexOf('__d(', position) + '__d('.length;
    return bundle?.functions.some(
      ({ ranges: [whole] }) => whole?.startOffset === start && whole.count > 0,
    );
  }).length;
};
