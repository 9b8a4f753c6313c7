/*
 * Runs the line builders for life, US term life, kids and pandemic products on small made-up
 * replies, then the functions that switch lines on and off. The helpers fill in only what the
 * builders read, and `text` returns its key so that no translations are needed. Most expectations
 * are reduced to code, amount or price, and whether the line is on, in the order of the lines.
 */
import { disableAllPlans, enablePlan } from './choice';
import { americanTermLifeLines, kidsLines, lifeLines, pandemicLines } from './products';
import type { PolicyInsurer } from '@/domain/people';
import type { PersonPricing, PricedPlan, ProductPlanLine } from '@/domain/pricing';

/**
 * Only the id matters to the lines. Id 0 is the account holder, who also gets the entries that
 * name nobody.
 */
const person = (id: number): PolicyInsurer => ({
  id,
  firstName: '',
  lastName: '',
  birthday: '',
  province: 'ON',
  isIgnoreCampaignPeriod: false,
  isHealthCheckPassed: false,
});
const text = (key: string) => key;
const item = (planCode: string, limit: number, price = 10, term?: number): PricedPlan => ({
  planCode,
  price,
  coverageLimits: [{ limit }],
  options: { term },
});
/**
 * With a null `personId` these prices go to `person(0)`.
 */
const reply = (...pricing: PricedPlan[]): PersonPricing<PricedPlan>[] => [
  { personId: null, pricing },
];

/** Code and amount, with a star where the line is on. */
const summary = (lines: ProductPlanLine[] = []) =>
  lines.map(({ code, coverage, enabled }) => `${code} ${coverage}${enabled ? ' *' : ''}`);

// Lines are sorted by amount, highest first, but "first" for IA_LIFE is counted before sorting and
// after unknown codes are dropped. So 50000 is on although IA_NEW precedes it and 100000 is listed
// above it. The US accident flow switches on both accident products, because its name contains
// `accident-insurance`. The hospital cash item without a limit disappears, and TERM_LIFE_CA_30 is
// accepted by its prefix alone.
test.each<[flowType: string, PricedPlan[], string[]]>([
  [
    'group-life-insurance',
    [item('IA_NEW', 9000), item('IA_LIFE', 50000), item('IA_LIFE', 100000), item('IA_CI', 25000)],
    ['IA_LIFE 100000', 'IA_LIFE 50000 *', 'IA_CI 25000'],
  ],
  [
    'critical-illness-insurance',
    [item('IA_LIFE', 50000), item('IA_CI', 25000), item('IA_CI', 50000)],
    ['IA_LIFE 50000', 'IA_CI 50000', 'IA_CI 25000 *'],
  ],
  [
    'accident-insurance',
    [item('IA_ADD', 50000), item('AIG_US_ADD', 200000)],
    ['AIG_US_ADD 200000', 'IA_ADD 50000 *'],
  ],
  [
    'accident-insurance-usa',
    [item('IA_ADD', 50000), item('AIG_US_ADD', 200000)],
    ['AIG_US_ADD 200000 *', 'IA_ADD 50000 *'],
  ],
  [
    'hospital-cash-insurance',
    [
      { planCode: 'HOSPITAL_CASH_1', price: 5 },
      item('HOSPITAL_CASH_1', 50),
      item('HOSPITAL_CASH_1', 75),
      item('INCOME_PROTECTION_1', 375),
    ],
    ['INCOME_PROTECTION_1 375', 'HOSPITAL_CASH_1 75 *', 'HOSPITAL_CASH_1 50'],
  ],
  [
    'term-life-insurance',
    [item('TERM_LIFE_CA_30', 250000), item('WHOLE_LIFE_CA', 50000)],
    ['TEACHERS_LIFE 250000 *'],
  ],
])('what is on at first in %s', (flowType, items, expected) => {
  const [priced] = lifeLines([person(0)], reply(...items), flowType, text);
  expect(summary(priced?.pricing)).toEqual(expected);
});

test('each person has only their own lines, with the years that the price holds', () => {
  // The entries are in the opposite order to the persons, so matching by position would fail.
  const entries: PersonPricing<PricedPlan>[] = [
    { personId: 5, pricing: [item('TERM_LIFE_CA_20', 100000, 21, 20)] },
    { personId: null, pricing: [item('TERM_LIFE_CA_10', 100000, 12, 10)] },
  ];
  const priced = lifeLines([person(0), person(5)], entries, 'term-life-insurance', text);
  expect(priced.map(({ pricing }) => pricing?.map(({ price, term }) => [price, term]))).toEqual([
    [[12, 10]],
    [[21, 20]],
  ]);
});

// The bundle costs 45.10 and term life alone 30.05, which leaves 15.05 for critical illness. When
// it is included it costs 0 and begins enabled.
test.each([
  ['for what both cost more', false, 15.05],
  ['included', true, 0],
])('critical illness beside US term life, %s', (_, included, price) => {
  // The product insures 100000 for life, but the critical-illness line must show the rider's own
  // limit of 50000.
  const rider = {
    product: item('TERM_LIFE_US_10', 100000, 45.1),
    category: 'CI',
    limit: 50000,
  } as const;
  const chosen = reply(item('TERM_LIFE_US_10', 100000, 30.05, 10));
  const [priced] = americanTermLifeLines([person(0)], chosen, text, rider, included);
  expect(priced?.pricing).toMatchObject([
    { code: 'OCCIDENTAL_LIFE', coverage: 100000, price: 30.05, term: 10, enabled: true },
    { code: 'CI', coverage: 50000, price, enabled: included },
  ]);
});

