import { useEffect } from 'react';
import { storage } from '@/platform/storage';
import { dropCaches, persistor, store } from '@/state/store';

const key = '@FAILED_START';

/** An app that has rendered for this long has started. */
const provenAfter = 5000;

/** The second failure in a row drops the saved caches: a damaged one would otherwise break every start. */
export const countFailedStart = () => {
  if (!storage.read(key)) {
    storage.write(key, 'once');
    return;
  }
  store.dispatch(dropCaches());
  persistor.flush();
};

/** Resets the count once the calling component has stayed mounted for a while. */
export const useForgetFailedStarts = () => {
  useEffect(() => {
    const timer = setTimeout(() => storage.remove(key), provenAfter);
    return () => clearTimeout(timer);
  }, []);
};
