import { RestApi } from '.';
import { server } from '@/services/http/fakeServer';
import { HttpClientConfig } from '@/services/http/session';
import { insurersTomorrow } from '@/domain/quoteBodies/days';
import { addPetOnPolicy } from '@/state/slices/newPolicy';
import { updatePetAnswers, updateRenterQuestions } from '@/state/slices/questionnaire';
import { updatePolicyStartDate } from '@/state/slices/renter';
import { updateCountryResidence } from '@/state/slices/settings';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

const { life, payment, policy, properties, questionnaire, travellers, users } = RestApi;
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
  [
    'policies that have ended',
    () => policy.getFilteredPolicies('EXPIRED'),
    'CA',
    'GET /policies?policy_status=APPROVED&expired=true',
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

test('Only cards typed in by hand can pay every month', async () => {
  const card = (id: number, tokenization_method: string | null) => ({
    id,
    stripe_obj: { tokenization_method },
  });
  server.mockReturnValueOnce({ body: [card(1, null), null, card(2, 'apple_pay'), card(3, null)] });
  expect((await payment.getAllCreditCards())?.map(({ id }) => id)).toEqual([1, 3]);

  server.mockReturnValueOnce('none');
  expect(await payment.getAllCreditCards()).toBeUndefined();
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
    [{ personId: null, pricing: [{ price: 5, coverageLimits: null }] }],
    [{ personId: null, pricing: [{ price: 5 }] }],
  ],
  [
    'prices',
    prices,
    [
      {
        personId: '0',
        pricing: [{ planCode: '101', price: '12.50', modifiers: { deductible: '-3' } }],
      },
    ],
    [{ personId: '0', pricing: [{ planCode: '101', price: 12.5, modifiers: { deductible: -3 } }] }],
  ],
  [
    'a plan without a price',
    prices,
    [{ pricing: [{ price: null }, { price: 'N/A' }, { price: 0 }] }],
    [{ pricing: [{ price: 0 }], lacksPrices: true }],
  ],
  ['cover', needs, { recommended_coverage: '50000.00' }, { recommended_coverage: 50000 }],
  ['an estimate', () => life.getUSTermLifeEstimate(0, []), { applicationNumber: 1 }, undefined],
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

describe('Requests with a body', () => {
  const place = { address: '1 Elm St', city: 'Austin', province: 'TX', country: 'US' };
  const home = { ...place, address2: '', postal: '78701', update_primary_address: false };
  const person = { ...place, first_name: 'Bo', last_name: 'Li', email: '', mobile: '' };
  const options = { deductible: 250, coinsurance: 80, contents_coverage: 20000 };
  const plan = { planCode: 'P1', options };
  const bought = (price_modifiers: object) => [
    { plans: [{ plan_code: 'P1', deductable_buyout: 250, price_modifiers }] },
  ];
  const block = (friendly_id: string, code: string, answers: string[]) => [
    { friendly_id, code, data: { language: 'en', answers } },
  ];

  beforeAll(() => {
    HttpClientConfig.setToken('t');
    store.dispatch(addPetOnPolicy(4, 'Rex'));
    store.dispatch(addPetOnPolicy(5, 'Tom'));
    store.dispatch(updatePetAnswers(['q1a2']));
    store.dispatch(updateRenterQuestions({ code: 'RENTER-1' }));
    store.dispatch(updatePolicyStartDate('2031-05-01'));
  });

  test.each<[string, () => Promise<unknown>, () => unknown]>([
    [
      'POST /policies/property/pet/us/pricing/quote',
      properties.getPricingFn,
      () => ({
        effective_date: insurersTomorrow(),
        insured_property: [{ id: 4 }, { id: 5 }],
        questionnaires: block('pet_multi', 'BOOST-MPET-1', ['q1a2']),
      }),
    ],
    [
      'PUT /policies/property/pet/us/update/9',
      () => properties.createPetsQuote([{ id: 4 }], plan, 9),
      () => ({
        effective_date: insurersTomorrow(),
        insured_property: [{ id: 4 }],
        insured_persons: bought({ coinsurance: 80 }),
        questionnaires: block('pet', 'BOOST-PET-1', ['q1a2']),
      }),
    ],
    [
      'POST /policies/property/renter/us/quote/',
      () => properties.createRenterQuote(home, plan),
      () => ({
        effective_date: '2031-05-01',
        insured_property: [{ id: null, address: home }],
        insured_persons: bought({ contents_coverage: 20000 }),
        questionnaires: block('renter', 'RENTER-1', []),
      }),
    ],
    [
      'PUT /travellers/3',
      () =>
        travellers.editTraveller({
          ...person,
          id: 3,
          postal: 'H2X 1Y4',
          birthday: '1990-03-15 08:00:00',
        }),
      () => ({ ...person, postal: 'H2X1Y4', birthday: '1990-03-15' }),
    ],
    [
      'PUT /policies/person/plan/7',
      () => policy.updateInsuredPersonPlan(7, 'PL-SMED-4', false, 0),
      () => ({ plan_code: 'PL-SMED-4', pre_existing_condition: false, deductable_buyout: 0 }),
    ],
  ])('%s', async (request, call, body) => {
    await call();
    const [sent] = server.mock.lastCall ?? [];
    expect(`${sent?.method} ${sent?.url?.split(/.device=/)[0]}`).toBe(request);
    expect([sent?.body, sent?.authorization]).toEqual([body(), 'JWT t']);
  });

  test('a phone is verified without the token', async () => {
    await users.verifyPhone('5145550100');
    const [sent] = server.mock.lastCall ?? [];
    expect(sent?.authorization).toBeFalsy();
    expect(sent?.body).toEqual({
      via: 'sms',
      country_code: '1',
      phone_number: '5145550100',
      codeLength: '6',
    });
  });
});

test.each([
  [{ body: { redeemed: 5 } }, { status: 'success', redeemed: 5 }],
  [
    { status: 400, body: { error: 'Used.' } },
    { status: 'fail', message: 'Used.' },
  ],
  [{ status: 400 }, { status: 'fail', message: "That code didn't work." }],
  ['none', { status: 'fail', message: 'Network request failed' }],
] as const)('A coupon answered with %j', async (reply, result) => {
  server.mockReturnValueOnce(reply);
  expect([await payment.applyCouponCode('A1'), hasToast()]).toEqual([result, false]);
});
