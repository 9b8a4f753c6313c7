import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TravelCAStack } from './TravelCAStack';
import { TravellerQuestionnaireStack } from './TravellerQuestionnaireStack';
import type { CrossSellMeta } from '@/domain/payments';
import type { ProviderQuestion, ProviderQuestionnaire } from '@/domain/questionnaires';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import { openRoute } from '@/presentation/navigation/flowFixtures';
import { updateActiveLanguage } from '@/state/slices/internationalization';
import { updateCrossSellPurchaseList } from '@/state/slices/policy';
import {
  updatePandemicHealthQuestions,
  updatePostDepartureQuestions,
} from '@/state/slices/questionnaire';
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

const question: ProviderQuestion = {
  code: 'GPD-Q1',
  type: 'yesNo',
  content: { en: 'Is everybody well?' },
  answers: [],
};
const yesNo = ['Yes', 'No'].map((en, place) => ({ code: `q2a${place + 1}`, text: { en } }));

test.each([
  ['GoodHealth', 'a list of answers', updatePostDepartureQuestions([question])],
  [
    'CovidQ1',
    'a heading',
    updatePandemicHealthQuestions({
      questions: [question, { ...question, answers: yesNo }],
    } as ProviderQuestionnaire),
  ],
])('%s can be answered without %s', (route, _, load) => {
  store.dispatch(load);
  openRoute(TravelCAStack, route);
  expect(screen.getByRole('heading', { name: 'Is everybody well?' })).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: /^(Yes|No)$/ })).toHaveLength(2);
});

const Medical = createFlowStack<Record<'Q1' | 'TripTravellers', undefined>>({
  Q1: TravelCAStack.screens.Q1 as never,
  TripTravellers: () => () => null,
});

test('who leaves the medical questions keeps nothing that was ticked beside the trip', async () => {
  store.dispatch(updateCrossSellPurchaseList([{ crossSell: { id: 1 } } as CrossSellMeta]));
  const shown = openRoute(Medical, 'Q1');
  press('Close');
  press('Yes');
  await waitFor(() => expect(shown()).toBe('TripTravellers'));
  expect(store.getState().policy.crossSellPurchase).toEqual([]);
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
