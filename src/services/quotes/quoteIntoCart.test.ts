/*
 * Checks which cart requests follow from a list of quotes, and what callers learn when a quote
 * fails. The fake server tells cart requests from quotes by their URL, and the store is real, so
 * the cart stored by one call decides whether the next one creates or updates. The cart and the
 * flow type are therefore set anew before each test.
 */
import { quoteIntoCart, quotesIntoCart } from './quoteIntoCart';
import { server } from '@/services/http/fakeServer';
import { attribution } from '@/platform/attribution';
import type { PolicyInsurer } from '@/domain/people';
import { updateFlowType } from '@/state/slices/newPolicy';
import { resetShoppingCart } from '@/state/slices/payment';
import { store } from '@/state/store';

const line = (code: string) => ({
  name: code,
  code,
  price: 9,
  tax: 0,
  coverage: 75,
  enabled: true,
});
const insurers = [
  { id: 0, pricing: [line('HOSPITAL_CASH_1'), line('INCOME_PROTECTION_1')] },
] as PolicyInsurer[];
const income = {
  product: 'incomeProtection',
  input: { insurers, answers: [] as string[] },
} as const;
const hospital = { product: 'hospitalCash', input: { insurers } } as const;

const quote = (id: number) => ({ body: { id, reference_number: `R${id}` } });
const cartCalls = () =>
  server.mock.calls
    .filter(([{ url }]) => url?.includes('shopping-cart'))
    .map(([{ method, body }]) => [method, body]);
const holding = (...ids: number[]) => ({ items: ids.map((policy_id) => ({ policy_id })) });

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(resetShoppingCart());
  store.dispatch(updateFlowType('term-life-insurance'));
  server.mockImplementation(({ url = '', body }) => {
    // Echoes the sent items under id 9, so the stored cart shows what was last asked for.
    if (url.includes('shopping-cart')) return { body: { id: 9, ...(body as object) } };
    return quote(url.includes('hospital') ? 2 : 1);
  });
});

test('Two quotes share one cart; one is taken out and added again', async () => {
  // Both quotes are new, so the cart is created. The later calls contain the number 1, an existing
  // quote, and so update cart 9.
  await quotesIntoCart([income, hospital]);
  await quotesIntoCart([1]);
  await quotesIntoCart([1, hospital]);
  expect(cartCalls()).toEqual([
    ['POST', holding(1, 2)],
    ['PUT', holding(1)],
    ['PUT', holding(1, 2)],
  ]);
  expect(store.getState().payment.shoppingCart).toEqual({ id: 9, ...holding(1, 2) });
  expect(attribution.trackEvent).not.toHaveBeenCalled();
});

test('If the second quote fails, the first is kept for the retry and no cart is made', async () => {
  const keep = jest.fn();
  // The first quote succeeds and the second gets no reply. `keep` must have run in between, or a
  // retry would create the first quote again.
  server.mockReturnValueOnce(quote(1)).mockReturnValueOnce('none');
  const first = { ...income, keep };
  expect(await quotesIntoCart([first, hospital])).toBeUndefined();
  expect(keep.mock.calls).toMatchObject([[quote(1).body]]);
  expect(cartCalls()).toEqual([]);
});

test('A single quote can do without its event', async () => {
  await quoteIntoCart('hospitalCash', { insurers }, null, () => {}, { sendsEvent: false });
  expect(cartCalls()).toEqual([['POST', holding(2)]]);
  expect(attribution.trackEvent).not.toHaveBeenCalled();
});

test.each([
  ['a refusal', { status: 400 }, 'term-life-insurance', [[400]]],
  ['no reply', 'none', 'term-life-insurance', []],
  ['a refusal after the flow was left', { status: 400 }, 'cancer-insurance', []],
] as const)('What `onRefused` learns of %s', async (_, reply, flowType, calls) => {
  const onRefused = jest.fn();
  server.mockImplementationOnce(() => {
    // Changes the flow while the request is under way. The same type leaves the purchase as it
    // was; another one makes `quotesIntoCart` hold back the refusal.
    store.dispatch(updateFlowType(flowType));
    return reply;
  });
  await quoteIntoCart('hospitalCash', { insurers }, null, () => {}, { onRefused });
  expect(onRefused.mock.calls).toEqual(calls);
});
