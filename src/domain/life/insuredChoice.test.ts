import {
  candidatesOf,
  firstRouteOf,
  hasMixedProvinces,
  isSameAddress,
  kidsQuestionFor,
} from './insuredChoice';
import type { Traveller, User } from '@/domain/people';
import { aged, today } from '@/domain/travellers/fixtures';

beforeAll(() => jest.useFakeTimers({ now: today }));
afterAll(() => jest.useRealTimers());

const holder = (age: number) => aged(age) as unknown as User;
const member = (age: number, relationship = 'OTHER') =>
  ({ ...aged(age), relationship }) as unknown as Traveller;

test.each([
  [
    'only the spouse, if there is one',
    'accident-insurance',
    41,
    [member(30), member(40, 'SPOUSE')],
    [0, 40],
  ],
  ['everybody without a spouse', 'accident-insurance', 41, [member(30), member(8)], [0, 30, 8]],
  [
    'children up to 26',
    'kids-insurance',
    41,
    [member(26, 'SPOUSE'), member(27), member(8)],
    [26, 8],
  ],
  ['a young holder among the children', 'kids-insurance', 26, [], [0]],
])('lists %s', (_, flowType, age, members, ids) => {
  expect(candidatesOf(flowType, holder(age), members).map(({ id }) => id)).toEqual(ids);
});

test.each([
  [[5, 17], undefined],
  [[3, 5, 17], 'siblings'],
  [[3, 5, 18], 'school'],
  [[26], 'school'],
])('children of %j are asked about: %s', (ages, question) => {
  expect(kidsQuestionFor(ages.map((age) => aged(age)))).toBe(question);
});

test('children must share a province', () => {
  expect(hasMixedProvinces([aged(5), aged(7)])).toBe(false);
  expect(hasMixedProvinces([aged(5), aged(7, 'QC')])).toBe(true);
});

test.each([
  [{ postal: 'M5V1A1' }, true],
  [{ address2: undefined }, true],
  [{ address2: '4' }, false],
  [{ city: 'Ottawa' }, false],
])('an address with %j is the same: %s', (change, isSame) => {
  const home = { address: '10 Main Street', address2: '', city: 'Toronto', postal: 'M5V 1A1' };
  expect(isSameAddress(home, { ...home, ...change })).toBe(isSame);
});

test.each([
  ['term-life-insurance', 'QC', 'NeedsAnalysis'],
  ['term-life-insurance', 'ON', 'GenderQuestion'],
  ['group-life-insurance', 'QC', 'GenderQuestion'],
])('%s in %s goes on with %s', (flowType, province, route) => {
  expect(firstRouteOf(flowType, { province })).toBe(route);
});
