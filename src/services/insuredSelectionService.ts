import { HttpClient } from './httpClient';
import { path } from './path';
import type { EligibilityResponse } from '@/domain/eligibility';

export const InsuredSelectionService = {
  /** Who of the account may buy a provider's product. */
  userEligibility: (providerId: string, productGroupId: string) =>
    HttpClient.get<EligibilityResponse>(path`/user/eligibility/${providerId}/${productGroupId}`),
};
