import type { Policy } from '.';

/** By product code. */
const kinds = {
  KIDS: 'kids',
  PET: 'pet',
  RENTER: 'renter',
  HOSPITAL_CASH: 'hospitalcash',
  INCOME_PROTECTION: 'incomeprotection',
  LIFE: 'life',
  CI: 'life',
  CANCER: 'life',
  ADD: 'life',
  TERM_LIFE: 'term-life',
  SINGLE_TRIP: 'travel',
  MULTI_TRIP: 'travel',
  TRIPCAN_TRIPINT: 'travel',
  TOP_UP: 'travel',
  TRAVEL: 'travel',
  PANDEMIC: 'pandemic',
} as const;

export type ProductCode = keyof typeof kinds;
export type PolicyKind = (typeof kinds)[ProductCode];

/** Undefined for a product that this version of the app doesn't know. */
export const codeOf = ({ app_data }: Policy) =>
  Object.keys(kinds).find((code): code is ProductCode => code === app_data?.icon);

export const kindOf = (policy: Policy): PolicyKind | undefined => {
  const code = codeOf(policy);
  return code && kinds[code];
};

/** Travel cover that runs for a year and can be renewed. */
export const isAnnualTravel = (policy: Policy) =>
  codeOf(policy) === 'MULTI_TRIP' || codeOf(policy) === 'PANDEMIC';

/** The US accident policies have texts of their own. */
export const isUsAccident = ({ provider }: Policy) => provider === 'AIG_USA';

/** Whose contacts the claims tab lists. */
export type ClaimType = 'alllife' | 'alllife-usa' | 'travel' | 'property';

/** "travel-lines" are the numbers of the policy's own insurer, inside the policy's modal. */
type ClaimTargets = Partial<Record<string, ClaimType | 'travel-lines'>>;

const lifeClaims: ClaimTargets = { CA: 'alllife', US: 'alllife-usa' };
const healthClaims: ClaimTargets = { CA: 'alllife', US: 'alllife' };
const propertyClaims: ClaimTargets = { US: 'property' };
const travelClaims: ClaimTargets = { CA: 'travel', US: 'travel-lines' };

/** For each kind: where a claim starts, by residence, and which cancellation applies. */
const rules = {
  life: { claims: lifeClaims, notice: 'life', policyType: 'life-insurance' },
  'term-life': { claims: lifeClaims, notice: 'life', policyType: 'term-life-insurance' },
  kids: { claims: healthClaims, notice: 'life', policyType: 'kids-insurance' },
  hospitalcash: { claims: healthClaims, notice: 'life', policyType: 'hospital-cash-insurance' },
  incomeprotection: {
    claims: healthClaims,
    notice: 'life',
    policyType: 'income-protection-insurance',
  },
  pandemic: { claims: travelClaims, notice: 'pandemic', policyType: 'covid-insurance' },
  pet: { claims: propertyClaims, notice: 'property', policyType: 'pets-insurance' },
  renter: { claims: propertyClaims, notice: 'property', policyType: 'renters-insurance' },
  travel: { claims: travelClaims, notice: 'travel', policyType: undefined },
} as const satisfies Record<PolicyKind, object>;

const usAccidentCancellation = { notice: 'life', policyType: 'add-usa-insurance' } as const;

/** An unknown product is treated as travel. */
const rulesOf = (policy: Policy) => rules[kindOf(policy) ?? 'travel'];

/** The claims tab doesn't list their insurer, so an agent helps. */
const isVisitors = ({ provider }: Policy) => provider?.startsWith('LLOYDS') ?? false;

/** Undefined where the residence has no claims service for the policy. */
export const claimTargetOf = (policy: Policy, residence: string) =>
  isVisitors(policy) ? 'agent' : rulesOf(policy).claims[residence];

/** The notice that a cancellation starts with, and the `policyType` that picks its text. */
export const cancellationOf = (policy: Policy) =>
  isUsAccident(policy) ? usAccidentCancellation : rulesOf(policy);

export type PolicyType = NonNullable<ReturnType<typeof cancellationOf>['policyType']>;
