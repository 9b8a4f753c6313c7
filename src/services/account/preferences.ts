import { changeProfile } from './profile';
import { getSessionSignal } from '@/services/http/session';
import { updateShowLoadingChangeLanguage } from '@/state/slices/ui';
import { updateSubscribed, updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';
import { switchLanguage } from '@/state/translation';

const { dispatch, getState } = store;

/** Switches the app's language and saves it on the account. The signed-in area is hidden meanwhile and then starts anew. */
export const changeLanguage = async (locale: string) => {
  dispatch(updateShowLoadingChangeLanguage(true));
  try {
    switchLanguage(locale);
    dispatch(updateUserRecord(await changeProfile({ language: locale })));
  } catch {
    // The phone keeps the new language although the account has the old one.
  } finally {
    dispatch(updateShowLoadingChangeLanguage(false));
  }
};

/** Moves the switch at once, and back if the server doesn't save it. */
export const toggleMarketingEmails = async () => {
  const wasSubscribed = Boolean(getState().user.is_subscribed);
  const session = getSessionSignal();
  dispatch(updateSubscribed(!wasSubscribed));
  try {
    await changeProfile({ is_subscribed: !wasSubscribed });
  } catch {
    // After a logout the switch is the next customer's.
    if (!session.aborted) dispatch(updateSubscribed(wasSubscribed));
  }
};
