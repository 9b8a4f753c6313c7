import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { TextPrice } from './TextPrice';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Toast } from '@/presentation/components/overlays/Toast';
import { theme } from '@/presentation/theme';
import { builtInTranslations } from '@/config/texts';
import { store } from '@/state/store';
import { showDanger } from '@/state/toast';
import { setActiveTranslation } from '@/state/translation';

// As on Android, where TalkBack speaks no alert by itself.
jest.mock('@/presentation/theme/device', () => ({
  ...jest.requireActual('@/presentation/theme/device'),
  isIOS: false,
  isAndroid: true,
}));

const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <Provider store={store}>
      <ThemeProvider theme={theme}>{children}</ThemeProvider>
    </Provider>
  </SafeAreaInsetsContext>
);

const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
const spoken = () => announce.mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.useFakeTimers();
  announce.mockClear();
  setActiveTranslation('en-CA', builtInTranslations);
});

test('A toast is spoken', () => {
  render(<Toast />, { wrapper });
  act(() => void showDanger('No connection'));
  expect(spoken()).toEqual(['No connection']);
});

test('A total is spoken as one amount when it changes, unless its page is covered', () => {
  const page = { isFocused: jest.fn(() => true) };
  const priceOf = (value: number) => (
    <NavigationContext value={page as never}>
      <TextPrice currency={{ value, suffix: '/ mo' }} />
    </NavigationContext>
  );
  render(priceOf(351.12), { wrapper });
  screen.rerender(priceOf(372.5));
  page.isFocused.mockReturnValue(false);
  screen.rerender(priceOf(4));
  expect(spoken()).toEqual(['$372.50 / mo']);
});

test('An error below a field is spoken once, however long the customer types on', () => {
  const typed = (year: string) => (
    <DateOfBirthFields
      value={{ month: '', day: '', year }}
      onChange={jest.fn()}
      errors={['Too young']}
    />
  );
  render(typed('2020'), { wrapper }).rerender(typed('2021'));
  expect(spoken()).toEqual(['Too young']);
});

test('A field that shows only a red mark is named when the customer leaves it, and says so itself', () => {
  const typed = (text: string) => (
    <LabeledTextInput label="E-mail" text={text} hasValidation validationTest={() => false} />
  );
  render(typed(''), { wrapper });
  fireEvent(screen.getByLabelText('E-mail'), 'focus');
  screen.rerender(typed('marie@'));
  expect(spoken()).toEqual([]);
  fireEvent(screen.getByLabelText('E-mail'), 'blur');
  expect(spoken()).toEqual(['Not valid: E-mail']);
  fireEvent(screen.getByLabelText('E-mail'), 'focus');
  expect(screen.getByLabelText('E-mail').props.accessibilityHint).toBe('Not valid: E-mail');
});

test('A pasted text that is too long is refused as a whole, and the field says why', () => {
  const onUpdate = jest.fn();
  render(<LabeledTextInput label="Name" text="Ana" maxLength={5} onUpdate={onUpdate} />, {
    wrapper,
  });
  fireEvent.changeText(screen.getByLabelText('Name'), 'Ana Lopez');
  expect(onUpdate).not.toHaveBeenCalled();
  expect(spoken()).toEqual(['Please use at most 5 characters.']);
  fireEvent.changeText(screen.getByLabelText('Name'), 'Anna');
  expect(onUpdate).toHaveBeenCalledWith('Anna');
  expect(screen.queryByRole('alert')).toBeNull();
});
