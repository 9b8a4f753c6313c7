import { fieldsOfBirthday, isAccountHolderAge, readBirthday, typeBirthday } from './birthdayFields';

beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 2, 15, 12) }));
afterAll(() => jest.useRealTimers());

const read = (typed: string) => {
  const [month = '', day = '', year = ''] = typed.split('/');
  return readBirthday({ month, day, year });
};

test.each([
  ['37 years old', '1990-03-15', 37, true, '03/15/1990'],
  ['18 today', '2009-03-15', 18, true, '03/15/2009'],
  ['18 tomorrow', '2009-03-16', 17, false, '03/16/2009'],
  ['the oldest', '1928-03-15', 99, true, '03/15/1928'],
  ['100 today', '1927-03-15', 100, false, '03/15/1927'],
  ['a leap day', '1992-02-29', 35, true, '02/29/1992'],
  ['a month and a day of one digit', '1990-04-05', 36, true, '4/5/1990'],
  ['a leap day in a year without one', '', NaN, false, '02/29/1991'],
  ['half a year', '', NaN, false, '03/15/19'],
  ['a letter', '', NaN, false, '03/1a/1990'],
])('%s', (_, date, age, isAccepted, typed) => {
  const birthday = read(typed);
  expect(birthday).toMatchObject({ date, age });
  expect(isAccountHolderAge(birthday.age)).toBe(isAccepted);
});

const right = { isValid: true, isInvalid: false };
const wrong = { isValid: false, isInvalid: true };
const open = { isValid: false, isInvalid: false };

test.each([
  ['13/', { month: wrong }],
  ['00/', { month: open }],
  ['02/29/', { month: right, day: right }],
  ['02/30/', { day: wrong }],
  ['04/31/', { day: wrong }],
  ['02/29/1991', { day: wrong, year: right }],
  ['03/15/1926', { year: wrong }],
  ['03/-1/', { hasOnlyDigits: false }],
])('marks the fields of %s', (typed, expected) => {
  expect(read(typed)).toMatchObject(expected);
});

test('one digit is a whole month or day once the customer types on', () => {
  const typed = typeBirthday({ month: '4', day: '1', year: '' }, 'day', '12');
  expect(typed).toEqual({ month: '04', day: '12', year: '' });
  expect(typeBirthday({ month: '0', day: '3', year: '' }, 'year', '1')).toEqual({
    month: '0',
    day: '03',
    year: '1',
  });
});

test.each(['1990-03-15', '1990-03-15T00:00:00Z'])('%s fills the three fields', (birthday) => {
  expect(fieldsOfBirthday(birthday)).toEqual({ month: '03', day: '15', year: '1990' });
});
