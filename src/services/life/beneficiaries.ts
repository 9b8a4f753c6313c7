import { guid } from '@/domain/identifiers';
import { withChange, withoutBeneficiary, withStoredIds } from '@/domain/life/beneficiaries';
import type { PolicyBeneficiary } from '@/domain/people';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { selectLifeQuoteId } from '@/state/rules/lifePurchase';
import { updateBeneficiariesList, updateBeneficiariesInDoubt } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

/** Stands for the id of somebody whom the server has saved without telling it. */
const untoldId = 'untold';

const purchase = () => store.getState().newPolicy.life;

const change = (appId: string, fields: Partial<PolicyBeneficiary>) =>
  store.dispatch(updateBeneficiariesList(withChange(purchase().beneficiaries, appId, fields)));

/** Whether the list has been saved, or may have been: from then on it holds what the customer has changed since. */
const wasSaved = () =>
  purchase().areBeneficiariesInDoubt || purchase().beneficiaries.some(({ id }) => id);

/**
 * Replaces a list that was never saved with the beneficiaries that the server has for a term quote, if any. Keeps those
 * added or changed meanwhile. A reply that comes when `isWanted` is false changes nothing.
 */
export const loadBeneficiaries = async (isWanted = () => true) => {
  const { policy, beneficiaries: before } = purchase();
  if (!policy.id || wasSaved()) return;
  const stored = await RestApi.life.getBeneficiaries(policy.id);
  if (!stored?.length || !isWanted() || wasSaved() || purchase().policy.id !== policy.id) return;
  const loaded = stored.map((each) => ({
    ...each,
    appId: guid(),
    email: each.email ?? '',
    relationship: each.relationship ?? '',
    disbursement: Number(each.disbursement),
    isSelected: true,
  }));
  const others = purchase().beneficiaries.filter((each) => !before.includes(each));
  store.dispatch(updateBeneficiariesList([...loaded, ...others]));
};

const saveOne = async (quoteId: number, beneficiary: PolicyBeneficiary) => {
  const { id, appId, isSelected, disbursement } = beneficiary;
  if (!isSelected) {
    if (id && !(await RestApi.life.deleteBeneficiary(id))) return false;
    change(appId, { id: '' });
    return true;
  }
  const sent = { ...beneficiary, disbursement: disbursement || 0 };
  if (id) return RestApi.life.updateBeneficiary(sent);
  const stored = await RestApi.life.addBeneficiary(quoteId, sent);
  if (stored) change(appId, { id: stored.id || untoldId });
  return Boolean(stored);
};

/** The server may have added or deleted somebody without telling us. Makes the list's ids match the server's again. */
const settleDoubts = async () => {
  const quoteId = selectLifeQuoteId(store.getState());
  const { beneficiaries, areBeneficiariesInDoubt } = purchase();
  const isSettled = !areBeneficiariesInDoubt && !beneficiaries.some(({ id }) => id === untoldId);
  if (!quoteId || isSettled) return true;
  const stored = await RestApi.life.getBeneficiaries(quoteId);
  if (!stored) return false;
  const list = withStoredIds(purchase().beneficiaries, stored);
  store.dispatch(updateBeneficiariesList(list));
  const strangers = stored.filter(({ id }) => !list.some((each) => each.id === id));
  // Without them, the shares of the others may not add up.
  if (strangers.length) store.dispatch(updateBeneficiariesInDoubt(true));
  const deleted = await Promise.all(strangers.map(({ id }) => RestApi.life.deleteBeneficiary(id)));
  return deleted.every(Boolean);
};

/**
 * Makes the quote name exactly the ticked beneficiaries, with their shares. After false a toast has said why not, and
 * calling it again adds nobody twice.
 */
export const saveBeneficiaries = async () => {
  const quoteId = selectLifeQuoteId(store.getState());
  if (!quoteId) {
    showFailure();
    return false;
  }
  if (!(await settleDoubts())) return false;
  const saved = await Promise.all(purchase().beneficiaries.map((each) => saveOne(quoteId, each)));
  const isSaved = saved.every(Boolean);
  store.dispatch(updateBeneficiariesInDoubt(!isSaved));
  return isSaved;
};

/**
 * For who wants to name nobody else: those saved earlier stay, unless one of them is unticked or deleted by now or a request
 * failed. Then everybody is taken off the quote, or it would name only some. After false a toast has said why not.
 */
export const declineBeneficiaries = async () => {
  const { beneficiaries, areBeneficiariesInDoubt } = purchase();
  const isSomebodyUnticked = beneficiaries.some(({ id, isSelected }) => id && !isSelected);
  if (!isSomebodyUnticked && !areBeneficiariesInDoubt) return true;
  const nobody = beneficiaries.map((each) => ({ ...each, isSelected: false }));
  store.dispatch(updateBeneficiariesList(nobody));
  return saveBeneficiaries();
};

/** Takes a beneficiary off the policy and then off the list. After false a toast has said why not. */
export const deleteBeneficiary = async (appId: string) => {
  if (!(await settleDoubts())) return false;
  const id = purchase().beneficiaries.find((each) => each.appId === appId)?.id;
  if (id) {
    // The shares of the others don't add up until they are saved again.
    store.dispatch(updateBeneficiariesInDoubt(true));
    if (!(await RestApi.life.deleteBeneficiary(id))) return false;
  }
  store.dispatch(updateBeneficiariesList(withoutBeneficiary(purchase().beneficiaries, appId)));
  return true;
};
