import { guid } from '@/domain/identifiers';
import {
  selectedOf,
  withChange,
  withoutBeneficiary,
  withStoredIds,
} from '@/domain/life/beneficiaries';
import type { PolicyBeneficiary } from '@/domain/people';
import { showFailure } from '@/services/http/httpClient';
import { RestApi } from '@/services/restApi';
import { selectLifeQuoteId } from '@/state/rules/lifePurchase';
import { updateBeneficiariesList, updateBeneficiariesInDoubt } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const purchase = () => store.getState().newPolicy.life;

const change = (appId: string, fields: Partial<PolicyBeneficiary>) =>
  store.dispatch(updateBeneficiariesList(withChange(purchase().beneficiaries, appId, fields)));

/**
 * Replaces the list with the beneficiaries that the server has for a term quote, if any. Whoever was added, changed or
 * removed meanwhile stays so. A reply that comes when `isWanted` is false changes nothing.
 */
export const loadBeneficiaries = async (isWanted = () => true) => {
  const { policy, beneficiaries: before, areBeneficiariesInDoubt } = purchase();
  // In doubt, somebody could be listed twice. Saving settles that.
  if (!policy.id || areBeneficiariesInDoubt) return;
  const stored = await RestApi.life.getBeneficiaries(policy.id);
  if (!stored?.length || !isWanted() || purchase().policy.id !== policy.id) return;
  const now = purchase().beneficiaries;
  const loaded = stored.flatMap((each) => {
    const [known, current] = [before, now].map((list) => list.find(({ id }) => id === each.id));
    // Every change makes a new record.
    if (current !== known) return current ?? [];
    return {
      ...each,
      appId: known?.appId ?? guid(),
      email: each.email ?? '',
      relationship: each.relationship ?? '',
      disbursement: Number(each.disbursement),
      isSelected: true,
    };
  });
  const others = now.filter((each) => !before.includes(each) && !loaded.includes(each));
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
  if (stored?.id) change(appId, { id: stored.id });
  return Boolean(stored);
};

/** The server may have added or deleted somebody without telling us. Makes the list's ids match the server's again. */
const settleDoubts = async () => {
  const quoteId = selectLifeQuoteId(store.getState());
  if (!quoteId || !purchase().areBeneficiariesInDoubt) return true;
  const stored = await RestApi.life.getBeneficiaries(quoteId);
  if (!stored) return false;
  const list = withStoredIds(purchase().beneficiaries, stored);
  store.dispatch(updateBeneficiariesList(list));
  const strangers = stored.filter(({ id }) => !list.some((each) => each.id === id));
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
  const haveIds = selectedOf(purchase().beneficiaries).every(({ id }) => id);
  store.dispatch(updateBeneficiariesInDoubt(!isSaved || !haveIds));
  return isSaved;
};

/** Takes a beneficiary off the policy and then off the list. After false a toast has said why not. */
export const deleteBeneficiary = async (appId: string) => {
  if (!(await settleDoubts())) return false;
  const id = purchase().beneficiaries.find((each) => each.appId === appId)?.id;
  if (id && !(await RestApi.life.deleteBeneficiary(id))) {
    store.dispatch(updateBeneficiariesInDoubt(true));
    return false;
  }
  store.dispatch(updateBeneficiariesList(withoutBeneficiary(purchase().beneficiaries, appId)));
  return true;
};
