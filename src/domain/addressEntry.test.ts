import {
  isCompleteAddress,
  judgeAddress,
  readAddress,
  splitUnit,
  toAddressRecord,
  type AddressDraft,
  type AddressField,
} from './addressEntry';

test.each<[string, AddressField, string, string]>([
  ['CA', 'postal', 'm5v2t6', 'M5V 2T6'],
  ['CA', 'postal', ' m5v  2t6 ', 'M5V 2T6'],
  ['CA', 'postal', 'm5v2t', 'M5V2T'],
  ['CA', 'postal', 'M5V ', 'M5V '],
  ['US', 'postal', '7870a', '7870A'],
  ['US', 'postal', '78701-1234', '78701'],
  ['CA', 'province', 'on', 'ON'],
  ['CA', 'address', ' 12 Main ', '12 Main '],
])('%s: the %s field makes of "%s" "%s"', (country, field, typed, expected) => {
  expect(readAddress[field](typed, country)).toBe(expected);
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
  ['an American state in Canada', 'CA', { ...toronto, province: 'TX' }, false, true],
  ['half a state', 'US', { ...austin, province: 'Tex' }, false, false],
  ['a ZIP code with a letter', 'US', { ...austin, postal: '7870a' }, false, true],
  ['a ZIP code of six digits', 'US', { ...austin, postal: '787011' }, false, true],
])('%s', (_, country, draft, isComplete, isWrong) => {
  expect(isCompleteAddress(draft, country)).toBe(isComplete);
  const { province, postal } = judgeAddress(draft ?? {}, country);
  expect(province.isInvalid || postal.isInvalid).toBe(isWrong);
});

test.each([
  ['US', 'Arizona', 'AZ'],
  ['US', 'missouri ', 'MO'],
  ['US', 'n.y.', 'NY'],
  ['CA', 'Alberta', 'AB'],
  ['CA', 'Nouvelle Ecosse', 'NS'],
  ['CA', 'île-du-prince-édouard', 'PE'],
])('%s: somebody in "%s" lives in %s', (country, province, code) => {
  const entered = { ...(country === 'CA' ? toronto : austin), province };
  expect(isCompleteAddress(entered, country)).toBe(true);
  expect(toAddressRecord(entered, country)).toMatchObject({
    province: code,
    fullAddress: expect.stringContaining(`, ${code}`),
  });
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
