import { isAxiosError } from 'axios';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { explainSilence, showFailure, showUnreachable } from '@/services/http/httpClient';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';

/**
 * Wraps a button's handler that calls the server. It dismisses the keyboard, checks the connection, shows the loading
 * overlay and ignores further presses until `send` has finished. If a request fails, a toast says why and the button works
 * again.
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
    // An old error toast would look like the result of this attempt.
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
