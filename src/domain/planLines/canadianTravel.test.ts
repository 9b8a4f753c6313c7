import { canadianTravelLines, topUpLines } from './canadianTravel';
import { withIncluded } from './lines';
import type { PolicyTraveller } from '@/domain/people';
import type { PersonPricing, PriceItem } from '@/domain/pricing';

const traveller = (id: number): PolicyTraveller => ({
  id,
  firstName: '',
  lastName: '',
  birthday: '',
  province: 'BC',
});
const text = (key: string) => key;

/** By deductible: the premium and what the deductible changes about it. */
const premiums: [deductible: number, total: number, change: number][] = [
  [0, 45.1, 5],
  [300, 40.1, 0],
  [1000, 35.1, -5],
  [5000, 30.05, -10.05],
];
const medical = (extra: number): PriceItem[] =>
  premiums.map(([deductable, total, deductible]) => ({
    planCode: 'PL-SMED-4',
    deductable,
    price: total + extra,
    totalPreTax: total + extra,
    modifiers: { deductible, preExistingCondition: extra },
  }));

const cancellation = (amount: number, price: number, forAnyReason = 0): PriceItem => ({
  planCode: 'PL-STCAN-1',
  price,
  totalPreTax: price,
  modifiers: { cancelForAnyReason: forAnyReason },
  coverageLimits: [
    { category: 'TRIPCAN', limit: amount, priceItemCode: 'TU-COVERAGE-2000503' },
    ...(forAnyReason
      ? [{ category: 'TRIPCAN', limit: amount / 2, priceItemCode: 'PM-CFAR-3' }]
      : []),
  ],
});
const interruption = (limit: number, price: number): PriceItem => ({
  planCode: 'PL-STI-1',
  price,
  totalPreTax: price,
  coverageLimits: [{ category: 'TRIPINT', limit }],
});
const baggage: PriceItem = { planCode: 'PL-SBAG-1', price: 22 };
const interruptions = [interruption(10000, 38), interruption(25000, 64)];
const cancellations = [cancellation(1000, 49), cancellation(3000, 118), cancellation(5000, 179)];

const replyFor = (id: number, extras: PriceItem[] = [baggage], premium = 0): PersonPricing[] => [
  { personId: String(id), prex: false, pricing: medical(premium) },
  { personId: String(id), prex: true, pricing: medical(premium + 12.25) },
  { personId: String(id), prex: 'NA', pricing: extras },
];

const linesOf = (reply: PersonPricing[], flowType = 'pre-departure') =>
  canadianTravelLines([traveller(0)], reply, flowType, text)[0]!.pricing!;

test('a medical plan with every choice about it', () => {
  const lines = linesOf(replyFor(0));
  expect(lines.map(({ name, price, totalPreTax }) => [name, price, totalPreTax])).toEqual([
    ['Emergency Medical Insurance', 40.1, 40.1],
    ['Pre-existing Condition', 12.25, 52.35],
    ['Pre-existing Condition - 0', 12.25, 57.35],
    ['Pre-existing Condition - 300', 12.25, 52.35],
    ['Pre-existing Condition - 1000', 12.25, 47.35],
    ['Pre-existing Condition - 5000', 12.25, 42.3],
    ['Deductible With Condition ($0)', 5, 57.35],
    ['Deductible With Condition ($300)', 0, 52.35],
    ['Deductible With Condition ($1000)', -5, 47.35],
    ['Deductible With Condition ($5000)', -10.05, 42.3],
    ['Deductible No Condition ($0)', 5, 45.1],
    ['Deductible No Condition ($300)', 0, 40.1],
    ['Deductible No Condition ($1000)', -5, 35.1],
    ['Deductible No Condition ($5000)', -10.05, 30.05],
    ['Baggage', 22, undefined],
  ]);
  expect(lines.filter(({ enabled }) => enabled).map(({ name }) => name)).toEqual([
    'Emergency Medical Insurance',
    'Deductible No Condition ($300)',
  ]);
});

test.each(['tripcanint', 'tripint'])('only what covers the trip itself in %s', (flowType) => {
  const extras = [...cancellations, ...interruptions, cancellation(3000, 177, 59)];
  const lines = linesOf([{ personId: '0', prex: 'NA', pricing: extras }], flowType);
  const prices = lines.map(({ name, price, priceWithCFAR, cancelForAnyReason }) => [
    name,
    price,
    priceWithCFAR,
    cancelForAnyReason,
  ]);
  expect(prices).toEqual([
    ['Trip Interruption ($10000)', 38, undefined, undefined],
    ['Trip Interruption ($25000)', 64, undefined, undefined],
    ['Trip Cancellation ($1000)', 49, 0, 0],
    ['Trip Cancellation ($3000)', 118, 177, 59],
    ['Trip Cancellation ($5000)', 179, 0, 0],
  ]);
  expect(lines.some(({ enabled }) => enabled)).toBe(false);
});

test('each traveller has their own prices', () => {
  const reply = [...replyFor(7, [baggage], 100), ...replyFor(0)];
  const priced = canadianTravelLines([traveller(0), traveller(7)], reply, 'pre-departure', text);
  expect(priced.map(({ pricing }) => pricing?.[0]?.price)).toEqual([40.1, 140.1]);
});

