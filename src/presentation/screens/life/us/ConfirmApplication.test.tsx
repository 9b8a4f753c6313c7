import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { ConfirmApplication } from './ConfirmApplication';
import type { PolicyInsurer } from '@/domain/people';
import type { ProviderQuestionnaire } from '@/domain/questionnaires';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { LifeUSRoutes } from '@/presentation/navigation/lifeUSRoutes';
import { theme } from '@/presentation/theme';
import { goBack } from '@/presentation/navigation/flowFixtures';
import { server } from '@/services/http/fakeServer';
import { keepLifePolicy } from '@/state/rules/lifePurchase';
import { updateInsurerList } from '@/state/slices/newPolicy';
import { updateLifeQuestionanaries } from '@/state/slices/questionnaire';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

type Routes = Pick<LifeUSRoutes, 'Beneficiary' | 'ConfirmApplication'>;

const Opener = () => null;
const Stack = createFlowStack<Routes>({
  Beneficiary: () => Opener,
  ConfirmApplication: () => ConfirmApplication,
});
const noInsets = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const signature1 = {
  questions: [
    {
      code: 'OCCIDENTAL-SIGNATURE-1-Q1',
      answers: [{ text: { en: 'I, {{person.first_name}} {{person.last_name}}, sign' } }],
    },
  ],
} as ProviderQuestionnaire;

const signatures = () =>
  server.mock.calls.map(([sent]) => sent).filter(({ method }) => method === 'PUT');

// React Navigation warns of a callback among a route's parameters.
jest.spyOn(console, 'warn').mockImplementation();

const open = async (...signatureStatuses: number[]) => {
  setActiveTranslation('en-US', {});
  store.dispatch(updateLifeQuestionanaries({ signature1 }));
  store.dispatch(updateInsurerList([{ firstName: 'Ann', lastName: 'Lee' } as PolicyInsurer]));
  keepLifePolicy({ id: 5, insured_persons: [{ id: 7, traveller_id: null, plans: [] }] });
  server.mockReset();
  server.mockImplementation(({ method }) =>
    method === 'PUT' ? { status: signatureStatuses.shift() } : { body: {} },
  );
  const container = createNavigationContainerRef<Routes>();
  render(
    <SafeAreaProvider initialMetrics={noInsets}>
      <Provider store={store}>
        <ThemeProvider theme={theme}>
          <NavigationContainer ref={container}>
            <Stack />
          </NavigationContainer>
        </ThemeProvider>
      </Provider>
    </SafeAreaProvider>,
  );
  const report = jest.fn();
  await act(async () =>
    container.navigate('ConfirmApplication', { handleConfirmApplicationActive: report }),
  );
  return { report, shown: () => container.getCurrentRoute()?.name };
};

test('Going back unticked signs nothing', async () => {
  const { report, shown } = await open();
  await goBack();
  expect([shown(), report.mock.calls, signatures()]).toEqual(['Beneficiary', [[false]], []]);
});

test('Going back ticked signs, and the screen stays until the server has the signature', async () => {
  const { report, shown } = await open(500, 204);
  fireEvent.press(screen.getByRole('checkbox', { name: 'I, Ann Lee, sign' }));
  await goBack();
  await waitFor(() => expect(store.getState().ui.toastActive).toBe(true));
  expect([shown(), report.mock.calls]).toEqual(['ConfirmApplication', []]);

  await goBack();
  await waitFor(() => expect(report.mock.calls).toEqual([[true]]));
  expect(signatures()[1]).toMatchObject({
    url: expect.stringContaining('/policies/person/questionnaire/7?'),
    body: { questionnaires: [{ code: 'OCCIDENTAL-SIGNATURE-1', data: { answers: ['q1a1'] } }] },
  });
});
