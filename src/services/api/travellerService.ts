import { addOnce } from '@/services/http/addOnce';
import { API } from '@/services/http/endpoints';
import { HttpClient, ensureArray, ensureDeleted, updated } from '@/services/http/httpClient';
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

const retrive = async () =>
  (await ensureArray(HttpClient.get<Traveller[]>(API.GET_TRAVELLERS))).map(toTraveller);

const updateMember = async (traveller: TravellerDetails & Pick<Traveller, 'id'>) =>
  toTraveller(
    await updated<Traveller>(
      HttpClient.put(API.EDIT_TRAVELLER(traveller.id), withPostal(traveller)),
      traveller as Traveller,
    ),
  );

/** Only the server knows the age of somebody new: the form has 0. */
const withoutAge = (traveller: TravellerDetails) =>
  ({ ...traveller, age: undefined }) as unknown as Traveller;

const register = addOnce<TravellerDetails, Traveller>({
  // The server may send names without the blanks around them, and a birthday as a date-time.
  identityOf: ({ first_name, last_name, birthday }) => [
    first_name?.trim(),
    last_name?.trim(),
    birthday && dayOf(birthday),
  ],
  retrieve: retrive,
  add: async (traveller) =>
    toTraveller(
      await updated(
        HttpClient.post<Traveller>(API.ADD_TRAVELLER, {
          ...withPostal(traveller),
          address2: traveller.address2 === null ? '' : traveller.address2,
        }),
        withoutAge(traveller),
      ),
    ),
  correct: ({ id, owner }, traveller) => updateMember({ ...withoutAge(traveller), id, owner }),
});

export const TravellerService = {
  retrive,
  register,
  updateMember,
  deleteMember: (travellerId: number) => ensureDeleted(API.DELETE_TRAVELLER(travellerId)),
};
