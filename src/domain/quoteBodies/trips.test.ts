import { americanTravelQuote } from './americanTravel';
import { canadianTravelQuote } from './canadianTravel';
import { tripPricing } from './trips';
import { dayjs } from '@/domain/dates';
import type { FlowType } from '@/domain/flowTypes';
import type { PolicyTraveller } from '@/domain/people';
import type { PlanLine } from '@/domain/pricing';

// Evening in Vancouver, where it is the 1st; the phone may have the 2nd.
jest.useFakeTimers({ now: new Date('2031-05-02T05:00:00Z') });
afterAll(() => jest.useRealTimers());
const phoneToday = dayjs().format('YYYY-MM-DD');

const on = (name: string, about: Partial<PlanLine> = {}): PlanLine => ({
  name,
  price: 10,
  enabled: true,
  ...about,
});
const off = (name: string, about?: Partial<PlanLine>) => ({ ...on(name, about), enabled: false });

const traveller = (id: number, pricing: PlanLine[], birthday = '1985-04-12'): PolicyTraveller => ({
  id,
  birthday,
  firstName: 'Marie',
  lastName: 'Roy',
  province: 'ON',
  pricing,
});

const start = '2031-06-01';
const end = '2031-06-30';
const trip = (flowType: FlowType, travellers = [traveller(0, [])]) => ({
  flowType,
  travellers,
  departureStartDate: `${start} 09:30:00`,
  departureEndDate: end,
  familyPlan: false,
  cfarActive: false,
  attendUSA: false,
  topUp: { existingProvider: 'Blue', topupDays: 10 },
  multiTrip: { activeTrip: '20-days', postDepartureData: [] },
  usFlow: { planCode: 'TCSEG', outsideUSA: false, totalCost: 900 },
});

const canada = { country: 'CA', province: 'BC', deductibles: [0, 300] };
const usa = { country: 'US', province: '', deductibles: [0, 250] };

const topUp = { top_up_provider: 'Blue', top_up_days: 10 };

test.each<[FlowType, object, object]>([
  [
    'pre-departure',
    { trip_type: 'SINGLE', start_date: start },
    { effective_date: start, trip_start_date: start },
  ],
  [
    'post-departure',
    { trip_type: 'SINGLE', start_date: phoneToday },
    { effective_date: phoneToday, trip_start_date: phoneToday, departure_date: start },
  ],
  [
    'multitrip-pre-departure',
    { trip_type: 'MULTI', start_date: start, multi_trip_days_list: [10, 20] },
    { effective_date: start, trip_start_date: start, multi_trip_days: 20, auto_renew: true },
  ],
  [
    'multitrip-post-departure',
    { trip_type: 'MULTI', start_date: '2031-05-01', multi_trip_days_list: [10, 20] },
    {
      effective_date: '2031-05-01',
      trip_start_date: '2031-05-01',
      multi_trip_days: 20,
      post_departure_data: [],
      auto_renew: true,
    },
  ],
  [
    'topup-pre-departure',
    { trip_type: 'SINGLE', start_date: '2031-06-11', ...topUp },
    {
      effective_date: '2031-06-11',
      trip_start_date: '2031-06-11',
      departure_date: start,
      ...topUp,
    },
  ],
  [
    'topup-post-departure',
    { trip_type: 'SINGLE', start_date: '2031-06-11', ...topUp },
    { effective_date: '2031-06-11', trip_start_date: '2031-06-11', ...topUp },
  ],
  [
    'tripcanint',
    { trip_type: 'SINGLE', start_date: start, product_types: ['NON_MEDICAL'] },
    { effective_date: start, trip_start_date: start },
  ],
])('%s in Canada', (flowType, pricing, quote) => {
  const traveller_id = null;
  const in_home_province = !flowType.includes('post-departure');
  const asked = {
    travellers: [traveller(0, [])],
    startDate: start,
    endDate: end,
    flowType,
    others: { existingProvider: 'Blue', topupDays: 10, longestTrip: [10, 20] },
  };

  expect(tripPricing(asked, canada)).toEqual({
    end_date: end,
    destination_type: 'DESTWWUSA',
    departure_province: 'BC',
    deductables: [0, 300],
    price_group: 'INDIVIDUAL',
    insured_persons: [{ traveller_id, in_home_province }],
    ...pricing,
  });
  expect(canadianTravelQuote(trip(flowType))).toEqual({
    expiry_date: end,
    trip_end_date: end,
    trip_cost: '2500.00',
    price_group: 'INDIVIDUAL',
    insured_persons: [{ traveller_id, in_home_province, plans: expect.any(Array) }],
    ...quote,
  });
});

