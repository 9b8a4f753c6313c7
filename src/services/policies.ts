import { PolicyService } from './api/policyService';
import { addCard } from './checkout/saveCard';
import { explainSilence, silently } from './http/httpClient';
import { getSessionSignal } from './http/session';
import { RestApi } from './restApi';
import type { Policy } from '@/domain/policies';
import { toPolicyList } from '@/domain/policies/list';
import { connectivity } from '@/platform/connectivity';
import { resetCardInputs, updateAllCreditCards } from '@/state/slices/payment';
import {
  addUrlPdf,
  resetCancelRequest,
  updateActivePolicies,
  updateExpiredPolicies,
  updatePolicyDetails,
} from '@/state/slices/policies';
import { store } from '@/state/store';
import { showSuccess } from '@/state/toast';
import { getCurrentLocaleAbbr, strings } from '@/state/translation';

let latestLoad = 0;
let latestKept = 0;

/**
 * Loads the active and the expired policies, and with them the selected one. After "failed", which includes being offline,
 * the store keeps what it has. A load is "superseded" when a newer one has been kept, or when it fails while a newer one is
 * under way. `isSilent` is for a load that the customer hasn't asked for.
 */
export const loadPolicies = async (
  isSilent = false,
): Promise<'loaded' | 'failed' | 'superseded'> => {
  if (!(await connectivity.isConnected())) return 'failed';
  const load = ++latestLoad;
  try {
    const request = () =>
      Promise.all([
        PolicyService.policies('APPROVED', false),
        PolicyService.policies('APPROVED', true),
      ]);
    const [active, expired] = await (isSilent ? silently(request) : request());
    if (load < latestKept) return 'superseded';
    latestKept = load;
    const policies = toPolicyList(active);
    store.dispatch(updateActivePolicies(policies));
    store.dispatch(updateExpiredPolicies(toPolicyList(expired)));
    // Read after the replies: the customer may have opened another policy meanwhile.
    const selectedId = store.getState().policies.policyDetails.id;
    const selected = policies.find(({ id }) => id === selectedId);
    if (selected) store.dispatch(updatePolicyDetails(selected));
    return 'loaded';
  } catch (error) {
    if (load !== latestLoad) return 'superseded';
    if (!isSilent) explainSilence(error);
    return 'failed';
  }
};

/** Makes this the policy that details, card change and cancellation work on. */
export const selectPolicy = (policy: Policy) => {
  // The day and reason chosen for another policy must not end up in this one's cancellation.
  if (store.getState().policies.policyDetails.id !== policy.id)
    store.dispatch(resetCancelRequest());
  store.dispatch(updatePolicyDetails(policy));
};

/** The address of a policy's PDF. If the request fails, the one received last; empty if there is none. */
export const loadPolicyDocument = async (policyId: number) => {
  try {
    const { url } = await PolicyService.policyPdf(policyId, getCurrentLocaleAbbr());
    if (url) store.dispatch(addUrlPdf(policyId, url));
    return url ?? '';
  } catch {
    return store.getState().policies.pdfs[policyId] ?? '';
  }
};

/** Makes a saved card the one that pays a policy's instalments. */
export const changePolicyCard = async (policyId: number, cardId: number) => {
  if (await RestApi.payment.updateRecurringCard(cardId, policyId)) {
    showSuccess(strings('ca:my_policies:my_policies:p:payment_method_update_success'));
  }
  store.dispatch(resetCardInputs());
};

/** Saves a new card on the account and makes it the policy's. Returns false if nobody can tell which card is the new one. */
export const addPolicyCard = async (policyId: number, token: string) => {
  const card = await addCard(token);
  if (!card) return false;
  await changePolicyCard(policyId, card.id);
  const cards = await RestApi.payment.getAllCreditCards();
  if (cards) store.dispatch(updateAllCreditCards(cards));
  return true;
};

type Cancellation = { day: string; reason: string; isAccepted: Promise<boolean> };

/** The last one asked for of each policy, until it has been answered. */
const cancellationsUnderWay = new Map<number, Cancellation>();

/**
 * Asks the agency to cancel the selected policy with the stored day and reason. While a request for that policy is under
 * way, the same one isn't sent again, and a corrected one waits for its end: the agency must get it last. Then only the
 * latest call tells the outcome, and the others are "superseded".
 */
export const submitCancellation = async (): Promise<'accepted' | 'failed' | 'superseded'> => {
  const { policies } = store.getState();
  const { cancelEffectiveDate: day, cancelReason: reason } = policies;
  const { id } = policies.policyDetails;
  if (id === undefined || !day || !reason) return 'failed';
  const session = getSessionSignal();
  const last = cancellationsUnderWay.get(id);
  const send = async () => {
    await last?.isAccepted;
    // After a logout it would be sent for the next customer.
    if (session.aborted) return false;
    return (await RestApi.policy.requestCancellation(id, day, reason)) !== undefined;
  };
  const isSame = last?.day === day && last.reason === reason;
  const cancellation = { day, reason, isAccepted: isSame ? last.isAccepted : send() };
  cancellationsUnderWay.set(id, cancellation);
  const isAccepted = await cancellation.isAccepted;
  if (cancellationsUnderWay.get(id) !== cancellation) return 'superseded';
  cancellationsUnderWay.delete(id);
  return isAccepted ? 'accepted' : 'failed';
};
