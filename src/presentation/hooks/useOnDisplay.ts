import { useEffect, useEffectEvent } from 'react';
import { explainFailure } from '@/services/http/httpClient';

/**
 * Calls `begin` once when the component mounts, and not again when the screen regains focus. If it calls the server and that
 * fails, a toast says why.
 */
export const useOnDisplay = (begin: () => unknown) => {
  const onDisplay = useEffectEvent(begin);
  useEffect(() => {
    void Promise.resolve(onDisplay()).catch(explainFailure);
  }, []);
};