const withoutPrices = ({ pricing, ...entry }: PersonPricing): PersonPricing => ({
  ...entry,
  pricing: pricing.map(({ price: _, totalPreTax: __, ...item }) => item),
});

test.each<[string, PersonPricing[]]>([
  ['have no plans', replyFor(7).map((entry) => ({ ...entry, pricing: [] }))],
  ['have no prices', replyFor(7, [baggage, ...cancellations]).map(withoutPrices)],
])('a family’s price includes those who %s', (_, included) => {
  const family = [traveller(7), traveller(0)];
  const reply = withIncluded(family, [...included, ...replyFor(0, [baggage, ...cancellations])]);
  const [child, parent] = canadianTravelLines(family, reply, 'pre-departure', text);
  expect(parent?.pricing).toEqual(linesOf(replyFor(0, [baggage, ...cancellations])));
  expect(child?.pricing).toHaveLength(parent!.pricing!.length);
  expect(child?.pricing?.filter(({ price, totalPreTax }) => price || totalPreTax)).toEqual([]);
});

test.each([
  ['only somebody else pays', replyFor(3)],
  ['the reply lacks one of them', replyFor(0)],
  [
    'one of them has no entry with conditions covered',
    [...replyFor(0), ...replyFor(7).slice(0, 1)],
  ],
])('a family can’t buy if %s', (_, reply) => {
  const family = [traveller(7), traveller(0)];
  const priced = withIncluded(family, reply);
  expect(() => canadianTravelLines(family, priced, '', text)).toThrow('The prices lack');
});

test.each([
  ['for a condition', 'medical cover', 0, { price: 52.35, totalPreTax: 52.35 }],
  ['for medical cover', 'a condition', 1, { price: 0, totalPreTax: 40.1 }],
])('somebody in a family who pays %s still does if %s is included', (_, __, included, prices) => {
  const family = [traveller(0), traveller(7)];
  const own = replyFor(7).map((entry, place) =>
    place === included ? withoutPrices(entry) : entry,
  );
  const reply = withIncluded(family, [...replyFor(0), ...own]);
  const [, child] = canadianTravelLines(family, reply, '', text);
  const line = child?.pricing?.find(({ name }) => name === 'Pre-existing Condition - 300');
  expect(line).toMatchObject(prices);
});

const unpriced = (item: PriceItem): PriceItem => ({ ...item, price: undefined });

describe('prices that are missing', () => {
  const without = (deductible: number) =>
    replyFor(0).map((entry) => ({
      ...entry,
      pricing: entry.pricing.filter(({ deductable }) => deductable !== deductible),
    }));

  test.each([
    ['the traveller', replyFor(3)],
    ['the usual deductible', without(300)],
  ])('nothing is sold without a price for %s', (_, reply) => {
    expect(() => linesOf(reply)).toThrow('The prices lack');
  });

  test.each([
    ['another deductible', without(5000), /5000/],
    ['baggage', replyFor(0, [unpriced(baggage)]), /Baggage/],
    ['anything beside medical cover', replyFor(0).slice(0, 2), /Baggage/],
  ])('a trip is sold without a price for %s', (_, reply, leftOut) => {
    const others = linesOf(replyFor(0)).filter(({ name }) => !leftOut.test(name));
    expect(linesOf(reply)).toEqual(others);
  });

  test('trip cancellation alone is offered for the sums insured that everybody has a price for', () => {
    const [first, ...others] = cancellations as [PriceItem, ...PriceItem[]];
    const pricesOf = (id: number, pricing: PriceItem[]) =>
      ({ personId: String(id), prex: 'NA', pricing }) as const;
    const sumsOf = (...pricing: PriceItem[]) =>
      canadianTravelLines(
        [traveller(0), traveller(7)],
        [pricesOf(0, cancellations), pricesOf(7, pricing)],
        'tripcanint',
        text,
      ).map((one) => one.pricing?.map(({ name }) => name));
    expect(sumsOf(unpriced(first), ...others)).toEqual(
      Array(2).fill(['Trip Cancellation ($3000)', 'Trip Cancellation ($5000)']),
    );
    expect(() => sumsOf(...cancellations.map(unpriced))).toThrow('The prices lack');
  });

  test('what a deductible saves follows from the premiums where the insurer doesn’t say it', () => {
    const reply = replyFor(0).map((entry) => ({
      ...entry,
      pricing: entry.pricing.map((item) => ({ ...item, modifiers: undefined })),
    }));
    const line = linesOf(reply).find(({ name }) => name === 'Deductible No Condition ($5000)');
    expect(line?.price).toBe(-10.05);
  });
});

test('a top-up', () => {
  const extras = [...interruptions, ...cancellations];
  const [{ pricing } = {}] = topUpLines([traveller(0)], replyFor(0, extras), text);
  expect(pricing?.slice(0, 2)).toEqual(linesOf(replyFor(0)).slice(0, 2));
  expect(pricing?.slice(10).map(({ name, price }) => [name, price])).toEqual([
    ['Trip Interruption', 38],
    ['Trip Cancellation ($1000)', 49],
    ['Trip Cancellation ($3000)', 118],
    ['Trip Cancellation ($5000)', 179],
  ]);
  expect(topUpLines([traveller(0)], replyFor(0).slice(0, 2), text)[0]?.pricing).toHaveLength(10);
});
