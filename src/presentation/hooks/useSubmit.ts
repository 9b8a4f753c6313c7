import { isAxiosError } from 'axios';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { explainSilence, showFailure, showUnreachable } from '@/services/http/httpClient';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';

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
        showUnreachable();
        return;
      }
      dispatch(updateIsLoading(true));
      await send(...args);
    } catch (error) {
      if (!isAxiosError(error)) {
        showFailure();
        throw error;
      }
      explainSilence(error);
    } finally {
      dispatch(updateIsLoading(false));
      isUnderWay.current = false;
    }
  };
};
