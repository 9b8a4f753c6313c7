import { riderOffer, riderStep } from './rider';

const item = (price: number, life: number, illness?: number) => ({
  planCode: 'TERM_LIFE_US_10',
  price,
  coverageLimits: [
    { category: 'LIFE', limit: life },
    ...(illness !== undefined ? [{ category: 'CI', limit: illness }] : []),
  ],
});
const items = [
  item(10, 100),
  item(14, 100, 25),
  item(20, 250),
  item(20, 250, 50),
  item(30, 500),
  item(34, 500, 0),
];

test.each([
  [100, 25, false],
  [250, 50, true],
  [500, undefined, false],
])('life cover of %d has the rider %p, included: %s', (amount, limit, isIncluded) => {
  const { offer, included } = riderOffer(items, amount);
  expect([offer?.limit, included]).toEqual([limit, isIncluded]);
});

test.each([
  [[{ code: 'CI', price: 4 }], ['q31a1'], 'offer'],
  [[{ code: 'CI', price: 0 }], ['q31a1'], 'add'],
  [[{ code: 'CI', price: 0 }], ['q31a2'], 'none'],
  [[{ code: 'OCCIDENTAL_LIFE', price: 9 }], [], 'none'],
])('lines %j with answers %j: %s', (lines, answers, step) => {
  expect(riderStep(lines, answers)).toBe(step);
});
