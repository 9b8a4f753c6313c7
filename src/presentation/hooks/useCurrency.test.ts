import { formatAmount, splitCents } from './useCurrency';
import type { CurrencyValue } from '@/domain/money';

const plain = (text: string) => text.replace(/\s/g, ' ');

test.each<[string, CurrencyValue | undefined, string, string]>([
  ['English', { value: 1234.5 }, 'en-CA', '$1,234.50'],
  ['French', { value: 1234.5 }, 'fr-CA', '1 234,50 $'],
  ['a text that holds a number', { value: '20' }, 'en-US', '$20.00'],
  ['nothing', undefined, 'en-CA', '$0.00'],
  ['without cents, not rounded', { value: 1234.5, hidden_decimal: true }, 'en-CA', '$1,234'],
  ['French without cents', { value: 1234.5, hidden_decimal: true }, 'fr-CA', '1 234 $'],
  ['US layout, Canadian dollars', { value: 5, locale: 'en-US' }, 'en-CA', 'CA$5.00'],
  ['an unknown currency', { value: 5, currency_code: 'dollars' }, 'en-CA', '5'],
  ['what is no number', { value: 'free' }, 'en-CA', 'free'],
])('formats %s', (_, currency, locale, expected) => {
  expect(plain(formatAmount(currency, locale))).toBe(expected);
});

test.each([
  ['$1,234.50', ['$1,234', '.50']],
  ['1 234,50 $', ['1 234', ',50 $']],
  ['$12.34 / mo', ['$12', '.34 / mo']],
  ['$1,234', ['$1,234', '']],
])('draws the cents of %s small', (text, parts) => {
  expect(splitCents(text)).toEqual(parts);
});