// Both products share `familyLines`, so they run through the same cases. They differ only when the
// reply leaves somebody out.
describe.each([
  ['MSHCA_KID_1', kidsLines],
  ['MSHUS_PAN_1', pandemicLines],
])('%s', (code, linesOf) => {
  const family = [person(0), person(5), person(6)];
  // Without plans this gives an entry with an empty list, which isn't the same as having no entry.
  const pricesFor = (personId: number | null, ...pricing: PricedPlan[]) => ({ personId, pricing });
  /** These plans may come without the amounts they insure. */
  const priced: PricedPlan = { planCode: code, price: 138 };
  // Its code belongs to neither product, so its price of 99 must never show up.
  const unknown = item('MSHCA_NEW_1', 25000, 99);
  const prices = (reply: PersonPricing<PricedPlan>[], isFamily: boolean) =>
    linesOf(family, reply, isFamily, text).map(({ pricing }) =>
      pricing?.map((line) => [line.code, line.price, line.enabled]),
    );

  // Each row has the person whom the price names and the one who ends up paying. Nobody has id 9,
  // so that price moves to the first person.
  test.each([
    [null, 0],
    [5, 5],
    [6, 6],
    // A parent who isn't insured.
    [9, 0],
  ])('a family’s price covers everybody, also if it comes with %s', (personId, payer) => {
    // Neither entry holds a price: one is empty, and the other has the plan only in `allPlans`,
    // which isn't read for lines.
    const others = [pricesFor(5), { ...pricesFor(6), allPlans: [priced] }];
    // The plan comes twice but must give one line. The payer's empty entry is left out, so that
    // each person has at most one.
    const reply = [
      pricesFor(personId, unknown, priced, priced),
      ...others.filter((other) => other.personId !== personId),
    ];
    const lines = prices(reply, true);
    expect(lines).toEqual(family.map(({ id }) => [[code, id === payer ? 138 : 0, true]]));
  });

  // Person 6 has no entry. Kids' prices don't depend on age, so the 69 of person 5 is repeated;
  // pandemic cover throws instead.
  test('without a family’s price, a child whom the reply leaves out pays what the one before pays', () => {
    const reply = [pricesFor(null, priced), pricesFor(5, { ...priced, price: 69 })];
    // Wrapped in a function, so that `toThrow` can catch the error.
    const shown = () => prices(reply, false);
    if (linesOf === pandemicLines) expect(shown).toThrow('The prices lack');
    else expect(shown()).toEqual([138, 69, 69].map((each) => [[code, each, true]]));
  });

  // In the first case person 6 has an entry, though an empty one, so even kids' cover doesn't
  // repeat the price before it. In the second the only price belongs to an unknown code, so there
  // is nothing for the family to share.
  test.each<[string, boolean, PersonPricing<PricedPlan>[]]>([
    [
      'somebody’s own price is missing',
      false,
      [pricesFor(null, priced), pricesFor(5, priced), { ...pricesFor(6), allPlans: [priced] }],
    ],
    ['nobody in the family pays', true, [pricesFor(null, unknown), pricesFor(5)]],
  ])('nobody is insured if %s', (_, isFamily, reply) => {
    expect(() => prices(reply, isFamily)).toThrow('The prices lack');
  });
});

describe('choosing an amount', () => {
  const items = [item('IA_LIFE', 50000), item('IA_ADD', 50000), item('IA_ADD', 150000)];
  // These lines begin with only IA_LIFE on, since it comes first in its own flow. All the cases
  // below share them.
  const [{ pricing: lines = [] } = {}] = lifeLines(
    [person(0)],
    reply(...items),
    'group-life-insurance',
    text,
  );

  // IA_LIFE stays on throughout, because only lines with the given code change. Switching off
  // ignores the amount, and an amount that isn't sold leaves the whole product off without an
  // error.
  test.each<[string, number | null, boolean, string[]]>([
    ['one', 150000, true, ['IA_ADD 150000 *', 'IA_LIFE 50000 *', 'IA_ADD 50000']],
    ['all', null, true, ['IA_ADD 150000 *', 'IA_LIFE 50000 *', 'IA_ADD 50000 *']],
    ['none', 150000, false, ['IA_ADD 150000', 'IA_LIFE 50000 *', 'IA_ADD 50000']],
    ['one that is not sold', 75000, true, ['IA_ADD 150000', 'IA_LIFE 50000 *', 'IA_ADD 50000']],
  ])('%s', (_, coverage, isOn, expected) => {
    expect(summary(enablePlan(lines, 'IA_ADD', coverage, isOn))).toEqual(expected);
  });

  test('switching everything off leaves the lines that were given', () => {
    expect(disableAllPlans(lines).some(({ enabled }) => enabled)).toBe(false);
    // The shared lines must not be changed in place, as callers still hold them.
    expect(lines.some(({ enabled }) => enabled)).toBe(true);
  });
});
