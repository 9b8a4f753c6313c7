import type { KeyReply } from './authService';
import { API } from '@/services/http/endpoints';
import { HttpClient, ensureArray, saved, updated } from '@/services/http/httpClient';
import { serverRecord } from '@/services/http/serverRecord';
import type { UserDTO, UserProfile } from '@/domain/people';
import { isAddressFinished } from '@/domain/profile';

const profile = serverRecord<UserProfile>({
  id: true,
  email: '',
  firstName: '',
  lastName: '',
  address: '',
  address2: '',
  city: '',
  province: '',
  country: '',
  postal: '',
  birthday: '',
  mobile: '',
  is_phone_verified: false,
  branch_id: true,
  creditBalance: 0,
  language: '',
  age: true,
  is_subscribed: false,
});

/** During sign-up only some fields are known. The server keeps those that aren't sent. */
type ProfileChange = Partial<UserProfile> & Pick<UserProfile, 'language'>;

/** The app keeps a language with its country, as "fr-CA"; the server has the language alone. */
const parseUserDTOtoUser = (user: UserDTO) => ({
  ...profile.toApp(user),
  hasAddress: isAddressFinished(user),
  language: [user.language || 'en', user.country].filter(Boolean).join('-'),
});
/** Only the unit of an address can be emptied. Any other empty text was never told, and the server has null for it. */
const isTold = ([name, value]: [string, unknown]) => value !== '' || name === 'address2';

const parseUsertoUserDTO = (user: ProfileChange) => ({
  ...profile.toServer(Object.fromEntries(Object.entries(user).filter(isTold)) as ProfileChange),
  language: user.language.slice(0, 2),
});

export const UserService = {
  parseUserDTOtoUser,
  parseUsertoUserDTO,
  register: (username: string, password: string, velko_referrer_id: string | null = null) =>
    HttpClient.post<KeyReply>(API.USER_REGISTRATION, {
      username,
      password1: password,
      password2: password,
      velko_referrer_id,
    }),
  retrieve: async () => {
    const users = ensureArray(HttpClient.get<UserDTO[]>(API.GET_USER_RECORD));
    return parseUserDTOtoUser(await saved(users.then(([user]) => user)));
  },
  updateFirstAndLastName: (first_name?: string, last_name?: string) =>
    HttpClient.put(API.UPDATE_PROFILE, { first_name, last_name }),
  /** Writes all that it is given. `changeProfile` changes some fields of a record that may be newer elsewhere. */
  update: async (user: ProfileChange) => {
    const sent = parseUsertoUserDTO(user) as UserDTO;
    return parseUserDTOtoUser(await updated(HttpClient.put(API.UPDATE_PROFILE, sent), sent));
  },
};
