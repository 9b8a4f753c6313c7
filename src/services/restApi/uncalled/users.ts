import type { AttributionRecord } from '@/services/attribution';
import { checkedQuery, command, withoutToken } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList, readRecord } from '@/services/http/replies';
import type { UserDTO } from '@/domain/people';
import type { AppSettings, GlobalSettings, ProductSettings } from '@/domain/serverSettings';

const publicSettings = <Settings>(url: string) =>
  checkedQuery(readRecord<Settings>, url, 'GET', undefined, withoutToken);

/** Canada and the USA share the calling code 1. */
const verify = (url: string, phone_number: string, details: object) =>
  command(url, 'POST', { country_code: '1', phone_number, ...details }, withoutToken);

export const UsersApi = {
  /** The server sends the customer's record as a list of one. */
  getUserRecord: () => checkedQuery(readList<UserDTO>, API.GET_USER_RECORD),
  updateAttribution: (record: AttributionRecord) => command(API.UPDATE_ATTRIBUTION, 'PUT', record),

  getGlobalSettings: () => publicSettings<GlobalSettings>(API.GET_GLOBAL_SETTINGS),
  getAppSettings: () => publicSettings<AppSettings>(API.GET_APP_SETTINGS),
  getProductSettings: () => publicSettings<ProductSettings>(API.GET_AIG_PRODUCT_SETTINGS),
  /** Takes the full URL of a translations file. */
  getLanguageSettings: (url: string) => publicSettings<Record<string, unknown>>(url),

  /** Has the server text a six-digit code to the number. */
  verifyPhone: (phoneNumber: string) =>
    verify(API.VERIFY_PHONE, phoneNumber, { via: 'sms', codeLength: '6' }),
  verifyCode: (verification_code: string, phoneNumber: string) =>
    verify(API.VERIFY_CODE, phoneNumber, { verification_code }),
};
