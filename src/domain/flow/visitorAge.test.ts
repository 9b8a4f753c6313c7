import { readVisitorAge } from './visitorAge';

beforeAll(() => jest.useFakeTimers({ now: new Date(2026, 11, 21, 10) }));
afterAll(() => jest.useRealTimers());

test.each([
  ['1942-01-12', 'accepted'],
  ['1942-01-11', 'refused'],
  ['2026-12-06', 'accepted'],
  ['2026-12-07', 'refused'],
  ['2026-12-22', 'neither'],
  ['', 'neither'],
])('A visitor born on "%s" is %s', (birthday, judgement) => {
  const { isAccepted, isRefused } = readVisitorAge(birthday);
  expect({ isAccepted, isRefused }).toEqual({
    isAccepted: judgement === 'accepted',
    isRefused: judgement === 'refused',
  });
});
