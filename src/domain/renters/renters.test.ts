import { extraPriceOf, GetOptionalCoverages, monthlyTotalOf, withOption } from './coverage';
import { homeStandingOf } from './home';
import { judgeLandlord, partyOf } from './landlord';
import { isFinished } from '@/domain/addressEntry';
import type { PricedPlan } from '@/domain/pricing';

const plan = (price: number, options: object = {}): PricedPlan => ({
  planCode: 'RENTER',
  price,
  tax: price / 20,
  options: { contents_coverage: 10_000, water: false, bugs: false, pets: false, ...options },
});
const listingOnlyItsOwn = ({ options = {}, ...item }: PricedPlan): PricedPlan => ({
  ...item,
  options: Object.fromEntries(Object.entries(options).filter(([, value]) => value)),
});
const base = plan(10);
const pricing = [
  base,
  plan(11, { water: true }),
  plan(12, { water: true }),
  plan(10.1, { bugs: true }),
  plan(30, { water: true, bugs: true }),
  plan(31, { water: true, pets: true }),
  plan(40, { contents_coverage: 20_000, pets: true }),
  plan(0, { pets: true }),
];

test.each([
  ['lists', [plan(9, { floods: true }), ...pricing], withOption(base, 'bugs', true)],
  ['doesn’t list', pricing.map(listingOnlyItsOwn), listingOnlyItsOwn(base)],
])(
  'an optional coverage that the chosen plan %s is priced by the last of the same amount that has it alone',
  (_, plans, coverage) => {
    const rows = GetOptionalCoverages.execute({ pricing: plans, coverage });
    expect(rows.map((row) => [row.coverageOptinalName, extraPriceOf(row)])).toEqual([
      ['water', 2],
      ['bugs', 0.1],
    ]);
  },
);

test('the total is the base plan with tax plus each chosen difference before tax', () => {
  const water = withOption(base, 'water', true);
  const choices = [base, water, withOption(water, 'bugs', true), withOption(water, 'water', false)];
  expect(choices.map((coverage) => monthlyTotalOf({ pricing, coverage }))).toEqual([
    10.5, 12.5, 12.6, 10.5,
  ]);
});

test.each([
  [undefined, 'unavailable'],
  [{ is_eligible: true, is_already_covered: true }, 'insured'],
  [{ is_eligible: false, is_already_covered: true }, 'insured'],
])('a home with the eligibility %j is %s', (home, standing) => {
  expect(homeStandingOf(home)).toBe(standing);
});

const form = { name: 'Ann', address: '1 Oak', city: 'Rye', state: 'NY', postal: '10580' };

test.each([
  [{}, true],
  [{ email: 'ann@rye.example ' }, true],
  [{ email: 'ann@rye' }, false],
  [{ name: 'Al ' }, false],
  [{ address: '      ' }, false],
  [{ state: 'N1' }, false],
  [{ state: 'New York' }, true],
  [{ postal: '1058' }, false],
])('a landlord with %j can be saved: %s', (change, isComplete) => {
  expect(isFinished(judgeLandlord({ ...form, ...change }))).toBe(isComplete);
});

test('a landlord’s state is saved as its code', () => {
  expect(partyOf({ ...form, state: 'Arizona' }).state).toBe('AZ');
});

test('an emptied field keeps the saved landlord’s value', () => {
  const saved = { ...partyOf({ ...form, email: 'ann@rye.example' }), id: 7 };
  expect(partyOf({ ...form, name: 'Anna', email: '' }, saved)).toEqual({ ...saved, name: 'Anna' });
});
