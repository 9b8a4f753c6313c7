import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Keyboard } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { FittedInsets } from './FittedWindow';
import { appWindow } from '@/presentation/theme/window';

test('in a window half as wide, the system’s bars and the keyboard take twice as many of the app’s points', () => {
  const bars = { top: 59, right: 0, bottom: 34, left: 0 };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaInsetsContext value={bars}>
      <FittedInsets>{children}</FittedInsets>
    </SafeAreaInsetsContext>
  );
  const { result } = renderHook(useSafeAreaInsets, { wrapper });
  expect(result.current).toEqual(bars);

  const window = { ...appWindow, width: appWindow.width / 2 };
  act(() => DeviceEventEmitter.emit('didUpdateDimensions', { window }));
  expect(result.current).toEqual({ top: 118, right: 0, bottom: 68, left: 0 });
  const listener = jest.fn();
  Keyboard.addListener('keyboardDidShow', listener);
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 300 } });
  expect(listener).toHaveBeenCalledWith({ endCoordinates: { screenY: 600 } });
});
