/*
 * Serves the customer's own profile and the small records around it, such as coupons and requests.
 * The handlers work on the `account` that the request hook has attached and change it in place, so
 * later calls see the result. `api.accounts` comes in only when the e-mail address changes, since
 * that is its key.
 */
import type { FastifyInstance } from 'fastify';
import { ageOf, keep, listOf, newId, type Account, type User } from '../accounts';
import { bodyWith, text } from '../bodies';
import { Refusal } from '../refusal';

/**
 * Keys must be in capitals, because a code is converted to capitals before the lookup.
 */
const coupons: Record<string, number> = {
  WELCOME10: 10,
  FRIEND25: 25,
  SPRING20: 20,
  THANKS5: 5,
  HELLO15: 15,
};

const profileOf = ({ user }: Account) => ({ ...user, age: ageOf(user) });

export const account = (api: FastifyInstance) => {
  api.get('/user', async ({ account }) => [profileOf(account)]);

  api.put<{ Body: Partial<User> & { age?: number } }>(
    '/users/profile',
    bodyWith({}),
    async ({ account, body }) => {
      // Taken out so that a profile sent back whole can't overwrite them; `age` is worked out
      // again in `profileOf`.
      const { id, age, credit_balance, is_phone_verified, branch_id, ...changes } = body;
      // A missing or blank address keeps the current one.
      const email = changes.email?.trim().toLowerCase() || account.user.email;
      if (email !== account.user.email) {
        if (api.accounts.has(email)) {
          throw new Refusal(400, 'A user is already registered with this e-mail address.');
        }
        // The old key must go before `Object.assign` below overwrites the address that it is read
        // from.
        api.accounts.delete(account.user.email);
        api.accounts.set(email, account);
      }
      Object.assign(account.user, changes, { email });
      return profileOf(account);
    },
  );

  /** An agent reads the requests; nothing is deleted at once. */
  api.get('/user/delete-account', async ({ account }) =>
    keep(account, 'requests', { id: newId(), kind: 'deletion' }),
  );

  api.post<{ Body: Record<string, unknown> }>('/device/info', async ({ account, body }) => {
    // `id` comes after the spread, so one in the body can't replace it.
    keep(account, 'devices', { ...body, id: 1 });
  });

  api.put<{ Body: Record<string, unknown> }>('/users/attribution', async ({ account, body }) => {
    keep(account, 'attributions', { ...body, id: 1 });
  });

  api.get('/user/zendesk/messaging-token', async ({ account }) => ({
    messaging_token: `chat-${account.user.id}`,
  }));

  api.post<{ Body: { coupon: string } }>(
    '/coupon',
    bodyWith({ coupon: text }),
    async ({ account, body }) => {
      const code = body.coupon.toUpperCase();
      const redeemed = coupons[code];
      if (!redeemed) throw new Refusal(400, 'That code didn’t work.');
      // Codes are stored in capitals, so "welcome10" after "WELCOME10" counts as used.
      if (listOf(account, 'coupons').some((used) => used.code === code)) {
        throw new Refusal(400, 'You have already used this code.');
      }
      keep(account, 'coupons', { id: newId(), code });
      account.user.credit_balance += redeemed;
      return { redeemed };
    },
  );

  api.get('/referral-link', async ({ account }) => ({
    url: `https://www.velko.example/invite/${account.user.id}`,
  }));
};
