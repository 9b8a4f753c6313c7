import { getClosetHigherValueInArray, getPossibleUpsellOptions } from './tripLengths';

test.each([
  [2, 4],
  [10, 15],
  [30, 30],
  [31, 30],
])('a trip of %d days fits into %d', (days, length) => {
  expect(getClosetHigherValueInArray([4, 8, 15, 30], days)).toBe(length);
});

test.each([
  ['8', [4, 8, 15, 30]],
  ['30', [15, 30, 45, 60]],
  ['60', [30, 45, 60, 90]],
  ['90', [30, 45, 60, 90]],
  ['31', []],
])('around %s days we offer %j', (chosen, offered) => {
  expect(getPossibleUpsellOptions([4, 8, 15, 30, 45, 60, 90], chosen)).toEqual(offered);
});
