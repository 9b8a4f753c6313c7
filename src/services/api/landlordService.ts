import { API } from '@/services/http/endpoints';
import { HttpClient, ensureDeleted, saved } from '@/services/http/httpClient';
import type { InterestedParty } from '@/domain/people';

/** The landlord as an interested party of a renters policy. */
export const LandlordService = {
  insert: (policyId: number, party: InterestedParty) =>
    saved(HttpClient.post<InterestedParty>(API.ADD_INTERESTED_PARTY(policyId), party)),
  update: (partyId: number, party: InterestedParty) =>
    HttpClient.put(API.UPDATE_INTERESTED_PARTY(partyId), party),
  delete: (partyId: number) => ensureDeleted(API.DELETE_INTERESTED_PARTY(partyId)),
};
