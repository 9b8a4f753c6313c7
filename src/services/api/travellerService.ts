import { shallowEqual } from 'react-redux';
import { API } from '@/services/http/endpoints';
import {
  HttpClient,
  isUnanswered,
  ensureArray,
  ensureDeleted,
  saved,
} from '@/services/http/httpClient';
import { toTraveller, type Traveller } from '@/domain/people';
import { dayOf } from '@/domain/quoteBodies/days';

/** Visitors also say which countries they come from. */
type TravellerDetails = Partial<Omit<Traveller, 'address2'>> & {
  address2?: string | null;
  citizenship?: string;
  residence?: string;
};

/** Canadian postal codes are kept without their blank. */
const withPostal = <Details extends TravellerDetails>(traveller: Details) => ({
  ...traveller,
  postal: traveller.postal?.replace(' ', ''),
});

/** The server may send a birthday as a date-time. */
const identityOf = ({ first_name, last_name, birthday }: TravellerDetails) => [
  first_name,
  last_name,
  birthday && dayOf(birthday),
];
const isSamePerson = (one: TravellerDetails, other: TravellerDetails) =>
  shallowEqual(identityOf(one), identityOf(other));

const retrive = async () =>
  (await ensureArray(HttpClient.get<Traveller[]>(API.GET_TRAVELLERS))).map(toTraveller);
const findOnAccount = async (traveller: TravellerDetails) =>
  (await retrive()).find((person) => isSamePerson(person, traveller));

const updateMember = async (traveller: TravellerDetails & Pick<Traveller, 'id'>) =>
  toTraveller(
    await saved(HttpClient.put<Traveller>(API.EDIT_TRAVELLER(traveller.id), withPostal(traveller))),
  );

let lastSent: TravellerDetails | undefined;

/**
 * Adds a person to the account, but only once. A customer who lost the connection can't know whether it worked and sends
 * the person again: then the account is read first, and only corrections are saved.
 */
const register = async (traveller: TravellerDetails) => {
  const earlier = lastSent;
  if (earlier && isSamePerson(earlier, traveller)) {
    const known = await findOnAccount(traveller);
    if (known && shallowEqual(earlier, traveller)) return known;
    if (known) return updateMember({ ...traveller, id: known.id, owner: known.owner });
  }
  lastSent = traveller;
  try {
    return toTraveller(
      await saved(
        HttpClient.post<Traveller>(API.ADD_TRAVELLER, {
          ...withPostal(traveller),
          address2: traveller.address2 === null ? '' : traveller.address2,
        }),
      ),
    );
  } catch (error) {
    // Perhaps only the reply was lost.
    const known = isUnanswered(error) && (await findOnAccount(traveller).catch(() => undefined));
    if (!known) throw error;
    return known;
  }
};

export const TravellerService = {
  retrive,
  register,
  updateMember,
  deleteMember: (travellerId: number) => ensureDeleted(API.DELETE_TRAVELLER(travellerId)),
};
