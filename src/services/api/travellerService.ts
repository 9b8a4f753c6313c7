import { API } from '@/services/http/endpoints';
import {
  HttpClient,
  isUnanswered,
  ensureArray,
  ensureDeleted,
  saved,
} from '@/services/http/httpClient';
import type { Traveller } from '@/domain/people';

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

const identity = ['first_name', 'last_name', 'birthday'] as const;

export const TravellerService = {
  retrive: () => ensureArray(HttpClient.get<Traveller[]>(API.GET_TRAVELLERS)),
  register: (traveller: TravellerDetails) =>
    saved(
      HttpClient.post<Traveller>(API.ADD_TRAVELLER, {
        ...withPostal(traveller),
        address2: traveller.address2 === null ? '' : traveller.address2,
      }),
    ).catch(async (error: unknown) => {
      if (!isUnanswered(error)) throw error;
      // Only the reply may be lost: whoever is on the account must not be put there again.
      const people = await TravellerService.retrive().catch(() => []);
      const known = people.find((person) =>
        identity.every((key) => person[key] === traveller[key]),
      );
      if (!known) throw error;
      return known;
    }),
  updateMember: (traveller: TravellerDetails & Pick<Traveller, 'id'>) =>
    saved(HttpClient.put<Traveller>(API.EDIT_TRAVELLER(traveller.id), withPostal(traveller))),
  deleteMember: (travellerId: number) => ensureDeleted(API.DELETE_TRAVELLER(travellerId)),
};
