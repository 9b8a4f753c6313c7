import type { Locator, Page } from 'playwright-core';
import type { Dayjs } from '../../src/domain/dates';
import type { BodyMeasure } from '../../src/domain/fitness';
import { questionActions } from './answerQuestions';
import { amountIn, textsIn, type Locale, type Name } from './texts';

type Role = Parameters<Page['getByRole']>[0];
type State = Omit<NonNullable<Parameters<Page['getByRole']>[1]>, 'name' | 'exact'>;

/** Performs a journey's tap with a detour. `tap` is the plain tap. */
export type Detour = (control: Locator, tap: (control: Locator) => Promise<void>) => Promise<void>;

const reachable = 'xpath=self::*[not(ancestor-or-self::*[@inert])]';
const notJustPressed = 'xpath=self::*[not(@data-just-pressed)]';

/** Runs in the page. Buttons drop a second press within two seconds, so this marks them for that long. */
export const markPressedButtons = () =>
  addEventListener(
    'click',
    ({ target }) => {
      const button = (target as Element).closest('button, [role=button]');
      const time = String(performance.now());
      button?.setAttribute('data-just-pressed', time);
      setTimeout(() => {
        // Trial clicks get here too: an earlier click's timer must not end the mark of a later one.
        if (button?.getAttribute('data-just-pressed') !== time) return;
        button.removeAttribute('data-just-pressed');
      }, 2100);
    },
    { capture: true },
  );

/**
 * Runs in the page: waits until a tap would reach the control, for a second at most. A new page or popup ignores taps at
 * first. Then it waits one more frame, because a press doesn't survive the event of a scroll just before it.
 */
const becomeReachable = (control: Element) =>
  new Promise<void>((resolve) => {
    const end = performance.now() + 1000;
    const look = () => {
      const { x, y, width, height } = control.getBoundingClientRect();
      const isOnTop = control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      requestAnimationFrame(isOnTop || performance.now() > end ? () => resolve() : look);
    };
    look();
  });

/**
 * What a customer does and sees. A name is a text key, the words themselves or a pattern. Only what the customer can
 * reach counts: nothing below a modal, a popup or the loading overlay. Every action waits until its control takes taps,
 * so a journey needs no pauses.
 */
export const actionsOn = (
  page: Page,
  locale: Locale,
  { beforeTap, detour }: { beforeTap?: () => Promise<void>; detour?: Detour } = {},
) => {
  const { say, local, pattern, dayName } = textsIn(locale);

  const find = (role: Role, name?: Name, state?: State) =>
    page.getByRole(role, { name: name && pattern(name, 'part'), ...state }).locator(reachable);
  const button = (name: Name) => find('button', pattern(name));
  const choice = (name: Name, state?: State) =>
    find('checkbox', name, state).or(find('radio', name, state));
  const field = (label: Name) => find('textbox', pattern(label, 'start'));
  const text = (words: Name) =>
    page.getByText(pattern(words, 'part')).locator(reachable).filter({ visible: true });

  const tapOnce = async (control: Locator) => {
    const ready = control.locator(notJustPressed);
    await ready.scrollIntoViewIfNeeded();
    await ready.evaluate(becomeReachable);
    if (beforeTap) {
      await ready.click({ trial: true });
      await beforeTap();
    }
    await ready.click();
  };
  const tap = (control: Locator) => (detour ? detour(control, tapOnce) : tapOnce(control));
  const press = (name: Name, role: Role = 'button') => tap(find(role, pattern(name)));
  const tick = async (...names: Name[]) => {
    for (const name of names) await tap(choice(name));
  };
  const type = (label: Name, value: string) => field(label).fill(value);
  const goOn = () => press('button:continue');
  const openTab = (name: Name) => tap(find('tab', name));
  /** Waits for a heading. */
  const see = (heading: Name) => find('heading', heading).first().waitFor();
  /** Picks a height in inches or a weight in pounds. */
  const pick = async (measure: BodyMeasure, value: number) => {
    await tap(find('button', `p:${measure}`));
    await find('combobox', `p:${measure}`).selectOption(String(value));
    await press('button:confirm');
  };
  const isReady = () =>
    page
      .getByRole('progressbar', { name: say('loading:p:loading') })
      .first()
      .waitFor({ state: 'detached' });
  const readPrice = async () =>
    amountIn(
      await page.getByTestId('price-bar').locator(reachable).filter({ visible: true }).innerText(),
    );

  return {
    say,
    local,
    pattern,

    /** Any control, by its role and a part of its name. */
    find,
    /** By its whole name. */
    button,
    /** A checkbox or radio button, by a part of its name. */
    choice,
    /** By the start of its label. */
    field,
    text,
    day: (day: Dayjs) => button(dayName(day)),

    tap,
    /** Presses a button, or a control of another role, by its whole name. */
    press,
    goOn,
    goBack: () => press('button:go_back'),
    /** Android's back button. */
    systemBack: async () => {
      await isReady();
      // One that follows another press of back too soon does nothing.
      await page.waitForTimeout(600);
      await page.keyboard.press('Escape');
    },
    /** Brings the app back to the front. */
    comeBack: () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),
    tick,
    type,
    pick,
    pickDay: (day: Dayjs) => press(dayName(day)),
    openTab,
    openLink: (path: string) => page.goto(new URL(path, page.url()).href),
    ...questionActions({
      see,
      press,
      // The page before may have a ticked box of the same name, and a page several boxes that say "none of these".
      tick: (name) => tap(choice(name, { checked: false }).first()),
      type,
      pick,
      goOn,
      openPlace: async (tab, tile, card) => {
        await openTab(tab);
        await press(tile);
        await press('home:button:get_quote');
        if (card) await tap(find('button', pattern(card, 'start')));
      },
    }),

    see,
    /** Waits for any text. */
    read: (words: Name) => text(words).first().waitFor(),
    /** Waits for a toast or a field's error. */
    seeAlert: (words: Name) =>
      page
        .getByRole('alert')
        .filter({ hasText: pattern(words, 'part') })
        .first()
        .waitFor(),
    isTicked: (name: Name) => choice(name, { checked: true }).waitFor(),
    /** Waits until nothing is loading. */
    isReady,
    /** Waits until no modal is open. */
    isClosed: () => page.getByRole('dialog').first().waitFor({ state: 'detached' }),

    /** The amount in the price bar. */
    readPrice,
    /** Presses Continue beside the price, and returns that price for `pay`. */
    acceptPrice: async () => {
      await button('button:continue').click({ trial: true });
      const price = await readPrice();
      await press('button:continue');
      return price;
    },
  };
};

export type Actions = ReturnType<typeof actionsOn>;
