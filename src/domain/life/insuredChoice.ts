import { isAgeBetween, isUnder26 } from '@/domain/ages';
import type { PolicyInsurer, Traveller, TravellerAddress, User } from '@/domain/people';

/** Somebody on the who-is-insured screen, as they are added to a purchase. */
export type Candidate = Pick<
  PolicyInsurer,
  'id' | 'firstName' | 'lastName' | 'birthday' | 'province' | 'isSpouse'
>;

export const oldestChild = 26;

const holderCandidate = ({ firstName, lastName, birthday, province }: User): Candidate => ({
  id: 0,
  firstName,
  lastName,
  birthday,
  province,
  isSpouse: false,
});

const memberCandidate = (member: Traveller): Candidate => ({
  id: member.id,
  firstName: member.first_name,
  lastName: member.last_name,
  birthday: member.birthday,
  province: member.province,
  isSpouse: true,
});

export const isSpouse = ({ relationship }: Pick<Traveller, 'relationship'>) =>
  relationship === 'SPOUSE';

/** Who is listed. Without a spouse on the account, any family member may turn out to be one. */
export const candidatesOf = (flowType: string, user: User, members: readonly Traveller[]) => {
  const withHolder = (others: readonly Traveller[]) => [
    holderCandidate(user),
    ...others.map(memberCandidate),
  ];
  if (flowType === 'kids-insurance') {
    return withHolder(members).filter(({ birthday }) => isUnder26(birthday));
  }
  return withHolder(members.some(isSpouse) ? members.filter(isSpouse) : members);
};

/** The country's age tests. */
type AgeRules = Record<
  | 'isLifeUnderAge'
  | 'isLifeOverMaxAge'
  | 'isTermLifeOverAge'
  | 'isIncomeProtectionOverMaxAge'
  | 'isLifeADDOverMaxAge',
  (birthday: string) => boolean
>;

type Situation = { flowType: string; isCovered: boolean };

export type Standing = {
  isDisabled: boolean;
  /** Shows a green tick. */
  showsCovered: boolean;
  note?: 'insured' | 'ineligible';
};

/** Whether a person can be chosen for this product, and what their row says if not. */
export const standingOf = (
  birthday: string,
  { flowType, isCovered }: Situation,
  ages: AgeRules,
): Standing => {
  if (flowType === 'kids-insurance') {
    const note = isCovered ? 'insured' : undefined;
    return { isDisabled: isCovered, showsCovered: isCovered, note };
  }
  const isAccident = flowType === 'accident-insurance';
  const isTooOld = !isAccident && ages.isLifeOverMaxAge(birthday);
  const isOutsideLifeAges =
    isTooOld ||
    ages.isLifeUnderAge(birthday) ||
    (flowType === 'term-life-insurance' && ages.isTermLifeOverAge(birthday));
  const isIneligible =
    isOutsideLifeAges ||
    (isAccident && ages.isLifeADDOverMaxAge(birthday)) ||
    (flowType === 'income-protection-insurance' && ages.isIncomeProtectionOverMaxAge(birthday));
  const saysInsured = isCovered && !isOutsideLifeAges;
  return {
    isDisabled: isCovered || isIneligible,
    showsCovered: isCovered && !isTooOld,
    note: saysInsured ? 'insured' : isIneligible ? 'ineligible' : undefined,
  };
};

/** One policy can't insure children of several provinces. */
export const hasMixedProvinces = (insured: readonly Candidate[]) =>
  insured.some(({ province }) => province !== insured[0]?.province);

/** The family price starts at three children. */
export const canBeSiblings = (children: readonly unknown[]) => children.length > 2;

/** What is asked before these children are priced. */
export const kidsQuestionFor = (children: readonly Candidate[]) => {
  if (children.some(({ birthday }) => isAgeBetween(birthday, 18, oldestChild))) return 'school';
  return canBeSiblings(children) ? 'siblings' : undefined;
};

type Address = Partial<Omit<TravellerAddress, 'full_address'>>;

const addressLines = ({ address, address2, city, country, province, postal }: Address) =>
  [address, address2, city, country, province, postal?.replace(/\s/g, '')].map(
    // The server leaves an empty line out, or sends null.
    (line) => line ?? '',
  );

export const isSameAddress = (one: Address, other: Address) =>
  addressLines(one).join('\n') === addressLines(other).join('\n');

/** The screen that follows the choice of one adult. */
export const firstRouteOf = (flowType: string, { province }: Pick<Candidate, 'province'>) => {
  if (flowType === 'hospital-cash-insurance') return 'HospitalCashCoverage';
  if (flowType === 'income-protection-insurance') return 'EmployedQuestion';
  if (flowType === 'accident-insurance') return 'ADDCoverage';
  return flowType === 'term-life-insurance' && province === 'QC'
    ? 'NeedsAnalysis'
    : 'GenderQuestion';
};

/** Where the health questions of group life and of critical illness lead. */
export const groupCoverageRoute = (flowType = '') =>
  flowType === 'group-life-insurance' ? 'LifeCoverage' : 'CICoverage';
