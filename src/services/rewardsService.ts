import { API } from './endpoints';
import { HttpClient } from './httpClient';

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
