import type { FastifyInstance } from 'fastify';
import { openAccount, signIn, type User } from '../accounts';
import { Refusal } from '../refusal';

const text = { type: 'string', minLength: 1 };

export const account = (api: FastifyInstance) => {
  api.post<{ Body: { username: string; password: string } }>(
    '/auth/jwt',
    {
      config: { open: true },
      schema: {
        body: {
          type: 'object',
          required: ['username', 'password'],
          properties: { username: text, password: text },
        },
      },
    },
    async ({ body }) => {
      const known = api.accounts.get(body.username.trim().toLowerCase());
      if (!known || known.password !== body.password) {
        throw new Refusal(400, 'Unable to log in with provided credentials.');
      }
      return { key: signIn(known) };
    },
  );

  api.post<{ Body: { username: string; password1: string; password2: string } }>(
    '/users/jwt/registration',
    {
      config: { open: true },
      schema: {
        body: {
          type: 'object',
          required: ['username', 'password1', 'password2'],
          properties: {
            username: { type: 'string', format: 'email' },
            password1: text,
            password2: text,
          },
        },
      },
    },
    async ({ body }) => {
      if (body.password1 !== body.password2)
        throw new Refusal(400, 'The two passwords did not match.');
      return { key: signIn(openAccount(api.accounts, body.username, body.password1)) };
    },
  );

  api.get('/user', async ({ account: { user } }) => [user]);

  api.put<{ Body: Partial<User> }>('/users/profile', async ({ account: { user }, body }) => {
    const { id, email, credit_balance, ...changes } = body;
    return Object.assign(user, changes);
  });
};
