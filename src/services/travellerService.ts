import { API } from './endpoints';
import { HttpClient, list, saved } from './httpClient';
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

export const TravellerService = {
  retrive: () => list(HttpClient.get<Traveller[]>(API.GET_TRAVELLERS)),
  register: (traveller: TravellerDetails) =>
    saved(
      HttpClient.post<Traveller>(API.ADD_TRAVELLER, {
        ...withPostal(traveller),
        address2: traveller.address2 === null ? '' : traveller.address2,
      }),
    ),
  updateMember: (traveller: TravellerDetails & Pick<Traveller, 'id'>) =>
    saved(HttpClient.put<Traveller>(API.EDIT_TRAVELLER(traveller.id), withPostal(traveller))),
  deleteMember: (travellerId: number) => HttpClient.delete(API.DELETE_TRAVELLER(travellerId)),
};
