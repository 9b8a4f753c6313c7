import { RestApi } from '.';
import { server } from '@/services/http/fakeServer';
import { client } from '@/services/http/transport';
import { updateCountryResidence } from '@/state/slices/settings';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

const { life, payment, policy, questionnaire } = RestApi;
const questionnaires = '/provider/questionnaire';

beforeEach(() => {
  server.mockClear();
  store.dispatch(closeToastStatus());
});

test.each<[string, () => Promise<unknown>, string, string]>([
  [
    'pandemic health questions',
    () => questionnaire.getCovidQuestions('US'),
    'US',
    `GET ${questionnaires}/MSH_USA/health_us_2`,
  ],
  [
    'a Canadian’s smoking question',
    () => questionnaire.getCovidSmokingQuestion(),
    'CA',
    `GET ${questionnaires}/MSH_CANADA/smoking`,
  ],
  [
    'an American family’s smoking question',
    () => questionnaire.getCovidSmokingQuestion(true),
    'US',
    `GET ${questionnaires}/MSH_USA/family_smoking_us`,
  ],
  [
    'questions after a Canadian has left',
    () => questionnaire.getPostDepartureQuestions(),
    'CA',
    `GET ${questionnaires}/TUGO/post_departure_questions?lang=en`,
  ],
  [
    'one traveller’s answers confirmed',
    () => questionnaire.confirmAllTravellerAnswers(42),
    'CA',
    'PUT /traveller/confirm-answers?traveller=42',
  ],
])('%s', async (_, call, country, request) => {
  store.dispatch(updateCountryResidence(country));
  await call();
  const [sent] = server.mock.lastCall ?? [];
  expect(`${sent?.method} ${sent?.url?.split(/.device=/)[0]}`).toBe(request);
  expect(sent?.body).toBeUndefined();
});

test.each([
  ['accident-insurance', ['ADD']],
  ['term-life-insurance', ['ADD']],
  ['accident-insurance-usa', undefined],
] as const)('Prices for %s', async (flowType, product_types) => {
  await life.getLifePricing({ flowType, insurers: [], isHealthQuesionsRequired: false });
  expect(server.mock.lastCall?.[0].body).toEqual({
    effective_date: expect.any(String),
    insured_persons: [],
    product_types,
  });
});

test('What a beneficiary hasn’t told stays away', async () => {
  await life.addBeneficiary(8, { name: 'Bo', disbursement: 100, email: '', relationship: '' });
  expect(server.mock.lastCall?.[0].body).toEqual({ name: 'Bo', disbursement: 100 });
});

test('Only a wallet’s cards can’t pay every month', async () => {
  const card = (id: number, tokenization_method: string | null) => ({
    id,
    stripe_obj: { tokenization_method },
  });
  server.mockReturnValueOnce({ body: [card(1, null), null, card(2, 'apple_pay'), { id: 3 }] });
  expect((await payment.getAllCreditCards())?.map(({ id }) => id)).toEqual([1, 3]);

  server.mockReturnValueOnce('none');
  expect(await payment.getAllCreditCards()).toBeUndefined();
});

test('Only what an insurer works on may take minutes', async () => {
  const send = jest.spyOn(client, 'request');
  await payment.updateRecurringCard(5, 1);
  await policy.requestCancellation(1, '2031-05-03', 'other');
  await questionnaire.getAllUserAnswers();
  await life.addUserHealthInfo({ weight: 150 });
  await life.getTermLifeEstimate(0);
  await life.deleteBeneficiary(1);
  await questionnaire.confirmAllTravellerAnswers(9);
  const waits = send.mock.calls.map(([{ timeout }]) => timeout);
  expect(waits).toEqual([...Array(3).fill(undefined), ...Array(4).fill(180_000)]);
});

const hasToast = () => store.getState().ui.toastActive;

test.each([
  [{ status: 204 }, true],
  [{ body: { id: 1 } }, true],
  [{ status: 404 }, false],
  [{ status: 500 }, false],
  [{ body: '<html>' }, false],
  ['none', false],
] as const)('After %j, a beneficiary counts as deleted: %s', async (reply, isDone) => {
  server.mockReturnValueOnce(reply);
  expect([await life.deleteBeneficiary(1), hasToast()]).toEqual([isDone, !isDone]);
});

const prices = () => life.getTermLifeEstimate(0);
const questions = life.getLifeQuestions;
const needs = () =>
  life.calculateNeedsAnalysis({
    annual_income: 5000,
    outstanding_mortgages: 0,
    other_debts: 0,
    total_asset_value: 0,
  });

test.each<[string, () => Promise<unknown>, unknown, unknown]>([
  ['prices', prices, { detail: 'x' }, undefined],
  ['prices', prices, [{ pricing: 'x' }], undefined],
  ['prices', prices, [{ personId: 3, pricing: null }], [{ personId: 3, pricing: [] }]],
  [
    'a price without limits',
    prices,
    [{ personId: null, pricing: [{ planCode: '101', price: 5, coverageLimits: null }] }],
    [{ personId: null, pricing: [{ planCode: '101', price: 5 }] }],
  ],
  [
    'prices',
    prices,
    [
      {
        personId: '0',
        pricing: [
          {
            planCode: '101',
            price: '12.50',
            tax: ' ',
            modifiers: { deductible: '-3' },
            coverageLimits: [{ category: 'LIFE', limit: '' }],
          },
        ],
      },
    ],
    [
      {
        personId: '0',
        pricing: [
          {
            planCode: '101',
            price: 12.5,
            modifiers: { deductible: -3 },
            coverageLimits: [{ category: 'LIFE' }],
          },
        ],
      },
    ],
  ],
  [
    'a plan without a price',
    prices,
    [
      {
        pricing: [
          { planCode: '101', price: null },
          { planCode: '101', price: 'N/A' },
          { planCode: null, price: 9 },
          { planCode: '101', price: 0 },
        ],
      },
    ],
    [
      {
        pricing: [{ planCode: '101', price: 0 }],
        allPlans: expect.objectContaining({ length: 4 }),
      },
    ],
  ],
  ['cover', needs, { recommended_coverage: '50000.00' }, { recommended_coverage: 50000 }],
  ['an estimate', () => life.getUSTermLifeEstimate(0, []), { applicationNumber: 1 }, undefined],
  ['an estimate', () => life.getUSTermLifeEstimate(0, []), { pricing: [] }, undefined],
  ['questions', questions, {}, undefined],
  ['questions', questions, '', undefined],
  ['questions', questions, { is_required: false }, { is_required: false, questions: [] }],
  [
    'questions',
    questions,
    { questions: [{ code: 'q1' }] },
    { questions: [{ code: 'q1', answers: [] }] },
  ],
])('A reply with %s is checked (%#)', async (_, call, body, expected) => {
  server.mockReturnValueOnce({ body });
  expect([await call(), hasToast()]).toEqual([expected, !expected]);
});
