import * as reactNative from 'react-native';
import { cookies } from './index';

test('React Native is asked to forget all cookies', () => {
  const { Networking } = reactNative as unknown as { Networking: { clearCookies(): void } };
  const clear = jest.spyOn(Networking, 'clearCookies').mockImplementation(() => {});
  cookies.clear();
  expect(clear).toHaveBeenCalledTimes(1);
});
