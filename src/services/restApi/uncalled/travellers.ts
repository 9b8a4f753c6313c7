import { checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readStored } from '@/services/http/replies';
import {
  detailsOf,
  TravellersApi as CalledApi,
  type PersonalDetails,
} from '@/services/restApi/travellers';
import type { PersonId, Traveller } from '@/domain/people';
import { dayOf } from '@/domain/quoteBodies/days';

const saveTraveller = (url: string, method: 'POST' | 'PUT', traveller: PersonalDetails) =>
  checkedQuery(readStored<Traveller>, url, method, {
    ...detailsOf(traveller),
    postal: traveller.postal.replace(/\s/g, ''),
    birthday: dayOf(traveller.birthday),
  });

export const TravellersApi = {
  getInsurers: CalledApi.getTravellers,
  getTraveller: (id: PersonId) => checkedQuery(readStored<Traveller>, API.GET_TRAVELLER(id)),
  addTraveller: (traveller: PersonalDetails) => saveTraveller(API.ADD_TRAVELLER, 'POST', traveller),
  editTraveller: (traveller: PersonalDetails & { id: PersonId }) =>
    saveTraveller(API.EDIT_TRAVELLER(traveller.id), 'PUT', traveller),
  deleteTraveller: (id: PersonId) => command(API.DELETE_TRAVELLER(id), 'DELETE'),
};
