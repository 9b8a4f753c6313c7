import { currencyText, formatToCurrency, splitAmount } from './money';

const plain = (text?: string) => text?.replace(/\s/g, ' ');

test.each([
  ['en-CA', 1234.5, {}, '$1,234.50'],
  ['en-US', 5, {}, '$5.00'],
  ['fr-CA', 1234.5, {}, '1 234,50 $'],
  ['fr-CA', 50000, { minimumFractionDigits: 0, maximumFractionDigits: 0 }, '50 000 $'],
  ['en-CA', 50000, { maximumFractionDigits: 0 }, '$50,000'],
  ['en-US', -20, {}, '-$20.00'],
  ['en-US', 1234.5, { noDollarSign: true, minimumFractionDigits: 0 }, '1,234.5'],
  ['en-CA', '--', {}, '--'],
])('%s writes %s with %j as %s', (locale, amount, options, text) => {
  expect(plain(currencyText(amount, locale, options))).toBe(text);
});

test.each([
  ['en', '1,234.50', '1,234', '50'],
  ['fr', '1 234,50 ', '1 234', '50 '],
  ['en', '12', '12', undefined],
] as const)('%s splits %s', (language, text, base, decimals) => {
  expect(splitAmount(text, language)).toMatchObject({ base, decimals });
});

test('thousands get one comma each', () => {
  expect(formatToCurrency(1234567)).toBe('$1,234,567.00');
});
