/*
 * Trades a customer's credentials for a token, by password or by what Facebook, Google or Apple
 * has issued, and fetches a token for the support chat. Nothing here stores a token or catches a
 * failure: both are left to the caller.
 */
import { HttpClient } from './httpClient';

/** The customer's token, which every later call carries. */
export type KeyReply = { key: string };
/**
 * Facebook and Google sign-in name the token `token`; the password and Apple replies name it
 * `key`.
 */
export type SocialReply = {
  token: string;
  user: { pk: number; email: string; first_name: string; last_name: string };
};

export const AuthService = {
  authenticateByEmailPassword: (username: string, password: string) =>
    HttpClient.post<KeyReply>('/auth/jwt', { username, password }),
  authenticateByFacebook: (access_token: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<SocialReply>('/auth/jwt/facebook/', { access_token, velko_referrer_id }),
  authenticateByGoogle: (access_token: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<SocialReply>('/auth/jwt/google/', { access_token, velko_referrer_id }),
  authenticateByApple: (code: string, id_token: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<KeyReply>('/auth/jwt/apple/', { code, id_token, velko_referrer_id }),
  /** Signs the customer in to the support chat. */
  getZendeskToken: () =>
    HttpClient.get<{ messaging_token: string }>('/user/zendesk/messaging-token'),
};
