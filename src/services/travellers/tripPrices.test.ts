import { forgetYearOfTrips, priceTrip, priceYearOfTrips } from './tripPrices';
import { server } from '@/services/http/fakeServer';
import { sleep } from '@/domain/sleep';
import {
  addTravellerToPolicy,
  resetNewPolicy,
  resetPolicyDates,
  updateDepartureEndDate,
  updateDepartureStartDate,
  updateFlowType,
} from '@/state/slices/newPolicy';
import { updateCountryResidence } from '@/state/slices/settings';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

const travel = () => store.getState().newPolicy.travel;
const period = { start: '2027-04-01', end: '2027-04-08' };
const yearFor = (price: number) => ({
  body: [{ personId: '0', prex: true, pricing: [{ planCode: 'PL-MMED-3', price }] }],
});

beforeEach(() => {
  server.mockClear();
  const holder = { id: 0, birthday: '1985-04-12', firstName: 'Ana', lastName: 'Roy' };
  store.dispatch(resetNewPolicy());
  store.dispatch(updateCountryResidence('CA'));
  store.dispatch(updateFlowType('pre-departure'));
  store.dispatch(addTravellerToPolicy({ ...holder, province: 'ON' }));
  store.dispatch(updateDepartureStartDate(period.start));
  store.dispatch(updateDepartureEndDate(period.end));
});

test.each([
  ['the agency says no', { status: 400 }],
  ['a price is missing', yearFor(20)],
])('nobody gets plans when %s', async (_, reply) => {
  server.mockReturnValue(reply);
  expect(await priceTrip(period)).toBe(false);
  expect(travel().travellers[0]?.pricing).toBeUndefined();
});

test.each([
  ['stay', true],
  ['are taken back meanwhile', false],
])('a trip is priced if its dates %s', async (_, stay) => {
  store.dispatch(updateFlowType('tripint'));
  const pricing = [10_000, 25_000].map((limit) => ({
    planCode: 'PL-STI-1',
    totalPreTax: 38,
    coverageLimits: [{ category: 'TRIPINT', limit }],
  }));
  server.mockReturnValue({ body: [{ personId: '0', prex: 'NA', pricing }] });
  const priced = priceTrip(period);
  if (!stay) store.dispatch(resetPolicyDates());
  expect(await priced).toBe(stay);
  expect(Boolean(travel().travellers[0]?.pricing)).toBe(stay);
});

test('the price of a year follows the dates chosen last', async () => {
  const late = sleep(30).then(() => yearFor(50));
  server.mockReturnValueOnce(late).mockReturnValueOnce(yearFor(90));
  const first = priceYearOfTrips(period);
  await priceYearOfTrips({ ...period, end: '2027-04-20' });
  await first;
  expect(travel()).toMatchObject({
    upsellPreQuotePrice: 90,
    multiTrip: { recommendedTrip: '20-days' },
  });

  server.mockReturnValue(yearFor(70));
  const taken = priceYearOfTrips(period);
  forgetYearOfTrips();
  await taken;
  expect(travel().upsellPreQuotePrice).toBe(90);
});

test.each([{ status: 400 }, { body: { prices: 'none' } }])(
  'nobody is told that a year has no price, as after %j',
  async (reply) => {
    store.dispatch(closeToastStatus());
    server.mockReturnValue(reply);
    await priceYearOfTrips(period);
    expect(server).toHaveBeenCalled();
    expect(store.getState().ui.toastActive).toBe(false);
  },
);
