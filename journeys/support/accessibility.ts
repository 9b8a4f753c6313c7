import { readFileSync } from 'node:fs';
import type { AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';
import { colors } from '../../src/presentation/theme/colors';

type Insets = { top: number; bottom: number };

const pink = colors.pink.toLowerCase();

const axe = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8');

/** Colour pairs (text on ground) that the design fixes although they are too faint for the accessibility rules. */
const fixedByDesign = new Set(
  [
    ['#ffffff', pink],
    [pink, '#ffffff'],
    [pink, '#f9f9f9'],
    [pink, '#fafbfc'],
    ['#ffffff', '#6bc9c9'],
    ['#ffffff', '#ffab19'],
    ['#ffffff', '#ff0e2f'],
    ['#ff0e2f', '#f9f9f9'],
    ['#ff0000', '#f9f9f9'],
    ['#ff0000', '#ffffff'],
    [pink, '#f4f4f4'],
    ['#737387', '#f9f9f9'],
    ['#737387', '#f0f0f0'],
    ['#777893', '#f9f9f9'],
    ['#777893', '#fafbfc'],
    ['#777893', '#ffffff'],
    ['#898a95', '#f9f9f9'],
    ['#898a95', '#ffffff'],
    ['#2ca7a7', '#f9f9f9'],
    ['#35a1a1', '#ffffff'],
    ['#a0a2b3', '#f9f9f9'],
    ['#a0a2b3', '#ffffff'],
    ['#808080', '#ffffff'],
    ['#368d4a', '#e1eee4'],
    ['#d11c19', '#ffd9de'],
    ['#cbccd0', '#f9f9f9'],
  ].map(String),
);

/** What on the page breaks an accessibility rule. */
const brokenRules = async (page: Page) => {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe);
  // axe takes every full-screen view for a modal and skips its heading rule there; `missingHeading` replaces it.
  const { violations } = await page.evaluate<AxeResults>(
    "axe.run({ resultTypes: ['violations'], rules: { 'page-has-heading-one': { enabled: false } } })",
  );
  return violations.flatMap(({ id, help, nodes }) =>
    nodes.flatMap(({ html, any }) => {
      if (id !== 'color-contrast') return `${help}: ${html}`;
      const { fgColor, bgColor } = any[0]!.data;
      const isFixed = fixedByDesign.has(String([fgColor, bgColor]));
      return isFixed ? [] : `${help}, ${fgColor} on ${bgColor}: ${html}`;
    }),
  );
};

/** Controls whose middle lies under the status bar or the system's buttons, however far the page is scrolled. */
const coveredControls = (page: Page, insets: Insets) =>
  page.evaluate(({ top, bottom }) => {
    const controls = 'button, input, [role=button], [role=tab], [role=checkbox], [role=radio]';
    return Array.from(document.querySelectorAll(controls)).flatMap((control) => {
      const { x, y, width, height } = control.getBoundingClientRect();
      const middle = y + height / 2;
      const isInFront = control.contains(document.elementFromPoint(x + width / 2, middle));
      // A toast passes the status bar while it slides in.
      if (!isInFront || control.closest('[role=alert]')) return [];
      let [lowest, highest] = [middle, middle];
      for (let parent = control.parentElement; parent; parent = parent.parentElement) {
        if (!/auto|scroll/.test(getComputedStyle(parent).overflowY)) continue;
        lowest += parent.scrollTop;
        highest -= parent.scrollHeight - parent.clientHeight - parent.scrollTop;
      }
      const isCovered = lowest < top || highest > innerHeight - bottom;
      return isCovered ? [`Under a system bar: ${control.ariaLabel ?? control.textContent}`] : [];
    });
  }, insets);

/** Every screen outside a modal has a main heading, by which screen readers tell where the customer is. */
const missingHeading = (page: Page) =>
  page.evaluate(() => {
    const passes =
      '[role=heading][aria-level="1"], [role=dialog], [role=progressbar]:not([aria-valuenow])';
    const isShown = (element: Element) =>
      element.checkVisibility() && !element.closest('[aria-hidden=true]');
    return Array.from(document.querySelectorAll(passes)).some(isShown)
      ? []
      : ['The screen has no level-one heading'];
  });

/** What keeps somebody from using the page. Colours and positions in the middle of an animation don't count. */
export const describeHindrances = async (page: Page, insets: Insets) => {
  const deadline = Date.now() + 1500;
  for (;;) {
    // A slow check can end after the deadline although it saw the page in mid-animation.
    const isLastCheck = Date.now() > deadline;
    const found = [
      ...(await coveredControls(page, insets)),
      ...(await missingHeading(page)),
      ...(await brokenRules(page)),
    ];
    if (!found.length || isLastCheck) return found;
    await page.waitForTimeout(200);
  }
};
