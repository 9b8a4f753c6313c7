import {
  act,
  configure,
  fireEvent,
  screen,
  userEvent,
  waitFor,
} from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import { questionActions } from '../../journeys/support/answerQuestions';
import { amountIn, textsIn, type Locale, type Name } from '../../journeys/support/texts';
import type { Account } from '../../server/accounts';
import { paymentsOf } from '../../server/payments';
import type { Dayjs } from '@/domain/dates';
import { bodyMeasures, type BodyMeasure } from '@/domain/fitness';
import { cents } from '@/domain/money';

configure({ asyncUtilTimeout: 20_000 });

type Element = typeof screen.root;

const user = userEvent.setup();

const ignoresTaps = (element: Element | null): boolean =>
  element !== null &&
  ((element.props.pointerEvents ?? StyleSheet.flatten(element.props.style)?.pointerEvents) ===
    'none' ||
    ignoresTaps(element.parent));

/** The toast comes a second after some pages, and its Close button isn't the page's. */
const isInToast = (element: Element | null): boolean =>
  element !== null && (element.props.role === 'alert' || isInToast(element.parent));

const textOf = (element: Element | string): string =>
  typeof element === 'string' ? element : element.children.map(textOf).join('');

/** What a customer does on the phone. The names are those of the browser journeys' actions. */
export const actionsIn = (locale: Locale, account: Account) => {
  const { say, pattern, dayName } = textsIn(locale);

  const isReady = () =>
    // Not `toHaveLength`: whenever that fails, it prints the elements with everything that they refer to.
    waitFor(() => expect(screen.queryAllByLabelText(say('loading:p:loading')).length).toBe(0));

  /** Waits until the control takes taps. Home stays in the tree below a modal, so the last match is the one on top. */
  const find = (role: string | RegExp, name: RegExp) =>
    waitFor(() => {
      const controls = screen.getAllByRole(role, { name, disabled: false });
      const control = controls.findLast((each) => !isInToast(each)) ?? controls.at(-1)!;
      if (ignoresTaps(control)) throw new Error(`The ${role} ${name} ignores taps.`);
      return control;
    });

  const tap = async (role: string | RegExp, name: RegExp) => {
    await isReady();
    await user.press(await find(role, name));
  };
  const press = (name: Name, role = 'button') => tap(role, pattern(name));
  const see = async (heading: Name) => {
    await screen.findAllByRole('heading', { name: pattern(heading, 'part') });
    await isReady();
  };
  const tick = (name: Name) => tap(/^(checkbox|radio)$/, pattern(name, 'part'));
  const type = async (label: Name, text: string) => {
    // Pasting into a field that ignores taps does nothing, without an error.
    const field = await waitFor(() => {
      const last = screen.getAllByLabelText(pattern(label, 'start')).at(-1)!;
      if (ignoresTaps(last)) throw new Error(`The field ${label} ignores taps.`);
      return last;
    });
    await user.paste(field, text);
  };
  const goOn = () => press('button:continue');
  /** Picks a height in inches or a weight in pounds, with the event that the phone's own picker sends. */
  const pick = async (measure: BodyMeasure, value: number) => {
    const label = `p:${measure}` as const;
    await tap('button', pattern(label, 'start'));
    const index = bodyMeasures[measure].values.indexOf(value);
    const picker = screen.getByLabelText(say(label));
    if (Platform.OS === 'ios') fireEvent(picker, 'change', { nativeEvent: { newIndex: index } });
    else fireEvent(picker, 'select', { nativeEvent: { position: index } });
    await press('button:confirm');
  };

  return {
    say,
    find,
    press,
    see,
    isReady,
    tick,
    type,
    goOn,
    pick,
    /** iOS gives the tab bar's items the role of a button. */
    openTab: (name: Name) => tap(Platform.OS === 'ios' ? 'button' : 'tab', pattern(name, 'part')),
    pickDay: (day: Dayjs) => press(dayName(day)),
    pause: (time: number) => act(() => new Promise<void>((done) => setTimeout(done, time))),

    ...questionActions({
      see,
      press,
      tick,
      type,
      pick,
      goOn,
      openPlace: async (tab, tile, card) => {
        await tap('tab', pattern(tab, 'part'));
        await press(tile);
        await press('home:button:get_quote');
        if (card) await tap('button', pattern(card, 'start'));
      },
    }),

    /** From the summary to the paid policy. Expects one charge for each policy, together the amount that the summary showed. */
    pay: async () => {
      const earlier = paymentsOf(account).length;
      await see('quote_summary:p:title');
      const amount = amountIn(
        textOf(await find('button', pattern('quote_summary:due_now', 'part'))),
      );
      await press('button:buy_now');
      await press('button:accept_continue');
      await press(/4242/);
      await press('button:buy_now');
      await see('payment:success');
      const payments = paymentsOf(account).slice(earlier);
      expect(new Set(payments.map(({ policy_id }) => policy_id)).size).toBe(payments.length);
      expect(cents(payments.reduce((sum, payment) => sum + payment.amount, 0))).toBe(amount);
    },
  };
};
