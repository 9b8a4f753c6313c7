import { isAddablePetAge, isKnownBreed, shownPetAge } from './pets';

test.each([
  [-1, undefined, 'month', false],
  [NaN, undefined, 'month', false],
  [1, 1, 'month', false],
  [2, 2, 'months', true],
  [12, 12, 'months', true],
  [13, 1, 'year', true],
  [24, 2, 'years', true],
  [168, 14, 'years', true],
  [169, 14, 'years', false],
  [600, undefined, 'month', false],
])('a pet of %d months is %s %s old; it can be added: %s', (months, count, unit, isAddable) => {
  expect(shownPetAge(months)).toEqual({ count, unit });
  expect(isAddablePetAge(months, 14)).toBe(isAddable);
});

test('a breed must be spelled as listed', () => {
  expect(isKnownBreed('Beagle', ['Beagle'])).toBe(true);
  expect(isKnownBreed('beagle', ['Beagle'])).toBe(false);
});

test('without the insurer’s settings a pet can still be added', () => {
  expect(isAddablePetAge(200, undefined)).toBe(true);
  expect(isKnownBreed('Beagle', [])).toBe(true);
  expect(isKnownBreed(' ', [])).toBe(false);
});
