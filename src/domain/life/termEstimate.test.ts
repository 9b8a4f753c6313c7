import { amountTyped, itemForAmount, wholeDollars, withoutBundles } from './termEstimate';

test('another term keeps the amount if it has it, and else starts at its first', () => {
  const items = [100_000, 250_000].map((limit) => ({
    planCode: 'T',
    price: 9,
    coverageLimits: [{ limit }],
  }));
  expect(itemForAmount(items, 250_000)).toBe(items[1]);
  expect(itemForAmount(items, 500_000)).toBe(items[0]);
});

test('a term whose life cover has a price only in a bundle isn’t offered', () => {
  const alone = { planCode: 'T', price: 9, coverageLimits: [{ limit: 100_000 }] };
  const bundle = { ...alone, coverageLimits: [{ limit: 100_000 }, { limit: 50_000 }] };
  expect(withoutBundles({ T_10: [bundle], T_20: [alone, bundle] })).toEqual({ T_20: [alone] });
});

test.each([
  ['100,000', 100_000],
  ['$1,200.50', 1200],
  ['1 200,50 $', 1200],
  ['1200.5', 1200],
  ['lots', 0],
])('the needs calculator reads "%s" as %d, pasted or typed', (text, dollars) => {
  const typed = [...text].reduce((field, key) => amountTyped(field + key), '');
  expect([amountTyped(text), typed].map(wholeDollars)).toEqual([dollars, dollars]);
});
