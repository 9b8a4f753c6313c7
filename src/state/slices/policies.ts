import { classicSlice } from '@/state/slice';
import type { Policy } from '@/domain/policies';

const slice = classicSlice('policies', {
  activePolicies: [] as Policy[],
  expiredPolicies: [] as Policy[],
  /** The policy being viewed; empty for none. */
  policyDetails: {} as Partial<Policy>,
  cancelActiveScreen: 'exceed-funds-note',
  cancelEffectiveDate: '',
  cancelReason: '',
  /** The last document link of each policy, by its id. */
  pdfs: {} as Partial<Record<string, string>>,
});

export const updateActivePolicies = slice.set(
  'UPDATE_ACTIVE_POLICIES',
  'activePolicies',
  'policies',
);
export const updateExpiredPolicies = slice.set(
  'UPDATE_EXPIRED_POLICIES',
  'expiredPolicies',
  'policies',
);
export const updatePolicyDetails = slice.set('UPDATE_POLICY_DETAILS', 'policyDetails', 'policy');
export const updatePolicyDetailsInsuredName = slice.on(
  'UPDATE_POLICY_DETAILS_INSURED_NAME',
  ['name', 'insuredId'],
  ({ policyDetails }, name: string, insuredId: number) => {
    const person = policyDetails.insured_persons?.find(({ id }) => id === insuredId);
    if (person) person.name = name;
  },
);
export const updateCancelPolicyStep = slice.set(
  'UPDATE_CANCEL_POLICY_STEP',
  'cancelActiveScreen',
  'screenName',
);
export const updateCancelEffectiveDate = slice.set(
  'UPDATE_CANCEL_EFFECTIVE_DATE',
  'cancelEffectiveDate',
  'date',
);
export const updateCancelReason = slice.set('UPDATE_CANCEL_REASON', 'cancelReason', 'reason');
export const resetCancelRequest = slice.reset(
  'RESET_CANCEL_REASON',
  'cancelReason',
  'cancelEffectiveDate',
  'cancelActiveScreen',
);
export const addUrlPdf = slice.on(
  'ADD_PDF',
  ['policyId', 'url'],
  ({ pdfs }, policyId: Policy['id'], url: string) => {
    pdfs[policyId] = url;
  },
);

export const policiesReducers = slice.reducer;
