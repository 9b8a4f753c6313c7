import { API } from '@/services/http/endpoints';
import { HttpClient, ensureDeleted, updated } from '@/services/http/httpClient';
import type { InterestedParty } from '@/domain/people';

/** The landlord as an interested party of a renters policy. */
export const LandlordService = {
  /** The landlord is added whatever the reply says, and may lack an id. */
  insert: (policyId: number, party: InterestedParty) =>
    updated(HttpClient.post<InterestedParty>(API.ADD_INTERESTED_PARTY(policyId), party), party),
  update: (partyId: number, party: InterestedParty) =>
    HttpClient.put(API.UPDATE_INTERESTED_PARTY(partyId), party),
  delete: (partyId: number) => ensureDeleted(API.DELETE_INTERESTED_PARTY(partyId)),
};
