import { quotePandemicCover } from './travelQuotes';
import { dayjs } from '@/domain/dates';
import { travelTotal } from '@/domain/travel/travelTotal';
import { server } from '@/services/http/fakeServer';
import { pricePandemicCover } from '@/services/travellers/tripPrices';
import { flowClosed } from '@/state/flowClosed';
import { saveHealthAnswer, saveSmokingAnswer } from '@/state/rules/pandemic';
import {
  addTravellerToPolicy,
  updateDepartureStartDate,
  updateFamilyPlan,
  updateFlowType,
} from '@/state/slices/newPolicy';
import {
  updatePandemicFamilySmokingQuestion,
  updatePandemicHealthQuestions,
  updatePandemicUserSmokingQuestion,
} from '@/state/slices/questionnaire';
import { updateCountryResidence } from '@/state/slices/settings';
import { store } from '@/state/store';

const { dispatch, getState } = store;
const travel = () => getState().newPolicy.travel;
const prices = (...pricing: object[]) => ({ body: [{ personId: null, pricing }] });
const plan = { planCode: 'MSHCA_PAN_1', price: 189, coverageLimits: [{ limit: 500_000 }] };
const questionnaire = (code: string) => ({ code, friendly_id: '', version: 1, questions: [] });

/** Answers every question for a customer who turns 60 in some days; 0 is today. */
const answerQuestions = ({ country = 'CA', daysTo60 = 0, isFamily = false } = {}) => {
  flowClosed();
  server.mockReset();
  const birthday = dayjs().add(daysTo60, 'day').subtract(60, 'year').format('YYYY-MM-DD');
  dispatch(updateCountryResidence(country));
  dispatch(updateFlowType('covid-insurance'));
  dispatch(addTravellerToPolicy({ id: 0, birthday, firstName: '', lastName: '', province: '' }));
  dispatch(updateFamilyPlan(isFamily));
  dispatch(updateDepartureStartDate('2027-04-01'));
  dispatch(updatePandemicUserSmokingQuestion(questionnaire('ONE')));
  dispatch(updatePandemicFamilySmokingQuestion(questionnaire('FAMILY')));
  dispatch(updatePandemicHealthQuestions(questionnaire('HEALTH')));
  dispatch(saveSmokingAnswer(getState(), 'q1a1'));
  // The last page is answered twice, as after going back.
  for (const code of ['q2a2', 'q1a2', 'q1a2']) dispatch(saveHealthAnswer(getState(), code));
};

const block = (friendly_id: string, code: string, answers: string[], language?: string) => ({
  friendly_id,
  code,
  data: { answers, language },
});
const sentAnswers = (call: number) =>
  (server.mock.calls[call]?.[0].body as { questionnaires: unknown }).questionnaires;

test.each([
  [
    { country: 'US' },
    [block('smoking_us', 'ONE', ['q1a1']), block('health_us_2', 'HEALTH', ['q2a2', 'q1a2'])],
  ],
  [{ daysTo60: 1, isFamily: true }, [block('smoking', 'FAMILY', ['q1a1'])]],
])('pandemic cover for %j is priced with the answers that apply', async (customer, answers) => {
  answerQuestions(customer);
  server.mockReturnValue(prices(plan));
  expect(await pricePandemicCover()).toBe(true);
  expect(sentAnswers(0)).toEqual(answers);
  expect(travelTotal(travel())).toBe(189);
});

test.each([
  ['has no plan', prices()],
  ['has a plan without a price', prices({ ...plan, price: null })],
  ['is no list', { body: {} }],
])('a pricing reply that %s prices nobody, and says so', async (_, reply) => {
  answerQuestions();
  server.mockReturnValue(reply);
  expect(await pricePandemicCover()).toBe(false);
  expect(travel().travellers[0]?.pricing).toBeUndefined();
  expect(getState().ui.toastStatus).toBe('danger');
});

test('prices that arrive after the flow has closed are dropped', async () => {
  answerQuestions();
  server.mockReturnValue(prices(plan));
  const priced = pricePandemicCover();
  flowClosed();
  expect(await priced).toBe(false);
  expect(travel().travellers).toEqual([]);
});

test('the summary opens after a quote, but not after a refused change of it', async () => {
  answerQuestions();
  const quote = { id: 7, reference_number: 'R7', expiry_date_utc: '2028-03-31T23:59:59Z' };
  server
    .mockReturnValueOnce(prices(plan))
    .mockReturnValueOnce({ body: quote })
    .mockReturnValueOnce({ body: { id: 3, items: [] } })
    .mockReturnValueOnce({ status: 400 });
  const navigate = jest.fn();
  await pricePandemicCover();

  await quotePandemicCover({ navigate });
  expect(sentAnswers(1)).toEqual([
    block('smoking', 'ONE', ['q1a1'], 'en'),
    block('health_2', 'HEALTH', ['q2a2', 'q1a2'], 'en'),
  ]);
  expect(travel()).toMatchObject({ quoteId: 7, departureEndDate: '2028-03-31' });

  await quotePandemicCover({ navigate });
  expect(server.mock.lastCall?.[0].url).toContain('/msh/update/7');
  expect(navigate.mock.calls).toEqual([['quote-summary']]);
});
