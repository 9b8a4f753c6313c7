import { API } from '@/services/http/endpoints';
import { HttpClient, usable } from '@/services/http/httpClient';
import type { EligibilityResponse } from '@/domain/eligibility';

export const InsuredSelectionService = {
  /** Who of the account may buy a provider's product. */
  userEligibility: (providerId: string, productGroupId: string) =>
    usable(
      HttpClient.get<EligibilityResponse>(API.GET_ELIGIBLE_PERSONS(providerId, productGroupId)),
      ({ persons }) => Array.isArray(persons),
    ),
};
