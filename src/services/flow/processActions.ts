import { generatePolicy } from './providerHooks';
import { CustomService } from '@/services/api/customService';
import { explainSilence } from '@/services/http/httpClient';
import type { FlowNavigator } from '@/domain/flow/navigator';
import type { ApiRequestItem, FlowAction } from '@/domain/productLines';
import { sleep } from '@/domain/sleep';
import { insertApiResponse } from '@/state/slices/apiResponse';
import { updateIsLoading } from '@/state/slices/ui';
import { store } from '@/state/store';

/** All together or nothing: a screen never stands on half of what it needs. */
const request = async (items: readonly ApiRequestItem[]) => {
  if (!items.length) throw new Error('There is nothing to request.');
  const replies = await Promise.all(items.map((item) => CustomService.execute(item)));
  items.forEach(({ cache_id: code }, index) => {
    if (code) store.dispatch(insertApiResponse({ code, data: replies[index] }));
  });
};

const wait = ({ time }: { time: number }) => {
  if (!time) throw new Error('A delay needs a time.');
  return sleep(time);
};

export const ProcessActions = {
  /**
   * Carries out what configuration lists, one after the other. When something fails the customer ends on the screen that
   * began the list, or leaves it if the list was to fill that screen; the overlay goes, and the promise rejects.
   */
  execute: async (actions: readonly FlowAction[], navigation?: FlowNavigator) => {
    if (!actions.length) throw new Error('There is nothing to do.');
    let hasMovedOn = false;
    try {
      for (const { next_screen, api_request, loading, delay, policy } of actions) {
        if (next_screen?.screen_name) {
          navigation?.push(next_screen.screen_name, { ...next_screen.params });
          hasMovedOn = true;
        }
        if (api_request) await request(api_request);
        if (loading) store.dispatch(updateIsLoading(loading.show));
        if (delay) await wait(delay);
        if (policy?.generatePolicy) await generatePolicy();
      }
    } catch (error) {
      explainSilence(error);
      if (hasMovedOn || !actions.some((action) => 'next_screen' in action)) navigation?.stepBack();
      store.dispatch(updateIsLoading(false));
      throw error;
    }
  },
};
