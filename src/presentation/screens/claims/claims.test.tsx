import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { ClaimCard } from './Claims/ClaimCard';
import { EmergencyButton } from './Claims/Emergency';
import { ReportClaimModal } from './ReportClaimModal';
import { theme } from '@/presentation/theme';
import { builtInTranslations } from '@/config/texts';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

const show = (element: ReactElement) =>
  render(
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
          {element}
        </SafeAreaInsetsContext>
      </ThemeProvider>
    </Provider>,
  );

beforeEach(() => setActiveTranslation('en-CA', builtInTranslations));

test('An unknown claim type shows the travel title and no insurer', () => {
  show(<ReportClaimModal claimType="boats" close={jest.fn()} />);
  expect(screen.getByText('Travel')).toBeTruthy();
  expect(screen.getAllByRole('button')).toEqual([screen.getByRole('button', { name: 'Close' })]);
});

test('A disabled card or emergency button ignores presses', async () => {
  const onClick = jest.fn();
  show(
    <>
      <ClaimCard claimType="travel" disabled onClick={onClick} />
      <EmergencyButton text="911" icon="emergencyphone911" disabled onClick={onClick} />
    </>,
  );
  for (const button of screen.getAllByRole('button')) await userEvent.press(button);
  expect(onClick).not.toHaveBeenCalled();
});
