import { loads } from '@/services/account/accountLoads';
import { explainSilence } from '@/services/http/httpClient';
import { getAvailableStates } from '@/state/rules/countrySettings';

export const hasServedRegions = () => getAvailableStates().length > 0;

/**
 * Loads the served provinces and states if the start-up didn't get them: without them every one would count as unserved.
 * Returns false if that fails; the customer has then been told why.
 */
export const ensureServedRegions = async () => {
  try {
    if (!hasServedRegions()) await loads.globalSettings();
    return true;
  } catch (error) {
    explainSilence(error);
    return false;
  }
};
