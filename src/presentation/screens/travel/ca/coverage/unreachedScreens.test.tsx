/** No product leads to the add-on screens or to the upgrade of a single trip yet, so no journey covers them. */
import type { ParamListBase } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Baggage } from './Baggage';
import { MultiTripCoverage } from './MultiTripCoverage';
import { TripCanInt, TripInt } from './sumInsured/addOns';
import { medicalItems, replyFor } from '@/domain/travel/coverFixtures';
import { travelTotal } from '@/domain/travel/travelTotal';
import { aged } from '@/domain/travellers/fixtures';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { goBack, openRoute } from '@/presentation/navigation/flowFixtures';
import { server } from '@/services/http/fakeServer';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import * as actions from '@/state/slices/newPolicy';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

// Taps count at once here.
jest.mock('@/presentation/components/flowPages/ReadFirst', () => ({
  ReadFirst: (require('react-native') as typeof import('react-native')).View,
}));

const empty = () => () => null;
const Travel = createFlowStack<ParamListBase>({
  EmergencyMedical: empty,
  TripCanInt: () => TripCanInt,
  TripInt: () => TripInt,
  Baggage: () => Baggage,
  MultiTripCoverage: () => MultiTripCoverage,
});
const Flow = createFlowStack<ParamListBase>({ travel: () => Travel, 'quote-summary': empty });

const pricing = [
  { name: 'Deductible No Condition ($300)', price: 0, totalPreTax: 50, enabled: true },
  { name: 'Trip Cancellation ($1000)', price: 10, priceWithCFAR: 15, enabled: false },
  { name: 'Trip Cancellation ($3000)', price: 30, priceWithCFAR: 45, enabled: false },
  { name: 'Trip Interruption ($10000)', price: 7, enabled: false },
  { name: 'Baggage', price: 2, enabled: false },
];
const travellers = [
  { ...aged(30), firstName: 'Ana', pricing },
  { ...aged(40), firstName: 'Ben', pricing },
];
const dates = { departureStartDate: '2040-04-01', departureEndDate: '2040-04-08' };

beforeEach(() => {
  setActiveTranslation('en-CA', {});
  store.dispatch(updateActiveLanguage('en-CA'));
  store.dispatch(actions.resetNewPolicy());
  store.dispatch(actions.updateFlowType('pre-departure'));
  store.dispatch(actions.updateTravellerList(travellers));
  store.dispatch(actions.updateDepartureStartDate(dates.departureStartDate));
  store.dispatch(actions.updateDepartureEndDate(dates.departureEndDate));
});

const open = (route: string) => openRoute(Flow, route);

const control = (role: string, name: RegExp) => screen.getByRole(role, { name });
const press = (role: string, name: RegExp) => fireEvent.press(control(role, name));
const travel = () => store.getState().newPolicy.travel;
const total = () => travelTotal(travel());

test('whatever changes the price of cancellation clears its ticks', () => {
  open('TripCanInt');
  press('checkbox', /Ana/);
  press('checkbox', /Ben/);
  press('checkbox', /Ben/);
  expect(total()).toBe(110);
  expect(control('button', /No thanks/)).toBeDisabled();

  press('switch', /cancel for any reason/);
  expect(total()).toBe(100);
  press('checkbox', /Ana/);
  expect(total()).toBe(115);

  press('button', /coverage amount/);
  fireEvent(screen.getByLabelText(/coverage amount:$/), 'valueChange', '3000', 1);
  press('button', /Confirm/);
  expect(total()).toBe(100);
  press('checkbox', /Ben/);
  expect(total()).toBe(145);
});

test('a family goes through the add-ons, and each step back undoes one of them', async () => {
  store.dispatch(actions.updateFamilyPlan(true));
  const shown = open('TripCanInt');
  press('button', /No thanks/);
  press('checkbox', /Ana/);
  press('button', /Continue/);
  press('checkbox', /Family/);
  expect([shown(), total()]).toEqual(['Baggage', 111]);

  await goBack();
  expect([shown(), total()]).toEqual(['TripInt', 107]);
  await goBack();
  expect([shown(), total()]).toEqual(['EmergencyMedical', 100]);
});

test('going back from the upgrade to a year of trips quotes the single trip again', async () => {
  store.dispatch(actions.updateSingleTrip({ ...travel().singleTrip, ...dates, quoteId: 5 }));
  store.dispatch(actions.updateUpsellActive(true));
  store.dispatch(actions.updateFlowType('multitrip-pre-departure'));
  store.dispatch(actions.updateDepartureEndDate('2041-03-31'));
  const year = (prex: boolean) =>
    [10, 20, 35, 60].flatMap((days) =>
      medicalItems(200, prex, { planCode: 'PL-MMED-3', multi_trip_days: days }),
    );
  server.mockImplementation(({ url = '' }) => ({
    body: url.includes('pricing')
      ? travellers.flatMap((traveller) => replyFor(traveller, year, []))
      : { id: 5, reference_number: 'R5', items: [], messaging_token: 'token' },
  }));

  const shown = open('MultiTripCoverage');
  await waitFor(() => expect(total()).toBe(400));
  await goBack();
  await waitFor(() => expect(shown()).toBe('quote-summary'), { timeout: 5000 });

  expect(travel().travellers.map((traveller) => traveller.pricing)).toEqual([pricing, pricing]);
  const update = server.mock.calls.find(([{ method }]) => method === 'PUT')?.[0];
  expect(update).toMatchObject({
    url: expect.stringContaining('5'),
    body: { expiry_date: dates.departureEndDate },
  });
});
