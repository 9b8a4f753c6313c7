import { isAxiosError, isCancel } from 'axios';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { showFailure } from '@/services/httpClient';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';
import { showDanger } from '@/state/toast';

const unreachable = 'Network request failed';

/**
 * The way from a button to the server: the keyboard goes, the overlay comes, and a second press waits for the first. When
 * a request fails the customer has been told why, the screen stays as it was and its button works again.
 */
export const useSubmit = <Args extends unknown[]>(
  send: (...args: Args) => Promise<unknown> | void,
) => {
  const dispatch = useAppDispatch();
  const isUnderWay = useRef(false);

  return async (...args: Args) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    Keyboard.dismiss();
    // What went wrong last time must not stand there as the answer to this try.
    dispatch(closeToastStatus());
    try {
      if (!(await connectivity.isConnected())) {
        showDanger(unreachable);
        return;
      }
      dispatch(updateIsLoading(true));
      await send(...args);
    } catch (error) {
      if (!isAxiosError(error)) {
        showFailure();
        throw error;
      }
      // The client explains replies; without one there was nothing to explain. Signing out drops requests on purpose.
      if (!error.response && !isCancel(error)) showDanger(unreachable);
    } finally {
      dispatch(updateIsLoading(false));
      isUnderWay.current = false;
    }
  };
};
