import {
  checkCanadianPostalFormat,
  checkContainLetterOrSymbol,
  checkContainNumberOrSymbol,
  formatFullAddress,
  formatPostal,
  validatePostal,
  validatePostalLength,
} from './addresses';
import { checkEmailFormat, validateEmail } from './emails';

test.each([
  ['CA', 'm5v2t6', 'm5v 2t6'],
  ['CA', 'M5V 2T6', 'M5V 2T6'],
  ['CA', 'M5V2', 'M5V2'],
  ['US', '787011234', '787011234'],
])('%s writes the postal code %s as %s', (country, typed, written) => {
  expect(formatPostal(country, typed)).toBe(written);
});

test.each([
  [
    ['123 Main St', '5', 'Toronto', 'ON', 'M5V2T6', 'CA'],
    '5 - 123 Main St Toronto, ON M5V 2T6 Canada',
  ],
  [['1 Elm St', '', 'Austin', 'TX', '78701', 'US'], '1 Elm St, Austin, TX, 78701, United States'],
  [['', '5', '', 'ON', 'M5V2T6', ''], ''],
] as const)('%j on one line', ([address, apartment, city, province, postal, country], line) => {
  expect(formatFullAddress(address, apartment, city, province, postal, country)).toBe(line);
});

test.each([
  ['a postal code of any letters', checkCanadianPostalFormat('d1d 1d1'), true],
  ['a postal code without its blank', checkCanadianPostalFormat('D1D1D1'), false],
  ['a letter that the post does not use', validatePostal('CA', 'D1D 1D1'), false],
  ['a Canadian postal code', validatePostal('CA', 'M5V 2T6'), true],
  ['a long ZIP code', validatePostal('US', '78701-1234'), true],
  ['a ZIP code that is one digit short', validatePostalLength('US', '78701-123'), false],
  ['a symbol in a province', checkContainNumberOrSymbol('O-N'), true],
  ['a province', checkContainNumberOrSymbol('ON'), false],
  ['a letter in a ZIP code', checkContainLetterOrSymbol('7870a'), true],
  ['an e-mail address', validateEmail('Ana.Lopez+home@mail.velko.example'), true],
  ['two dots in a row', validateEmail('ana..lopez@velko.example'), false],
  ['an address number', validateEmail('ana@[192.168.0.1]'), true],
  ['a host without an ending', validateEmail('ana@velko'), false],
  ['a landlord’s address with an apostrophe', checkEmailFormat("o'hara@velko.example"), false],
])('%s', (_, found, expected) => {
  expect(found).toBe(expected);
});
