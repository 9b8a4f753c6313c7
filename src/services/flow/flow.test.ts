import { ReplaceTextToGlobalVariableTextUseCase } from './personPlaceholders';
import { ProcessActions } from './processActions';
import { getPricingInterceptor } from './providerHooks';
import { startProduct } from './startProduct';
import { server } from '@/services/http/fakeServer';
import { leaveLoadingStep } from '@/services/http/loadingStep';
import { buyOnce } from '@/services/checkout/purchases';
import { GetPricing } from '@/domain/pricedPlans';
import { sleep } from '@/domain/sleep';
import type { FlowAction } from '@/domain/productLines';
import { flowClosed } from '@/state/flowClosed';
import { insertAnswers } from '@/state/slices/answers';
import { insertApiResponse } from '@/state/slices/apiResponse';
import { updateTotalPrice } from '@/state/slices/payment';
import { updateProductSelected } from '@/state/slices/products';
import { closeToastStatus, updateIsLoading } from '@/state/slices/ui';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

const fresh = store.getState();
const navigator = { push: jest.fn(), stepBack: jest.fn() };
const visitors = { providerId: 'LLOYDS_VTC', productGroupId: 'visitors_to_canada' };

const plan = (price: number | null) => ({
  planCode: 'VTC_1',
  price,
  coverageLimits: [{ limit: 25_000 }],
});

beforeEach(() => {
  flowClosed();
  jest.clearAllMocks();
  server.mockReset();
  server.mockImplementation(({ url = '' }) =>
    url.includes('broken') ? { status: 500 } : { body: { url: 'ok' } },
  );
});

const request = (uri: string, cache_id?: string) => ({ uri, method: 'GET', cache_id });
const noTime = { delay: { time: 0 } };
const calendar = { next_screen: { screen_name: 'calendar' } };

test.each<[string, FlowAction[], { pushed: number; back: number; kept?: string[] }]>([
  ['nothing to do', [], { pushed: 0, back: 0 }],
  [
    'one of two requests',
    [{ api_request: [request('a', 'a'), request('broken', 'b')] }],
    { pushed: 0, back: 1 },
  ],
  [
    'something before the next screen',
    [{ api_request: [request('broken')] }, calendar],
    { pushed: 0, back: 0 },
  ],
  [
    'a questionnaire without questions',
    [{ api_request: [request('provider/questionnaire/LLOYDS_VTC/vtc_health', 'vtc_health')] }],
    { pushed: 0, back: 1 },
  ],
  ['something after it', [{ ...noTime, ...calendar }], { pushed: 1, back: 1 }],
  [
    'something later, with a reply at hand',
    [{ loading: { show: true } }, { api_request: [request('a', 'a'), request('b')] }, noTime],
    { pushed: 0, back: 1, kept: ['a'] },
  ],
])(
  'A list that fails with %s leaves the customer where they can try again',
  async (_, actions, left) => {
    await expect(ProcessActions.execute(actions, navigator)).rejects.toBeDefined();
    expect(navigator.push).toHaveBeenCalledTimes(left.pushed);
    expect(navigator.stepBack).toHaveBeenCalledTimes(left.back);
    expect(Object.keys(store.getState().apiResponse.code ?? {})).toEqual(left.kept ?? []);
    expect(store.getState().ui.isLoading).toBe(false);
  },
);

test('What is quoted again changes the policy in the cart, until it may be bought', async () => {
  const quote = [{ policy: { generatePolicy: true } }, calendar];
  store.dispatch(updateProductSelected(visitors));
  store.dispatch(insertAnswers({ code: 'calendar', answers: { effective_date: '2027-03-05' } }));
  store.dispatch(insertAnswers({ code: 'insured_selection', answers: [{ traveller_id: 4 }] }));
  store.dispatch(insertAnswers({ code: 'coverage', answers: { planCode: 'VTC_1', price: 9 } }));
  server.mockImplementation(({ url = '' }) => ({
    body: url.includes('cart') ? { id: 9, items: [{ policy_id: 7 }] } : { id: 7 },
  }));
  await ProcessActions.execute(quote, navigator);
  await ProcessActions.execute(quote, navigator);
  await buyOnce(9, { isAsSeen: async () => true, send: async () => ({}) });
  await expect(ProcessActions.execute(quote, navigator)).rejects.toThrow('unconfirmed');
  expect(server.mock.calls.map(([{ method, url }]) => `${method} ${url?.split('?')[0]}`)).toEqual([
    'POST /policies/travel/lloyds-vtc/quote',
    'POST /user/shopping-cart',
    'PUT /policies/travel/lloyds-vtc/update/7',
  ]);
  expect(store.getState().payment.shoppingCart.id).toBe(9);
});

