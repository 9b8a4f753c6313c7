import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';

export const RewardsService = {
  /** Tells how many dollars the code was worth. */
  redeem: (coupon: string, token: string) =>
    HttpClient.post<{ redeemed: number }>(
      API.APPLY_COUPON,
      { coupon },
      { headers: { authorization: `JWT ${token}` } },
    ),
  /** What the customer sends to friends. */
  coupomLink: async () => (await HttpClient.get<{ url?: string }>(API.REFERRAL_LINK)).url,
};
