import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';

export const PasswordService = {
  /** The agency writes to the address, if it knows it. */
  resetPassword: async (email: string) => {
    await HttpClient.post(API.RESET_PASSWORD, { email });
  },
  changePassword: async (new_password1: string, new_password2: string) => {
    await HttpClient.post(API.UPDATE_PASSWORD, { new_password1, new_password2 });
  },
};