test.each([
  ['comes with one of them', [{ personId: 4 }, { personId: 3, pricing: [plan(90)] }], 90],
  ['names nobody', [{ pricing: [plan(90)] }], 90],
  [
    'is missing',
    [
      { personId: 4, pricing: [plan(0)] },
      { personId: 3, pricing: [plan(null)] },
    ],
    0,
  ],
])('What visitors pay together %s', async (_, body, price) => {
  const insured = [{ traveller_id: 4 }, { traveller_id: 3 }];
  store.dispatch(insertAnswers({ code: 'calendar', answers: { effective_date: '2027-03-05' } }));
  store.dispatch(insertAnswers({ code: 'insured_selection', answers: insured }));
  server.mockReturnValue({ body });
  const shown = getPricingInterceptor(visitors).then(GetPricing.execute);
  if (price) expect(await shown).toMatchObject([{ price }]);
  else await expect(shown).rejects.toBeDefined();
});

test('A product starts with the address and the family that the agency has, or else the phone', async () => {
  let answer: object = {};
  server.mockImplementation(({ url = '' }) => {
    if (url.startsWith('/user/?')) return { body: [{ id: 7, province: 'FL' }], ...answer };
    return url.startsWith('/travellers?') ? { body: [{ id: 2 }], ...answer } : { body: {} };
  });
  store.dispatch(updateUserRecord({ ...fresh.user, province: 'TX' }));
  store.dispatch(closeToastStatus());
  for (answer of [{}, { status: 500 }]) {
    store.dispatch(updateProductSelected(null));
    await startProduct(visitors);
    const { user, travellers, products, ui } = store.getState();
    expect([user.province, travellers.travellersOnAccount]).toMatchObject(['FL', [{ id: 2 }]]);
    expect([products.productSelected, ui.toastActive]).toEqual([visitors, false]);
  }
});

test('A product doesn’t start once the customer has stopped waiting for the account', async () => {
  const late = sleep(20).then(() => ({ status: 500 }));
  server.mockImplementation(({ url = '' }) => (url.startsWith('/user/?') ? late : { body: [] }));
  store.dispatch(updateIsLoading(true));
  const started = startProduct(visitors);
  await sleep(0);
  leaveLoadingStep();
  await expect(started).rejects.toThrow('canceled');
  store.dispatch(updateIsLoading(false));
  expect(store.getState().products.productSelected).toBeNull();
});

test('A closed flow leaves nothing to the next', async () => {
  server.mockReturnValue({ body: [{ id: 7 }] });
  await startProduct(visitors, { provider: 'single-trip', stackScreenName: 'travel-ca-stack' });
  store.dispatch(insertAnswers({ code: 'vtc_health', answers: ['q1a1'] }));
  store.dispatch(insertApiResponse({ code: 'quote', data: [] }));
  store.dispatch(updateTotalPrice(90));
  store.dispatch(updateIsLoading(false));
  expect(store.getState().newPolicy.flowType).toBe('single-trip');
  flowClosed();
  const closed = store.getState();
  for (const slice of ['newPolicy', 'answers', 'apiResponse', 'payment', 'products'] as const) {
    expect(closed[slice]).toEqual(fresh[slice]);
  }
});

test('Questions name whom they are asked for, or the last person who was chosen', () => {
  const name = (personId?: number) =>
    ReplaceTextToGlobalVariableTextUseCase.execute(
      '{{person.first_name}} {{person.last_name}}, {{person.first_name}}',
      personId,
    );
  expect(name()).toBe(`${fresh.user.firstName} ${fresh.user.lastName}, {{person.first_name}}`);
  const persons = [3, 4].map((id) => ({ id, display_name: `$& ${id}` }));
  store.dispatch(insertApiResponse({ code: 'insured_selection', data: { persons } }));
  const answers = [{ traveller_id: 3 }, { traveller_id: 4 }];
  store.dispatch(insertAnswers({ code: 'insured_selection', answers }));
  expect(name()).toBe('$& 4 , {{person.first_name}}');
  expect(name(3)).toBe('$& 3 , {{person.first_name}}');
});
