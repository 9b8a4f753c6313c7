import dayjs from 'dayjs';
import { holderStanding, isOfInsurableAge } from './usApplication';

const limits = { lifeUnderAge: 18, lifeMaxAge: 64.6, lifeUADDUnderAge: 18, lifeUADDMaxAge: 70 };

test.each([
  [17, 11, false, false],
  [18, 0, true, true],
  [64, 5, true, true],
  [64, 6, false, true],
  [64, 10, false, true],
  [70, 11, false, true],
  [71, 0, false, false],
])('at %i years and %i months: term life %s, accidental death %s', (years, months, ...allowed) => {
  const birth = dayjs()
    .date(1)
    .subtract(years * 12 + months, 'month')
    .format('YYYY-MM-DD');
  const flows = ['life-insurance-usa', 'accident-insurance-usa'];
  expect(flows.map((flow) => isOfInsurableAge(birth, flow, limits))).toEqual(allowed);
});

test.each([
  ['eligible', true, { is_eligible: true }, ['isSelectable']],
  ['no reply yet', true, undefined, []],
  ['too old', false, { is_eligible: true }, ['isTooYoungOrOld']],
  ['too old and covered', false, { is_eligible: true, is_already_covered: true }, ['isCovered']],
  ['refused for another reason', true, { messages: [{ localization: 'i18n:other' }] }, []],
  [
    'too old and in an unserved state',
    false,
    { messages: [{ localization: 'i18n:not_eligible_region' }] },
    ['isTooYoungOrOld', 'isOutsideRegion'],
  ],
])('the account holder’s row: %s', (_, isOfAge, entry, flags) => {
  const standing = Object.entries(holderStanding(isOfAge, entry as never));
  expect(standing.flatMap(([flag, isSet]) => (isSet ? flag : []))).toEqual(flags);
});
