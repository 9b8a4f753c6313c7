import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import { buildHeaders } from '@/services/http/session';

export const RewardsService = {
  /** Redeems a gift-card code. `redeemed` is the amount credited, in dollars, if the reply names it. */
  redeem: (coupon: string, token: string) =>
    HttpClient.post<{ redeemed?: number | string | null }>(
      API.APPLY_COUPON,
      { coupon },
      { headers: buildHeaders(token) },
    ),
  /** Returns the customer's referral link. */
  coupomLink: async () => (await HttpClient.get<{ url?: string }>(API.REFERRAL_LINK)).url,
};
