import { loads } from '@/services/account/accountLoads';
import { explainSilence, showFailure } from '@/services/http/httpClient';
import { areAvailableStatesKnown } from '@/state/rules/countrySettings';

/**
 * Loads the served provinces and states if the start-up didn't get them: without them every one would count as unserved.
 * Returns false if that fails; the customer has then been told why.
 */
export const ensureServedRegions = async () => {
  try {
    if (!areAvailableStatesKnown()) await loads.globalSettings();
    if (areAvailableStatesKnown()) return true;
    showFailure();
    return false;
  } catch (error) {
    explainSilence(error);
    return false;
  }
};
