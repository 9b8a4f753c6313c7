import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';
import { inDays } from '../journeys/support/texts';
import { quotesOf } from '../server/quotes';
import { openApp } from './support/app';

/** How often a button has been given the focus of screen readers, and on Android that of keyboards. */
const focusedButtons = () => [
  jest
    .mocked(AccessibilityInfo.sendAccessibilityEvent)
    .mock.calls.filter(
      ([view]) => (view as unknown as { props: ViewProps }).props.role === 'button',
    ).length,
  jest.mocked((View as unknown as { prototype: View }).prototype.setNativeProps).mock.calls.length,
];
const spoken = () =>
  jest
    .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
    .mock.calls.map(([text]) => text);

test('A Canadian who has already left buys a trip with a higher deductible', async () => {
  const { answerQuestions, begin, press, tick, see, say, goOn, pickDay, pay, account } =
    await openApp();
  await begin('singleTrip');
  await answerQuestions('singleTrip', { LeftCanada: { press: 'yes' } });
  await pickDay(inDays(-2));
  const earlier = focusedButtons();
  await pickDay(inDays(12));
  const further = focusedButtons().map((count, i) => count - earlier[i]!);
  expect(further).toEqual([1, Platform.OS === 'android' ? 1 : 0]);
  await press(/^Confirm/i);

  await see('ca:emergency_medical:p:title');
  await press(/Choose your Deductible/);
  await tick('$ 1000');
  const loading = say('loading:p:loading');
  expect(spoken()).toContain(loading);
  expect(spoken().filter((text) => text !== loading)).toEqual([
    'When are you returning?',
    expect.stringMatching(/^\$\d+\.\d\d$/),
  ]);
  await goOn();
  for (const offer of [
    'add_cross_sell:p:title',
    'ca:hospitalcash_insurance:introduction:p:title',
  ]) {
    await see(offer);
    await press('button:no_thanks');
  }
  await pay();

  const plans = [
    { plan_code: 'PL-SMED-4', deductable_buyout: 1000, pre_existing_condition: false },
  ];
  expect(quotesOf(account)).toMatchObject([
    {
      request: {
        effective_date: inDays(0).format('YYYY-MM-DD'),
        departure_date: inDays(-2).format('YYYY-MM-DD'),
        insured_persons: [{ in_home_province: false, plans }],
      },
    },
  ]);
});
