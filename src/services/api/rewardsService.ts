import { API } from '@/services/http/endpoints';
import { HttpClient, usable } from '@/services/http/httpClient';
import { buildHeaders } from '@/services/http/session';

export const RewardsService = {
  /** Redeems a gift-card code. `redeemed` is the amount credited, in dollars. */
  redeem: (coupon: string, token: string) =>
    usable(
      HttpClient.post<{ redeemed: number | string }>(
        API.APPLY_COUPON,
        { coupon },
        { headers: buildHeaders(token) },
      ),
      ({ redeemed }) => Number.isFinite(parseFloat(String(redeemed))),
    ),
  /** Returns the customer's referral link. */
  coupomLink: async () => (await HttpClient.get<{ url?: string }>(API.REFERRAL_LINK)).url,
};
