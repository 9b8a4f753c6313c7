import { fireEvent, screen } from '@testing-library/react-native';
import { TravelCAStack } from './TravelCAStack';
import { TravellerQuestionnaireStack } from './TravellerQuestionnaireStack';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { openRoute } from '@/presentation/navigation/flowFixtures';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

// Taps count at once here.
jest.mock('@/presentation/components/flowPages/ReadFirst', () => ({
  ReadFirst: (require('react-native') as typeof import('react-native')).View,
}));

beforeAll(() => {
  setActiveTranslation('en-CA', {});
  store.dispatch(updateActiveLanguage('en-CA'));
});

const patient = { timeout: 10_000 };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('the quiz keeps one answer for each question, and ends in the summary', async () => {
  openRoute(TravellerQuestionnaireStack, 'ManageQuiz');
  const answer = async (label: string, nextHeading: RegExp) => {
    press(label);
    await screen.findByRole('heading', { name: nextHeading }, patient);
  };
  await answer('0', /last 2 months/);
  await answer('Go Back', /for these conditions/);
  await answer('3+', /last 2 months/);
  await answer('YES', /in all/);
  await answer('2+', /waiting for/);
  await answer('NO', /tobacco/);
  await answer('NO', /Confirm Health Questionnaire/);

  const given = store.getState().questionnaire.travellerAnswers.map((one) => one.answerCode);
  expect(given).toEqual(['q1a4', 'q2a1', 'q3a3', 'q4a2', 'q5a2']);
});

const Declined = createFlowStack<Record<'BindingStop' | 'tab-contact', undefined>>({
  BindingStop: TravelCAStack.screens.BindingStop as never,
  'tab-contact': () => () => null,
});

test.each([
  ['Close', 'BindingStop'],
  ['Got It', 'BindingStop'],
  ['Buy Now', 'BindingStop'],
  ['Contact Now', 'tab-contact'],
])('"%s" on the stop page closes the flow', (control, route) => {
  const closeFlow = jest.fn();
  const shown = openRoute(Declined, 'BindingStop', closeFlow);
  press(control);
  expect([closeFlow.mock.calls.length, shown()]).toEqual([1, route]);
});
