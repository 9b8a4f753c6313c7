import { API } from '@/services/http/endpoints';
import { checked, HttpClient } from '@/services/http/httpClient';
import type { EligibilityResponse } from '@/domain/eligibility';

export const InsuredSelectionService = {
  /** Who of the account may buy a provider's product. For renters insurance the reply can name nobody, or be empty. */
  userEligibility: (providerId: string, productGroupId: string) =>
    checked(
      HttpClient.get<Partial<EligibilityResponse>>(
        API.GET_ELIGIBLE_PERSONS(providerId, productGroupId),
      ),
      (reply): EligibilityResponse | undefined => {
        const persons = reply.persons ?? (productGroupId === 'renter' ? [] : undefined);
        return Array.isArray(persons) ? { ...reply, persons } : undefined;
      },
    ),
};
