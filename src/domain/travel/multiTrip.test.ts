import { medicalItems, replyFor } from './coverFixtures';
import { tripLengthPrices, withMultiTripPricing, withTripLength } from './multiTrip';
import type { PriceItem } from '@/domain/pricing';
import { aged } from '@/domain/travellers/fixtures';

const travellers = [aged(30), aged(40)];
const medical = (prex: boolean) =>
  [10, 20].flatMap((days) =>
    medicalItems(days * 5, prex, { planCode: 'PL-MMED-3', multi_trip_days: days }),
  );
const cancellation = (limit: number, price: number, cancelForAnyReason = 0): PriceItem => ({
  planCode: 'PL-MTCAN-1',
  price,
  totalPreTax: price,
  modifiers: { cancelForAnyReason },
  coverageLimits: [{ limit, priceItemCode: 'TU-COVERAGE-1004711' }],
});
const price = (lengths: number[], extras: PriceItem[] = []) =>
  withMultiTripPricing(
    travellers,
    travellers.flatMap((traveller) => replyFor(traveller, medical, extras)),
    lengths,
    String,
  );

test('each length has its own price for everybody together', () => {
  expect(tripLengthPrices(price([10, 20]), [10, 20])).toEqual([
    { tripLength: '10-days', price: 100 },
    { tripLength: '20-days', price: 200 },
  ]);
});

test('cancellation has a price for any reason only where the reply has one', () => {
  const extras = [1000, 3000, 5000].map((limit) => cancellation(limit, limit / 10));
  const [first] = withTripLength(price([20], [...extras, cancellation(1000, 150, 50)]), '20-days');
  expect(first?.pricing?.slice(14)).toMatchObject([
    { name: 'Trip Cancellation ($1000)', price: 100, priceWithCFAR: 150 },
    { name: 'Trip Cancellation ($3000)', price: 300, priceWithCFAR: 0 },
    { name: 'Trip Cancellation ($5000)', price: 500, priceWithCFAR: 0 },
  ]);
});

test('only the lengths that everybody has a price for are offered', () => {
  expect(tripLengthPrices(price([10, 35]), [10, 35])).toEqual([
    { tripLength: '10-days', price: 100 },
  ]);
  expect(() => price([35])).toThrow('The prices lack');
});
