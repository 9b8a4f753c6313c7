import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';

export const DeleteAccountService = {
  /** Only asks for the deletion: an agent carries it out later. */
  deleteAccount: () => HttpClient.get(API.DELETE_ACCOUNT),
};
