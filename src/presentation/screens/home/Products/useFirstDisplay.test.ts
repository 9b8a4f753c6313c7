import { renderHook } from '@testing-library/react-native';
import { enablePush } from './enablePush';
import { useFirstDisplay } from './useFirstDisplay';
import { settings } from '@/config/settings';
import { analytics } from '@/platform/analytics/fake';
import { chat } from '@/platform/chat/fake';
import { payments } from '@/platform/payments';
import { push } from '@/platform/push/fake';
import { server } from '@/services/http/fakeServer';
import { store } from '@/state/store';

test('a push token that couldn’t be had is fetched at the next start, and everybody who sends messages gets it', async () => {
  jest.useFakeTimers();
  const start = async () => {
    server.mockClear();
    renderHook(useFirstDisplay, { initialProps: 'CA' }).unmount();
    await jest.advanceTimersByTimeAsync(1000);
    return server.mock.calls
      .filter(([{ url }]) => url?.startsWith('/device/info'))
      .map(([{ body }]) => (body as { data: { push_token: string | null } }).data.push_token);
  };
  push.requestToken.mockResolvedValueOnce(null);
  await enablePush();
  expect(await start()).toEqual([null]);
  expect(chat.setPushToken).not.toHaveBeenCalled();

  push.findToken.mockResolvedValueOnce('late');
  expect(await start()).toEqual([null, 'late']);
  expect(store.getState().userAppInfo.pushNotification).toBe('late');
  expect(analytics.cleverTap.registerForPush.mock.calls).toEqual([['late']]);
  expect(chat.setPushToken.mock.calls).toEqual([['late']]);

  expect(await start()).toEqual(['late']);
  expect(push.findToken.mock.calls).toEqual([[true], [true]]);
});

test('who moves to the other country pays on its account, without a restart', () => {
  jest.replaceProperty(settings, 'stripeKeyUs', 'pk_us');
  const { rerender, unmount } = renderHook(useFirstDisplay, { initialProps: 'CA' });
  rerender('US');
  unmount();
  expect(payments.start).toHaveBeenLastCalledWith(
    expect.objectContaining({ publishableKey: 'pk_us' }),
  );
});
