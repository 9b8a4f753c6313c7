import { generatePolicy } from './providerHooks';
import { CustomService } from '@/services/api/customService';
import { checked, explainSilence } from '@/services/http/httpClient';
import { readQuestionnaire } from '@/services/http/replies';
import type { FlowNavigator } from '@/domain/flow/navigator';
import type { ApiRequestItem, FlowAction } from '@/domain/productLines';
import { sleep } from '@/domain/sleep';
import { insertApiResponse } from '@/state/slices/apiResponse';
import { updateIsLoading } from '@/state/slices/ui';
import { store } from '@/state/store';

type Step<Name extends keyof FlowAction> = NonNullable<FlowAction[Name]>;

export const NextScreen = {
  /** Pushes the route, also when one of that name is open already. */
  execute: async ({ screen_name, params }: Step<'next_screen'>, navigation?: FlowNavigator) => {
    if (!screen_name) throw new Error('The next screen needs a name.');
    navigation?.push(screen_name, { ...params });
  },
};

/** Questionnaires are checked like those that the app asks for by itself: a screen will read them. */
const send = (item: ApiRequestItem) =>
  item.uri.includes('provider/questionnaire/')
    ? checked(CustomService.execute(item), readQuestionnaire)
    : CustomService.execute(item);

export const ApiRequest = {
  /** Sends all requests at once, and stores the replies only if all succeed. */
  execute: async (items: readonly ApiRequestItem[]) => {
    if (!items.length) throw new Error('There is nothing to request.');
    const replies = await Promise.all(items.map(send));
    items.forEach(({ cache_id: code }, index) => {
      if (code) store.dispatch(insertApiResponse({ code, data: replies[index] }));
    });
  },
};

export const Loading = {
  execute: ({ show }: Step<'loading'>) => void store.dispatch(updateIsLoading(show)),
};

export const Delay = {
  execute: async ({ time }: Step<'delay'>) => {
    if (!time) throw new Error('A delay needs a time.');
    await sleep(time);
  },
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
          await NextScreen.execute(next_screen, navigation);
          hasMovedOn = true;
        }
        if (api_request) await ApiRequest.execute(api_request);
        if (loading) Loading.execute(loading);
        if (delay) await Delay.execute(delay);
        if (policy?.generatePolicy) await generatePolicy();
      }
    } catch (error) {
      explainSilence(error);
      if (hasMovedOn || !actions.some((action) => 'next_screen' in action)) navigation?.stepBack();
      Loading.execute({ show: false });
      throw error;
    }
  },
};
