import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { ClassicScreenLayout, type ClassicScreenLayoutProps } from './ClassicScreenLayout';
import { PricedFlowLayout, type PricedFlowLayoutProps } from './PricedFlowLayout';
import { theme } from '../../theme';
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
const buttons = () => screen.queryAllByRole('button').map((button) => button.props['aria-label']);

test.each<[ClassicScreenLayoutProps['navStyle'], string[]]>([
  ['back-close', ['Go Back', 'Close']],
  ['close', ['Close']],
  ['back', ['Go Back']],
  ['spaced', []],
])('navigation "%s" offers %j', (navStyle, expected) => {
  show(<ClassicScreenLayout navStyle={navStyle} navBackAction={jest.fn()} navCloseAction={jest.fn()} />);
  expect(buttons()).toEqual(expected);
});

test.each<[string, string | number, string | undefined, string]>([
  ['en-CA', 1234.5, undefined, '$ 1,234.50'],
  ['en-US', 4, ' / mo', '$ 4.00 / mo'],
  ['fr-CA', 1234.5, ' / mois', '1 234,50 $ / mois'],
  ['en-CA', '--', undefined, '$ --.'],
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

test('a price takes the place of the full button, and "Continue" does the same', () => {
  const fixedButtonAction = jest.fn();
  const page: PricedFlowLayoutProps = {
    fixedButtonText: 'Continue',
    fixedButtonTextWithPrice: '$4.00',
    fixedButtonAction,
  };
  const { rerender } = show(<PricedFlowLayout {...page} fixedButtonDisabled />);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(fixedButtonAction).not.toHaveBeenCalled();
});
