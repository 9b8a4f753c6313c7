import { readShare, sharesAddUp } from './beneficiaries';
import type { PolicyBeneficiary } from '@/domain/people';

test.each([
  ['100', '100'],
  ['9,5', '9.5'],
  ['', ''],
  ['150', undefined],
  ['33.3', undefined],
  ['-5', undefined],
  ['5-', undefined],
  ['1e1', undefined],
  ['.', '0.'],
])('typing "%s" gives the share %p', (typed, share) => {
  expect(readShare(typed)).toBe(share);
});

test.each([
  [['60', 40], true],
  [['9.5', '0.5', '90'], true],
  [['100', ''], true],
  [['60', '30'], false],
  [['100', undefined], false],
])('shares %j add up: %s', (shares, addsUp) => {
  const ticked = shares.map((disbursement) => ({ disbursement, isSelected: true }));
  const unticked = { disbursement: 50, isSelected: false };
  expect(sharesAddUp([...ticked, unticked] as PolicyBeneficiary[])).toBe(addsUp);
});
