import { checkedQuery } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readRecord } from '@/services/http/replies';

export const BranchApi = {
  getRefferalLink: () => checkedQuery(readRecord<{ url?: string }>, API.REFERRAL_LINK),
};
