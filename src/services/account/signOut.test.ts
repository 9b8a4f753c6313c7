import { registerDevice } from './accountLoads';
import { toggleMarketingEmails } from './preferences';
import { logout } from './signOut';
import { chat } from '@/platform/chat/fake';
import { cookies } from '@/platform/cookies/fake';
import { pdf } from '@/platform/pdf/fake';
import { share } from '@/platform/share/fake';
import { sleep } from '@/domain/sleep';
import { HttpClientConfig } from '@/services/http/session';
import { server } from '@/services/http/fakeServer';
import { SupportChat } from '@/services/supportChat';
import { insertAnswers } from '@/state/slices/answers';
import { updateNewPetName } from '@/state/slices/pet';
import { addUrlPdf } from '@/state/slices/policies';
import { updateNewRenterCity } from '@/state/slices/renter';
import { updateCountryResidence } from '@/state/slices/settings';
import { updateInputFirstName } from '@/state/slices/travellers';
import {
  holdLoading,
  releaseLoading,
  updateIsLoading,
  updateMissedMessageCount,
  updateShowModalClaims,
} from '@/state/slices/ui';
import { updateSubscribed } from '@/state/slices/user';
import {
  updatePushNotification,
  updateToken,
  updateZendeskToken,
} from '@/state/slices/userAppInfo';
import { createStore, persistor, store } from '@/state/store';

test('A logout leaves nothing of the customer in the store or in storage, and keeps the phone’s settings', async () => {
  store.dispatch(updateCountryResidence('US'));
  store.dispatch(updatePushNotification('this phone'));
  logout();
  const signedOut = store.getState();

  HttpClientConfig.setToken('secret');
  for (const action of [
    updateToken('secret'),
    updateZendeskToken('secret'),
    updateSubscribed(true),
    updateInputFirstName('Luc'),
    updateNewPetName('Rex'),
    updateNewRenterCity('Austin'),
    insertAnswers({ code: 'health', answers: ['q1a1'] }),
    addUrlPdf(1, 'https://agency.example/1.pdf'),
    updateMissedMessageCount(3),
    updateShowModalClaims('travel'),
    updateIsLoading(true),
  ]) {
    store.dispatch(action);
  }
  persistor.flush();
  cookies.clear.mockClear();
  share.removeDocuments.mockClear();
  pdf.clearCache.mockClear();
  chat.countUnread.mockResolvedValueOnce(2);
  const underWay = [toggleMarketingEmails(), SupportChat.getUnreadMessageCount(store.dispatch)];
  logout();
  await Promise.all(underWay);

  expect(store.getState()).toEqual(signedOut);
  expect(createStore().getState()).toMatchObject({
    settings: { countryResidence: 'US' },
    userAppInfo: { token: null, zendeskToken: null, pushNotification: 'this phone' },
    travellers: signedOut.travellers,
  });
  expect(cookies.clear).toHaveBeenCalled();
  expect(share.removeDocuments).toHaveBeenCalled();
  expect(pdf.clearCache).toHaveBeenCalled();
});

test('A sign-out that happens inside a step leaves its loading overlay on', () => {
  store.dispatch(holdLoading());
  logout();
  expect(store.getState().ui.isLoading).toBe(true);
  store.dispatch(releaseLoading());
  expect(store.getState().ui.isLoading).toBe(false);
});

test('A device registration that waits for an earlier one is not sent after the logout', async () => {
  HttpClientConfig.setToken('marie');
  server.mockClear();
  let answer = () => {};
  server.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = () => resolve({});
    }),
  );
  registerDevice(null);
  registerDevice('push token');
  await sleep(0);
  logout();
  answer();
  await sleep(0);
  expect(server).toHaveBeenCalledTimes(1);

  HttpClientConfig.setToken('paul');
  registerDevice('push token');
  await sleep(0);
  expect(server).toHaveBeenCalledTimes(2);
});
