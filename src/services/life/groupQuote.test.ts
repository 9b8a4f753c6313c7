import { quoteGroupCover, updateAccidentBesideTerm } from './groupQuote';
import type { ShoppingCart } from '@/domain/payments';
import type { PolicyInsurer } from '@/domain/people';
import { server } from '@/services/http/fakeServer';
import { resetQuote } from '@/state/flowClosed';
import { updateInsurerList, updateLifeQuoteId } from '@/state/slices/newPolicy';
import { updateShoppingCart } from '@/state/slices/payment';
import { updateUserHealthAnswers } from '@/state/slices/questionnaire';
import { store } from '@/state/store';

const insure = (code: string, enabled: boolean, person: Partial<PolicyInsurer> = {}) => {
  const pricing = [{ code, coverage: 100_000, price: 7, enabled }];
  store.dispatch(updateInsurerList([{ id: 0, pricing, ...person } as PolicyInsurer]));
};
const cartIds = () => store.getState().payment.shoppingCart.items.map(({ policy_id }) => policy_id);
const quote = { id: 20, reference_number: 'R20', tax_amount: '0.56' };
const answerQuotesWith = (reply: object) =>
  server.mockImplementation(({ url = '', body }) => ({
    body: url.includes('shopping-cart') ? { id: 3, ...(body as object) } : reply,
  }));

beforeEach(() => {
  resetQuote();
  server.mockClear();
});

test('quoting again keeps the tax of the last reply, not a sum', async () => {
  answerQuotesWith(quote);
  insure('IA_LIFE', true);
  await quoteGroupCover('IA_LIFE');
  await quoteGroupCover('IA_LIFE');
  expect(store.getState().newPolicy.life).toMatchObject({ quoteId: 20, taxAmount: 0.56 });
});

test.each([
  ['who passed the check', true, true],
  ['who failed it and takes the guaranteed amount', false, false],
])(
  'a campaign’s quote of %s has the health answers: %s',
  async (_, isHealthCheckPassed, isSent) => {
    answerQuotesWith(quote);
    store.dispatch(updateUserHealthAnswers(['q1a3']));
    insure('IA_LIFE', true, { isIgnoreCampaignPeriod: true, isHealthCheckPassed });
    await quoteGroupCover('IA_LIFE');
    const [[sent] = []] = server.mock.calls;
    expect(JSON.stringify(sent?.body).includes('"answers":["q1a3"]')).toBe(isSent);
  },
);

test.each([
  ['replaces an earlier accident quote', true, quote, true, [7, 20]],
  ['takes it out when declined', false, quote, true, [7]],
  ['stops at a quote without a reference', true, { id: 20 }, false, [12, 7]],
])('accident cover beside term life %s', async (_, isChosen, reply, goesOn, ids) => {
  answerQuotesWith(reply);
  insure('IA_ADD', isChosen);
  store.dispatch(updateLifeQuoteId(7));
  store.dispatch(
    updateShoppingCart({ id: 3, items: [{ policy_id: 12 }, { policy_id: 7 }] } as ShoppingCart),
  );
  expect(await updateAccidentBesideTerm()).toBe(goesOn);
  expect(cartIds()).toEqual(ids);
});
