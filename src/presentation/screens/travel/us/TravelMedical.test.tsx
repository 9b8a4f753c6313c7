/** Ages and totals that no way through the app leads to, so no journey covers them. */
import type { ParamListBase } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { TravelMedical } from './TravelMedical';
import { aged, today } from '@/domain/travellers/fixtures';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { openRoute } from '@/presentation/navigation/flowFixtures';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import * as actions from '@/state/slices/newPolicy';
import { updateCountryResidence } from '@/state/slices/settings';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

// Taps count at once here.
jest.mock('@/presentation/components/flowPages/ReadFirst', () => ({
  ReadFirst: (require('react-native') as typeof import('react-native')).View,
}));

const Travel = createFlowStack<ParamListBase>({ TravelMedical: () => TravelMedical });
const Flow = createFlowStack<ParamListBase>({ travel: () => Travel });
const pricing = [{ name: 'Travel Medical Insurance', deductible: 0, price: 1.5, enabled: true }];

beforeAll(() => jest.useFakeTimers({ now: today }));

const openPlanAbroad = (ages: number[], total: number) => {
  setActiveTranslation('en-US', {});
  store.dispatch(updateActiveLanguage('en-US'));
  store.dispatch(updateCountryResidence('US'));
  store.dispatch(actions.updateFlowType('velko-international'));
  store.dispatch(actions.updateOutsideUSA(true));
  store.dispatch(actions.updateTravellerList(ages.map((age) => ({ ...aged(age), pricing }))));
  store.dispatch(actions.updatePolicyTotalCost(total));
  openRoute(Flow, 'TravelMedical');
};

test.each([
  [[80, 81], '$250,000³'],
  [[80, 79], '$5,000,000³'],
])('travellers aged %j are covered for prescriptions up to %s', (ages, limit) => {
  openPlanAbroad(ages, 4);
  fireEvent.press(screen.getByRole('button', { name: /See full list/ }));
  expect(screen.getByText(limit)).toBeOnTheScreen();
});

test.each([
  [3, '$2.00'],
  [4, '$1.50'],
])('with a total of %d, each of two travellers is shown %s', (total, price) => {
  openPlanAbroad([30, 31], total);
  expect(screen.getAllByText(price)).toHaveLength(2);
});
