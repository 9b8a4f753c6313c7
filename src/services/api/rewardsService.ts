import { API } from '@/services/http/endpoints';
import { HttpClient, usable } from '@/services/http/httpClient';
import { buildHeaders } from '@/services/http/session';

export const RewardsService = {
  /** Tells how many dollars the code was worth. */
  redeem: (coupon: string, token: string) =>
    usable(
      HttpClient.post<{ redeemed: number | string }>(
        API.APPLY_COUPON,
        { coupon },
        { headers: buildHeaders(token) },
      ),
      ({ redeemed }) => Number.isFinite(parseFloat(String(redeemed))),
    ),
  /** What the customer sends to friends. */
  coupomLink: async () => (await HttpClient.get<{ url?: string }>(API.REFERRAL_LINK)).url,
};
