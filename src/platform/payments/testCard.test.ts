import { readCard } from './testCard';

const good = { number: '4242 4242 4242 4242', expiry: '12 / 30', code: '123' };
const now = new Date(2030, 11, 31);

test('reads a card as the server takes it', () => {
  expect(readCard(good, now)).toEqual({
    number: '4242424242424242',
    exp_month: 12,
    exp_year: 2030,
    cvc: '123',
  });
});

test.each([
  ['a wrong digit', { number: '4242 4242 4242 4243' }],
  ['a number cut short', { number: '4242 4242' }],
  ['a month that has passed', { expiry: '11/30' }],
  ['a month that does not exist', { expiry: '13/31' }],
  ['a code that is too short for an American Express card', { number: '378282246310005' }],
])('takes no card with %s', (_, wrong) => {
  expect(readCard({ ...good, ...wrong }, now)).toBeUndefined();
});
