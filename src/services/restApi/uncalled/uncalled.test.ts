import { UncalledApi } from '.';
import { server } from '@/services/http/fakeServer';
import { HttpClientConfig } from '@/services/http/session';
import { insurersTomorrow } from '@/domain/quoteBodies/days';
import { addPetOnPolicy } from '@/state/slices/newPolicy';
import { updatePetAnswers, updateRenterQuestions } from '@/state/slices/questionnaire';
import { updatePolicyStartDate } from '@/state/slices/renter';
import { closeToastStatus } from '@/state/slices/ui';
import { store } from '@/state/store';

const { payment, policy, properties, travellers, users } = UncalledApi;

beforeEach(() => {
  store.dispatch(closeToastStatus());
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

test('policies that have ended', async () => {
  await policy.getFilteredPolicies('EXPIRED');
  expect(server.mock.lastCall?.[0].url).toMatch('/policies?policy_status=APPROVED&expired=true&');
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
  expect([await payment.applyCouponCode('A1'), store.getState().ui.toastActive]).toEqual([
    result,
    false,
  ]);
});
