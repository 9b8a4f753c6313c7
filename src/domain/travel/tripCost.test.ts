import { editTripCost, isInsurableTripCost } from './tripCost';

test.each([
  ['$ 12.5', '12.5'],
  ['$ 12.', '12.'],
  ['$', ''],
  ['', ''],
  ...['$ 1,000', '$ 12a', '$ 0', '$ .', '$ -5', '$ 1e3', '$ 0x10', '$ Infinity', '$ 1.2.3'].map(
    (nonsense) => [nonsense, '12'],
  ),
])('changing "$ 12" to "%s" leaves the amount "%s"', (text, amount) => {
  expect(editTripCost('12', text)).toBe(amount);
});

test('another first digit makes $2000 of $1000', () => {
  expect(editTripCost(editTripCost('1000', '$ 000'), '$ 2000')).toBe('2000');
});

test('a trip can cost from $1 to $50,000', () => {
  expect(['', '0.5', '1', '50000', '50000.01'].filter(isInsurableTripCost)).toEqual(['1', '50000']);
});
