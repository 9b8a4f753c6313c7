import {
  changeAddress,
  isCompleteAddress,
  needsReview,
  splitUnit,
  toAddressRecord,
  type AddressDraft,
  type AddressField,
} from './addressEntry';

test.each<[string, AddressField, string, string | undefined]>([
  ['CA', 'postal', 'm5v2t6', 'M5V 2T6'],
  ['CA', 'postal', 'm5v2t', 'M5V2T'],
  ['CA', 'postal', 'M5V ', 'M5V '],
  ['CA', 'postal', 'M5V 2 ', undefined],
  ['US', 'postal', '787 1', undefined],
  ['US', 'postal', '7870a', '7870a'],
  ['CA', 'province', 'on', 'ON'],
  ['CA', 'province', 'O ', undefined],
  ['CA', 'address', ' 12 Main', undefined],
  ['CA', 'city', '', ''],
])('%s: the %s field makes of "%s" "%s"', (country, field, typed, expected) => {
  const before = { [field]: 'before' };
  expect(changeAddress(before, field, typed, country)).toEqual({ [field]: expected ?? 'before' });
});

const toronto = { address: '123 Main St', city: 'Toronto', province: 'ON', postal: 'M5V 2T6' };
const austin = { address: '1 Elm St', city: 'Austin', province: 'TX', postal: '78701' };

test.each<[string, string, AddressDraft | undefined, boolean, boolean]>([
  ['a Canadian address', 'CA', toronto, true, false],
  ['an American address', 'US', austin, true, false],
  ['nothing', 'CA', undefined, false, false],
  ['a street of four characters', 'CA', { ...toronto, address: '1 El' }, false, false],
  ['a city of four letters', 'CA', { ...toronto, city: 'Hull' }, true, false],
  ['half a postal code', 'CA', { ...toronto, postal: 'M5V2T' }, false, false],
  ['a postal code of digits', 'CA', { ...toronto, postal: '123 456' }, false, true],
  ['a province with a digit', 'CA', { ...toronto, province: 'O1' }, false, true],
  ['a ZIP code with a letter', 'US', { ...austin, postal: '7870a' }, false, true],
])('%s', (_, country, draft, isComplete, isDoubtful) => {
  expect(isCompleteAddress(draft, country)).toBe(isComplete);
  expect(needsReview(draft ?? {}, country)).toBe(isDoubtful);
});

test.each([
  ['5 - 123 Main', '5', '123 Main'],
  ['12b-45 rue Saint-Jean', '12b', '45 rue Saint-Jean'],
  ['123 rue Saint-Jean', '', '123 rue Saint-Jean'],
])('looks up the street of "%s"', (typed, unit, street) => {
  expect(splitUnit(typed)).toEqual({ unit, street });
});

test('records have the postal code without its blank', () => {
  expect(toAddressRecord({ ...toronto, province: 'on', aptNumber: '5' }, 'CA')).toEqual({
    aptNumber: '5',
    address: '123 Main St',
    city: 'Toronto',
    province: 'ON',
    postalCode: 'M5V2T6',
    country: 'CA',
    fullAddress: '5 - 123 Main St Toronto, ON M5V 2T6 Canada',
  });
});
