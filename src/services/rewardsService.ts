import { HttpClient } from './httpClient';

export const RewardsService = {
  /** Tells how many dollars the code was worth. */
  redeem: (coupon: string, token: string) =>
    HttpClient.post<{ redeemed: number }>(
      '/coupon',
      { coupon },
      { headers: { authorization: `JWT ${token}` } },
    ),
  /** What the customer sends to friends. */
  coupomLink: async () => (await HttpClient.get<{ url?: string }>('/referral-link')).url,
};
