import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { connectivity } from '@/platform/connectivity';
import { explainFailure, showUnreachable } from '@/services/http/httpClient';
import { useAppDispatch } from '@/state/hooks';
import { closeToastStatus, holdLoading, releaseLoading } from '@/state/slices/ui';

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
    // Held, since the next screen may be loading already when this ends.
    dispatch(holdLoading());
    try {
      if (!(await connectivity.isConnected())) {
        showUnreachable();
        return;
      }
      await send(...args);
    } catch (error) {
      explainFailure(error);
    } finally {
      dispatch(releaseLoading());
      isUnderWay.current = false;
    }
  };
};