test.each<[FlowType, boolean, object, object]>([
  [
    'velko-usa-plus',
    false,
    { start_date: start, deductables: [0, 250], trip_cost: 900 },
    { effective_date: start, trip_start_date: start },
  ],
  [
    'trip-protection',
    false,
    { start_date: start, deductables: [0], trip_cost: 900 },
    { effective_date: start, trip_start_date: start },
  ],
  [
    'velko-international-post-departure',
    true,
    { start_date: '2031-05-02', deductables: [0, 250] },
    { trip_start_date: '2031-05-02', departure_date: start, trip_cost: 0 },
  ],
])('%s in the USA', (flowType, outsideUSA, pricing, quote) => {
  const travellers = [traveller(7, [off('Travel Medical Insurance (Deductible $0)')])];
  const asked = { travellers, startDate: start, endDate: end, flowType, outsideUSA };
  const destination_type = outsideUSA ? 'DESTWW' : 'DESTUSONLY';

  expect(tripPricing({ ...asked, totalCost: 900 }, usa)).toEqual({
    trip_type: 'SINGLE',
    end_date: end,
    destination_type,
    departure_province: 'ON',
    price_group: 'INDIVIDUAL',
    insured_persons: [{ traveller_id: 7, in_home_province: !outsideUSA }],
    ...pricing,
  });
  const about = trip(flowType, travellers);
  expect(americanTravelQuote({ ...about, usFlow: { ...about.usFlow, outsideUSA } })).toEqual({
    effective_date: phoneToday,
    expiry_date: end,
    trip_end_date: end,
    destination_type,
    trip_cost: 900,
    price_group: 'INDIVIDUAL',
    insured_persons: [
      {
        traveller_id: 7,
        in_home_province: !outsideUSA,
        plans: [{ plan_code: 'TCSEG', deductable_buyout: 300, pre_existing_condition: false }],
      },
    ],
    ...quote,
  });
});

const cover = (plan_code: string, deductable_buyout = 300, pre_existing_condition = false) => ({
  plan_code,
  deductable_buyout,
  pre_existing_condition,
});

test.each<[string, FlowType, PlanLine[], object[]]>([
  ['no deductible chosen', 'pre-departure', [], [cover('PL-SMED-4')]],
  [
    'a deductible of 0 and a condition',
    'pre-departure',
    [
      off('Deductible No Condition ($300)', { deductible: 300 }),
      on('Deductible With Condition ($0)', { deductible: 0 }),
      on('Pre-existing Condition - 0'),
    ],
    [cover('PL-SMED-4', 0, true)],
  ],
  [
    'everything for one trip',
    'pre-departure',
    [on('Trip Cancellation ($3000)'), on('Baggage'), on('Trip Interruption ($25000)')],
    [
      cover('PL-SMED-4'),
      { plan_code: 'PL-STCAN-1', sum_insured: 3000, cancel_for_any_reason: true },
      { plan_code: 'PL-SBAG-1' },
      { plan_code: 'PL-STI-1', sum_insured: 25000 },
    ],
  ],
  [
    'a year of trips',
    'multitrip-pre-departure',
    [on('Trip Cancellation ($1000)'), on('Trip Interruption ($10000)')],
    [
      cover('PL-MMED-3'),
      { plan_code: 'PL-MTCAN-1', sum_insured: 1000, cancel_for_any_reason: true },
      { plan_code: 'PL-MTI-1', sum_insured: 10000 },
    ],
  ],
  [
    'interruption alone',
    'tripint',
    [on('Trip Interruption ($10000)')],
    [{ plan_code: 'PL-STI-1', sum_insured: 10000 }],
  ],
])('Canadian plans: %s', (_, flowType, lines, plans) => {
  const quote = canadianTravelQuote({
    ...trip(flowType, [traveller(0, lines)]),
    cfarActive: true,
  });
  expect(quote.insured_persons[0]?.plans).toEqual(plans);
});

test('A year of trips isn’t renewed by itself once somebody is 60', () => {
  const renews = (...birthdays: string[]) =>
    canadianTravelQuote(
      trip(
        'multitrip-pre-departure',
        birthdays.map((birthday, id) => traveller(id, [], birthday)),
      ),
    ).auto_renew;
  expect(renews('1985-04-12', '1971-05-10')).toBe(true);
  expect(renews('1985-04-12', '1971-04-30')).toBe(false);
});

test('Nobody is quoted without prices', () => {
  const unpriced = { ...traveller(0, []), pricing: undefined };
  expect(() => canadianTravelQuote(trip('pre-departure', [unpriced]))).toThrow();
  expect(() => americanTravelQuote(trip('velko-usa-plus', [traveller(0, [])]))).toThrow();
});
