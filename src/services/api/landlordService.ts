import { API } from '@/services/http/endpoints';
import { HttpClient, saved } from '@/services/http/httpClient';
import type { InterestedParty } from '@/domain/people';

/** The landlord as an interested party of a renters policy. */
export const LandlordService = {
  insert: (policyId: number, party: InterestedParty) =>
    saved(HttpClient.post<InterestedParty>(API.ADD_INTERESTED_PARTY(policyId), party)),
  update: (partyId: number, party: InterestedParty) =>
    HttpClient.put(API.UPDATE_INTERESTED_PARTY(partyId), party),
  /** "Not found" counts as removed: the reply to an earlier attempt may have been lost. */
  delete: async (partyId: number) => {
    await HttpClient.delete(API.DELETE_INTERESTED_PARTY(partyId), {
      validateStatus: (status) => status < 300 || status === 404,
    });
  },
};
