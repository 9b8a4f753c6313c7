import type { FastifyInstance } from 'fastify';
import { openAccount, signIn as newToken } from '../accounts';
import { bodyWith, text } from '../bodies';
import { Refusal } from '../refusal';

/** A route that strangers call with these texts. */
const asking = (...fields: string[]) => ({
  config: { open: true },
  ...bodyWith(Object.fromEntries(fields.map((field) => [field, text]))),
});

const checkPassword = (password: string, repeated: string) => {
  if (password !== repeated) throw new Refusal(400, 'The two passwords did not match.');
  if (password.length < 8) {
    throw new Refusal(400, 'Your password must be at least 8 characters long.');
  }
};

export const signIn = (api: FastifyInstance) => {
  const accountNamed = (email: string) => api.accounts.get(email.trim().toLowerCase());

  api.post<{ Body: { username: string; password: string } }>(
    '/auth/jwt',
    asking('username', 'password'),
    async ({ body }) => {
      const known = accountNamed(body.username);
      if (known?.password !== body.password) {
        throw new Refusal(400, 'Unable to log in with provided credentials.');
      }
      return { key: newToken(known) };
    },
  );

  /**
   * What plays Apple, Google and Facebook sends an e-mail address or any other text as its token. The same text leads
   * to the same account, and never to one that has a password.
   */
  const enterWith = (kit: string, token: string) => {
    const email = token.includes('@') ? token : `${token.replace(/\W+/g, '.')}@${kit}.example`;
    const [first_name = '', last_name = ''] = email
      .replace(/@.*/, '')
      .split('.')
      .map((name) => name.charAt(0).toUpperCase() + name.slice(1));
    const known =
      accountNamed(email) ?? openAccount(api.accounts, email, null, { first_name, last_name });
    if (known.password !== null) {
      throw new Refusal(400, 'Please log in with your e-mail address and password.');
    }
    return known;
  };

  api.post<{ Body: { id_token: string } }>(
    '/auth/jwt/apple',
    asking('code', 'id_token'),
    async ({ body }) => ({ key: newToken(enterWith('apple', body.id_token)) }),
  );

  for (const kit of ['facebook', 'google']) {
    api.post<{ Body: { access_token: string } }>(
      `/auth/jwt/${kit}`,
      asking('access_token'),
      async ({ body }) => {
        const account = enterWith(kit, body.access_token);
        const { id, email, first_name, last_name } = account.user;
        return { token: newToken(account), user: { pk: id, email, first_name, last_name } };
      },
    );
  }

  api.post<{ Body: { username: string; password1: string; password2: string } }>(
    '/users/jwt/registration',
    asking('username', 'password1', 'password2'),
    async ({ body }) => {
      if (!/^\S+@\S+\.\S+$/.test(body.username)) {
        throw new Refusal(400, 'Please enter a valid e-mail address.');
      }
      checkPassword(body.password1, body.password2);
      return { key: newToken(openAccount(api.accounts, body.username, body.password1)) };
    },
  );

  // Whether an address has an account is nobody else's business, and no mail leaves this server.
  api.post('/users/password/reset/request', asking('email'), async () => {});

  api.post<{ Body: { new_password1: string; new_password2: string } }>(
    '/auth/password/change',
    { ...asking('new_password1', 'new_password2'), config: {} },
    async ({ account, body }) => {
      checkPassword(body.new_password1, body.new_password2);
      account.password = body.new_password1;
    },
  );
};
