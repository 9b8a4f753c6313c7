/** Ages, totals and settings that no way through the app leads to, so no journey covers them. */
import type { ParamListBase } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TravelMedical } from './TravelMedical';
import { aged, today } from '@/domain/travellers/fixtures';
import { CovidCoverage } from '@/presentation/screens/travel/pandemic/CovidCoverage';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { openRoute } from '@/presentation/navigation/flowFixtures';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import * as actions from '@/state/slices/newPolicy';
import { updateCountryResidence } from '@/state/slices/settings';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

// Taps count at once here.
jest.mock('@/presentation/components/flowPages/ReadFirst', () => ({
  ReadFirst: (require('react-native') as typeof import('react-native')).View,
}));

/**
 * Holds just the pages these tests open, nested in `Flow` under the route `travel`.
 */
const Travel = createFlowStack<ParamListBase>({
  TravelMedical: () => TravelMedical,
  CovidCoverage: () => CovidCoverage,
});
const Flow = createFlowStack<ParamListBase>({ travel: () => Travel });
/**
 * The same for everybody in a test; `openPlanAbroad` adds each traveller's own price.
 */
const line = { name: 'Travel Medical Insurance', deductible: 0, enabled: true };

// Sets the clock to the `today` of the fixtures, so that ages do not shift with the day of the
// run.
beforeAll(() => jest.useFakeTimers({ now: today }));

/**
 * Prices belong to the ages by position: with the defaults the first traveller costs 20, the
 * second 30, and a third would have null. The store is shared by all tests here, so everything the
 * pages read is set again, and before the route opens.
 */
const openPlanAbroad = (ages: number[], prices = [20, 30], route = 'TravelMedical') => {
  setActiveTranslation('en-US', {});
  store.dispatch(updateActiveLanguage('en-US'));
  store.dispatch(updateCountryResidence('US'));
  store.dispatch(actions.updateFlowType('velko-international'));
  store.dispatch(actions.updateOutsideUSA(true));
  const travellers = ages.map((age, place) => ({
    ...aged(age),
    pricing: [{ ...line, price: prices[place] ?? null }],
  }));
  store.dispatch(actions.updateTravellerList(travellers));
  openRoute(Flow, route);
};

// The pair of 80 and 79 shows that one traveller under 80 is enough to leave the group that 80 and
// 81 fall into.
test.each([
  [[80, 81], '$250,000³'],
  [[80, 79], '$5,000,000³'],
  [[65, 69], '$3,000,000³'],
])('travellers aged %j are covered for prescriptions up to %s', (ages, limit) => {
  openPlanAbroad(ages);
  fireEvent.press(screen.getByRole('button', { name: /See full list/ }));
  expect(screen.getByText(limit)).toBeOnTheScreen();
});

// 1.50 and 2.40 make 3.90, so both rows show $2.00, half of a minimum of 4. 1.50 and 2.50 reach
// exactly 4.00, so each keeps their own price, and the pattern matches both rows.
test.each([
  [[1.5, 2.4], /^\$2\.00$/],
  [[1.5, 2.5], /^\$(1|2)\.50$/],
])('two travellers who cost %j share the minimum price only below it', (prices, shown) => {
  openPlanAbroad([30, 31], prices);
  expect(screen.getAllByText(shown)).toHaveLength(2);
});

test.each(['TravelMedical', 'CovidCoverage'])(
  'the benefits of %s say if no setting names the policy wording',
  async (route) => {
    // Without this, the toast left by the first route would satisfy the check for the second.
    store.dispatch(closeToastStatus());
    openPlanAbroad([30], [20], route);
    fireEvent.press(screen.getByRole('button', { name: /See full list/ }));
    fireEvent.press(screen.getByRole('link', { name: /Policy Wording/i }));
    await waitFor(() => expect(store.getState().ui.toastMessage).toBe('Unavailable'));
  },
);
