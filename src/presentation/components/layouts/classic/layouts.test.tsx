import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { ClassicScreenLayout, type ClassicScreenLayoutProps } from './ClassicScreenLayout';
import { PricedFlowLayout } from './PricedFlowLayout';
import { theme } from '@/presentation/theme';
import { convertToCurrency } from '@/state/rules/money';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

const speak = (locale: string) => {
  store.dispatch(updateActiveLanguage(locale));
  setActiveTranslation(locale, {});
};
beforeEach(() => speak('en-CA'));

const noInsets = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const show = (page: ReactElement) =>
  render(
    <SafeAreaProvider initialMetrics={noInsets}>
      <Provider store={store}>
        <ThemeProvider theme={theme}>{page}</ThemeProvider>
      </Provider>
    </SafeAreaProvider>,
  );

test.each<[ClassicScreenLayoutProps['navStyle'], string[]]>([
  ['back-close', ['Go Back', 'Close']],
  ['close', ['Close']],
  ['back', ['Go Back']],
  ['spaced', []],
])('navigation "%s" offers %j', (navStyle, expected) => {
  const act = jest.fn();
  show(<ClassicScreenLayout navStyle={navStyle} navBackAction={act} navCloseAction={act} />);
  const offered = ['Go Back', 'Close'].filter((name) => screen.queryByRole('button', { name }));
  expect(offered).toEqual(expected);
});

test.each<[string, string | number, string, string]>([
  ['en-CA', 1234.5, '', '$ 1,234.50'],
  ['en-US', 4, ' / mo', '$ 4.00 / mo'],
  ['fr-CA', 1234.5, ' / mois', '1 234,50 $ / mois'],
  ['en-CA', '--', '', '$ --.'],
])('%s shows the price %s%s as "%s"', (locale, price, suffix, expected) => {
  speak(locale);
  show(
    <PricedFlowLayout
      fixedButtonTextWithPrice={convertToCurrency(price)}
      fixedButtonSuffixText={suffix}
    />,
  );
  screen.getByText(expected);
});

test('a price shares its place with one button that acts only while it may', () => {
  const buy = jest.fn();
  const page = (disabled: boolean) => (
    <PricedFlowLayout
      fixedButtonText="Continue"
      fixedButtonTextWithPrice="$4.00"
      fixedButtonAction={buy}
      fixedButtonDisabled={disabled}
    />
  );
  show(page(true));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(buy).not.toHaveBeenCalled();
  screen.unmount();
  show(page(false));
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(buy).toHaveBeenCalledTimes(1);
});
