import { loads } from './accountLoads';
import { changeProfile, saveProfile } from './profile';
import { getSessionSignal } from '@/services/http/session';
import { updateShowLoadingChangeLanguage } from '@/state/slices/ui';
import { updateSubscribed } from '@/state/slices/user';
import { store } from '@/state/store';
import { switchLanguage } from '@/state/translation';

const { dispatch, getState } = store;

/** Switches the app's language and saves it on the account. The signed-in area is hidden meanwhile and then starts anew. */
export const changeLanguage = async (locale: string) => {
  dispatch(updateShowLoadingChangeLanguage(true));
  try {
    switchLanguage(locale);
    await saveProfile({ language: locale });
  } catch {
    // The phone keeps the new language although the account has the old one.
  } finally {
    dispatch(updateShowLoadingChangeLanguage(false));
  }
};

let pendingPresses = 0;
/** As the agency last confirmed it. */
let isSubscribed = false;

/** Moves the switch at once. If the last of several presses isn't saved, it goes back to what the agency has. */
export const toggleMarketingEmails = async () => {
  const wanted = !getState().user.is_subscribed;
  const session = getSessionSignal();
  if (!pendingPresses) isSubscribed = !wanted;
  pendingPresses += 1;
  dispatch(updateSubscribed(wanted));
  const isSaved = await changeProfile({ is_subscribed: wanted }).then(
    () => true,
    () => false,
  );
  pendingPresses -= 1;
  if (isSaved) isSubscribed = wanted;
  // After a logout the switch is the next customer's.
  if (pendingPresses || session.aborted) return;
  // Also after a success: a record from before the press may have arrived meanwhile.
  dispatch(updateSubscribed(isSubscribed));
  // Perhaps only the reply was lost.
  if (!isSaved) await loads.user().catch(() => undefined);
};
