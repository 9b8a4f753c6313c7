import { createHash } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page, Route } from 'playwright-core';
import type { Actions, Detour } from './actions';

/** Lets each reply come 0.2 to 10 s late, so that replies change places. The same JOURNEY_SEED gives the same delays. */
const delayReplies = async (page: Page) => {
  page.setDefaultTimeout(60_000);
  const counts: Record<string, number> = {};
  await page.route('**/api/**', async (route) => {
    const call = `${route.request().method()} ${new URL(route.request().url()).pathname}`;
    counts[call] = (counts[call] ?? 0) + 1;
    const lot = createHash('md5').update(`${process.env.JOURNEY_SEED} ${call} ${counts[call]}`);
    const reply = await route.fetch().catch(() => undefined);
    // Squared, so that most come soon and are overtaken by few.
    await wait(200 + (lot.digest()[0]! / 255) ** 2 * 9800, undefined, { ref: false });
    // The app may have stopped waiting, and the journey may have ended.
    await (reply ? route.fulfill({ response: reply }) : route.abort()).catch(() => {});
  });
};

/**
 * For exploring by hand with JOURNEY_DETOUR. "arrow" and "back" go back from every new page and forward again; "offline"
 * cuts the connection at each request in turn. What the app did is given to `note`, for a person to judge. Pages and
 * controls that match JOURNEY_DETOUR_SKIP are left alone. "slow" delays the replies, and "forms" has them come in other
 * forms (`server/forms.ts`).
 */
export const detourOn = (
  page: Page,
  { find, button, isReady }: Actions,
  note: (line: string) => Promise<void>,
): Detour | undefined => {
  const kind = process.env.JOURNEY_DETOUR;
  const skipped = new RegExp(process.env.JOURNEY_DETOUR_SKIP ?? '(?!)');
  const arrow = button('button:go_back');
  const where = async () => (await find('heading').allInnerTexts())[0]?.trim() ?? '';
  const settle = async () => {
    for (let round = 0; round < 2; round++) {
      await page.waitForTimeout(350);
      await isReady();
    }
    return where();
  };
  const goBack = async (tap: Parameters<Detour>[1]) => {
    const hasArrow = kind !== 'back' && (await arrow.count()) > 0;
    await (hasArrow ? tap(arrow) : page.keyboard.press('Escape'));
    return settle();
  };
  const canTap = (control: Locator) =>
    control.click({ trial: true, timeout: 6000 }).then(
      () => true,
      () => false,
    );

  const lists = find('combobox').filter({ visible: true });
  const fields = find('textbox').filter({ visible: true });
  const valuesOf = (controls: Locator) =>
    controls.evaluateAll((all) => all.map((each) => (each as HTMLInputElement).value));
  const readEntries = async () => ({
    chosen: await valuesOf(lists),
    typed: await valuesOf(fields),
  });
  type Entries = Awaited<ReturnType<typeof readEntries>>;
  /** Chooses and types again what the page has lost. */
  const enterAgain = async ({ chosen, typed }: Entries) => {
    if ((await lists.count()) === chosen.length)
      for (const [index, value] of chosen.entries()) await lists.nth(index).selectOption(value);
    if ((await fields.count()) === typed.length)
      for (const [index, value] of typed.entries()) {
        if (!(await fields.nth(index).inputValue())) await fields.nth(index).fill(value);
      }
  };

  /** Every tap so far, with what the fields held: going forward again repeats those since the page that back led to. */
  const trail: { on: string; control: Locator; entries: Entries }[] = [];
  const backAndForth: Detour = async (control, tap) => {
    const from = await where();
    trail.push({ on: from, control, entries: await readEntries() });
    await tap(control);
    const to = await settle();
    if (to === from || !(await arrow.count()) || skipped.test(to)) return;
    const back = await goBack(tap);
    await note(`back from "${to}" to "${back}"${back === from ? '' : `, NOT to "${from}"`}`);
    let first = trail.findLastIndex(({ on }) => on === back);
    if (back === to || first < 0) return;
    if (!(await canTap(trail[first]!.control))) {
      await note(`"${back}" FORGOT its answers`);
      while (trail[first - 1]?.on === back) first--;
    }
    let again = back;
    for (const earlier of trail.slice(first)) {
      if (again === to) break;
      await enterAgain(earlier.entries);
      await tap(earlier.control);
      again = await settle();
    }
    if (again !== to) await note(`forward again to "${again}", NOT to "${to}"`);
  };

  /** The tap before this one, and the page it was made on. */
  let earlier: { on: string; control: Locator } | undefined;
  const cutEachRequest: Detour = async (control, tap) => {
    const from = await where();
    const opener = earlier;
    earlier = { on: from, control };
    const tick = await control.getAttribute('aria-checked');
    const passed = new Set<string>();
    for (let retry = control; ;) {
      let cut: string | undefined;
      const cutNext = (route: Route) => {
        const call = `${route.request().method()} ${new URL(route.request().url()).pathname}`;
        const kindOfCall = call.replace(/\d+/g, '');
        if (!cut && passed.has(kindOfCall)) return route.fallback();
        if (!cut) passed.add(kindOfCall);
        cut ??= call;
        return route.abort('internetdisconnected');
      };
      await page.route('**/api/**', cutNext);
      await tap(retry);
      const to = await settle();
      await page.unroute('**/api/**', cutNext);
      if (!cut) return;
      const said = (await page.getByRole('alert').allInnerTexts()).join(' ').trim();
      await note(`cut ${cut} on "${from}": now on "${to}", ${said ? `says "${said}"` : 'SILENT'}`);
      // A tick that stays must not be taken back.
      if (tick !== null && (await control.getAttribute('aria-checked')) !== tick) return;
      const tryAgain = button('p:try_again');
      retry = (await tryAgain.count()) ? tryAgain : control;
      if (retry !== control || (to === from && (await canTap(control)))) continue;
      // A popup may close before its answer is sent.
      if (said && to === opener?.on && (await canTap(opener.control))) {
        await tap(opener.control);
        if ((await settle()) === from) continue;
      }
      if (!said || !(await arrow.count()) || (await goBack(tap)) !== from) return;
    }
  };

  if (kind === 'slow') void delayReplies(page);
  if (!kind || kind === 'slow' || kind === 'forms') return undefined;
  let isBuying = false;
  return async (control, tap) => {
    await control.click({ trial: true });
    const name = (await control.getAttribute('aria-label')) ?? (await control.innerText());
    const is = async (other: Locator) => (await control.and(other).count()) > 0;
    // The checkout's own journeys cover what can happen from Buy Now on.
    isBuying ||= await is(button('button:buy_now'));
    if (isBuying || (await is(arrow)) || skipped.test(`${await where()} ${name}`))
      return tap(control);
    return (kind === 'offline' ? cutEachRequest : backAndForth)(control, tap);
  };
};
