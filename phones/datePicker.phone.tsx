import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { dayjs } from '@/domain/dates';
import { datePicker } from '@/platform/datePicker/fake';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { theme } from '@/presentation/theme';
import { toggleDateOpen } from '@/state/slices/ui';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

test('Android’s dialog closes with its date; the iOS wheel reports each turn until it is closed', () => {
  jest.useFakeTimers();
  setActiveTranslation('en-CA', {});
  const onDate = jest.fn();
  render(
    <SafeAreaProvider>
      <Provider store={store}>
        <ThemeProvider theme={theme}>
          <ClassicScreenLayout navStyle="spaced" datePickerAction={onDate} />
        </ThemeProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  const picker = () => screen.UNSAFE_queryByType(datePicker.Picker);
  expect(picker()).toBeNull();

  // The page stays open past midnight.
  jest.setSystemTime(dayjs().add(1, 'day').toDate());
  act(() => void store.dispatch(toggleDateOpen()));
  expect(picker()?.props.maximumDate).toEqual(new Date());
  expect(picker()?.props.date).toEqual(new Date(2000, 0, 1));
  const picked = new Date(1990, 2, 15);
  fireEvent(picker()!, 'pick', picked);
  expect(onDate.mock.calls).toEqual([[picked]]);

  if (Platform.OS === 'ios') fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => jest.advanceTimersByTime(1000));
  expect(picker()).toBeNull();
});
