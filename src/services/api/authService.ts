import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';

/** The customer's token, which every later call carries. */
export type KeyReply = { key: string };
export type SocialReply = {
  token: string;
  user: { pk: number; email: string | null; first_name: string | null; last_name: string | null };
};

export const AuthService = {
  authenticateByEmailPassword: (username: string, password: string) =>
    HttpClient.post<KeyReply>(API.AUTH_LOGIN, { username, password }),
  authenticateByFacebook: (access_token: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<SocialReply>(API.AUTH_FACEBOOK, { access_token, velko_referrer_id }),
  authenticateByGoogle: (access_token: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<SocialReply>(API.AUTH_GOOGLE, { access_token, velko_referrer_id }),
  authenticateByApple: (code: string, id_token: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<KeyReply>(API.AUTH_APPLE, { code, id_token, velko_referrer_id }),
  /** Fetches the token that signs the customer in to the support chat. */
  getZendeskToken: () => HttpClient.get<{ messaging_token: string }>(API.GET_CHAT_TOKEN),
};
