import { GetCoverages, GetPricing } from './pricedPlans';

const plan = (contents_coverage: number, earthquake: boolean, price = 9) => ({
  planCode: 'MSI_RENTER_1',
  price,
  options: { contents_coverage, earthquake },
});
const [large, small, smallWithExtra] = [plan(50, false), plan(10, false), plan(10, true)];
const listsNothing = { ...plan(20, false), options: { contents_coverage: 20 } };

/** With this amount more is sold. */
const largest = { ...plan(90, false), options: { ...plan(90, false).options, pets: false } };

test('the plain plans of whoever pays, the smallest amount first', () => {
  const reply = [
    { personId: null, pricing: [] },
    { personId: 1, pricing: [plan(10, false, 0)] },
    { personId: 2, pricing: [largest, large, smallWithExtra, listsNothing, small] },
  ];
  expect(GetCoverages.execute(GetPricing.execute(reply))).toEqual([
    small,
    listsNothing,
    large,
    largest,
  ]);
  expect(GetPricing.execute([])).toEqual([]);
});
