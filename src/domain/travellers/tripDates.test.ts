import { aged } from './fixtures';
import { isWorthComparing, yearOfTrips, yearPrice } from './multiTripUpsell';
import { limits, tooManyDays, withoutPassedDays } from './tripDates';

/** Late afternoon in Vancouver, the next day in UTC. */
const now = new Date('2027-03-16T00:30:00Z').getTime();
beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

const countries = {
  CA: { key: 'CA', tripLength: { singleTripUnderSixy: 365 } },
  US: { key: 'US', tripLength: { usaPlus: 87, international: 362, tripProtection: 87 } },
};

test.each([
  ['CA', 'tripcanint', '', '2027-03-22', '2028-03-13'],
  ['CA', 'pre-departure', '', '2027-03-15', '2028-03-13'],
  ['CA', 'post-departure', '', '2027-03-09', '2027-03-15'],
  ['CA', 'multitrip-post-departure', '', '2027-03-09', '2027-03-15'],
  ['US', 'covid-insurance', '', '2027-03-15', '2028-03-13'],
  ['US', 'velko-usa-plus', '', '2027-03-16', '2028-03-13'],
  ['US', 'velko-international-post-departure', '', '2027-02-15', '2027-03-14'],

  ['CA', 'pre-departure', '2027-04-01', '2027-04-01', '2028-03-31'],
  ['CA', 'post-departure', '2027-03-10', '2027-03-15', '2028-03-08'],
  ['CA', 'topup-post-departure', '2027-03-10', '2027-03-16', '2028-03-08'],
  ['CA', 'topup-pre-departure', '2027-04-01', '2027-04-01', '2028-03-30'],
  ['CA', 'tripint', '2027-04-01', '2027-04-01', '2027-06-30'],
  ['CA', 'covid-insurance', '2027-04-01', '', ''],
  ['US', 'velko-usa-plus', '2027-04-01', '2027-04-02', '2027-06-28'],
  ['US', 'trip-protection', '2027-04-01', '2027-04-02', '2027-06-28'],
  ['US', 'velko-international', '2027-04-01', '2027-04-02', '2028-03-29'],
  ['US', 'velko-international-post-departure', '2027-03-01', '2027-03-17', '2028-03-13'],
] as const)('%s %s, begun on "%s"', (country, flowType, start, first, last) => {
  expect(limits(countries[country], flowType, start, now)).toEqual({ first, last });
});

test.each([
  ['pre-departure', '2027-03-15', '2027-03-20', '2027-03-15', '2027-03-20'],
  ['pre-departure', '2027-03-14', '2027-03-20', '', ''],
  ['tripcanint', '2027-03-21', '2027-03-30', '', ''],
  ['post-departure', '2027-03-10', '2027-03-14', '2027-03-10', ''],
  ['covid-insurance', '2027-03-15', '', '2027-03-15', ''],
])('%s from "%s" to "%s" can still be "%s" to "%s"', (flowType, start, end, first, last) => {
  expect(withoutPassedDays(countries.CA, flowType, { start, end }, now)).toEqual({
    start: first,
    end: last,
  });
});

test('older travellers have shorter trips', () => {
  expect([tooManyDays([aged(59)]), tooManyDays([aged(30), aged(60)])]).toEqual([365, 212]);
});

const trip = (end: string, ages = [40], familyPlan = false) => ({
  period: { start: '2027-04-01', end },
  flowType: 'pre-departure' as const,
  travellers: ages.map((age) => aged(age)),
  familyPlan,
  lengths: { family: [10, 20, 35, 60], others: [10, 20, 35, 60] },
});

test.each([
  ['60 days', trip('2027-05-31'), true, { recommendedTrip: '60-days', isOlderQualified: false }],
  ['61 days for a family', trip('2027-06-01', [40], true), false, undefined],
  ['183 days', trip('2027-10-01'), false, undefined],
  ['60 days over 59', trip('2027-05-31', [60]), true, { isOlderQualified: true }],
  ['61 days over 59', trip('2027-06-01', [60]), true, { isOlderQualified: false }],
])('a year of trips beside %s', (_, single, isOffered, expected) => {
  expect(isWorthComparing(single)).toBe(isOffered);
  if (expected) expect(yearOfTrips(single, now)).toMatchObject(expected);
});

test('a year costs what it costs everybody, or isn’t offered', () => {
  const priced = (personId: string, price: number) => ({
    personId,
    prex: true,
    pricing: [{ planCode: 'PL-MMED-3', price }],
  });
  const travellers = [aged(40), aged(8)];
  expect(yearPrice(travellers, [priced('40', 100.1), priced('8', 50.2)])).toBe(150.3);
  expect(yearPrice(travellers, [priced('40', 100)])).toBeUndefined();
});
