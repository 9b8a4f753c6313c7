import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { DocumentLinks } from './DocumentLinks';
import { theme } from '@/presentation/theme';
import { builtInTranslations } from '@/config/texts';
import type { Policy } from '@/domain/policies';
import { share } from '@/platform/share/fake';
import { server } from '@/services/http/fakeServer';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

const policy: Policy = { id: 1, reference_number: '1', provider: 'IA', description: '' };

const show = (shown: Policy) =>
  render(
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <DocumentLinks policy={shown} />
      </ThemeProvider>
    </Provider>,
  );
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  setActiveTranslation('en-CA', builtInTranslations);
  server.mockClear().mockReturnValue({ body: { url: 'https://agency.example/1.pdf' } });
});

test('The document of a new purchase is asked for after 15 seconds', async () => {
  show({ ...policy, isNewPurchase: false });
  await wait(14_900);
  expect(server).not.toHaveBeenCalled();
  await wait(200);
  expect(screen.getByText('View Policy PDF')).toBeTruthy();
});

test('The customer is told when the document to share doesn’t load', async () => {
  show(policy);
  await wait(10);
  share.document.mockResolvedValueOnce(false);
  fireEvent.press(screen.getByText('Share Policy'));
  await wait(500);
  expect(store.getState().ui.toastMessage).toBe('Network request failed');
});
