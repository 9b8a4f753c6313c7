import { quoteUSTermLife, updateRider } from './usQuotes';
import type { PolicyInsurer } from '@/domain/people';
import { writeNotes } from '@/services/checkout/purchaseNotes';
import { server } from '@/services/http/fakeServer';
import { client } from '@/services/http/transport';
import { resetNewPolicy, updateInsurerList, updateLifeQuoteId } from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const item = {
  planCode: 'TERM_LIFE_US_10',
  price: 9,
  coverageLimits: [{ category: 'LIFE', limit: 100_000 }],
  options: { term: 10 },
};
const approved = { body: { is_approved: true, is_completed: true } };
const rejected = { body: { is_approved: false, is_completed: true } };
const quoted = { body: { id: 1, reference_number: 'R1' } };

test.each([
  ['the records rule the customer out', rejected, quoted, 'declined'],
  ['the insurer refuses the quote', approved, { status: 400 }, 'declined'],
  ['the server fails', approved, { status: 500 }, 'stays'],
  ['the connection is lost', approved, 'none', 'stays'],
  ['the quote has no reference', approved, { body: { id: 1 } }, 'stays'],
  ['only the records check fails', 'none', quoted, 'goes on'],
] as const)('when %s', async (_, records, quote, outcome) => {
  store.dispatch(resetNewPolicy());
  store.dispatch(updateInsurerList([{ id: 0 } as PolicyInsurer]));
  server.mockImplementation(({ url = '' }) => {
    if (url.includes('shopping-cart')) return { body: { id: 9, items: [{ policy_id: 1 }] } };
    return url.includes('mib-rx') ? records : quote;
  });
  const decline = jest.fn();
  const goesOn = await quoteUSTermLife(item, { decline });
  expect([goesOn, decline.mock.calls.length]).toEqual([
    outcome === 'goes on',
    outcome === 'declined' ? 1 : 0,
  ]);
});

test('the insurer has minutes to look into the records, and to quote', async () => {
  store.dispatch(updateInsurerList([{ id: 0 } as PolicyInsurer]));
  server.mockImplementation(({ url = '' }) => (url.includes('mib-rx') ? approved : quoted));
  const send = jest.spyOn(client, 'request');
  await quoteUSTermLife(item, { decline: jest.fn() });
  const waits = send.mock.calls.flatMap(([{ url, timeout }]) =>
    url?.includes('occidental-life') ? [timeout] : [],
  );
  expect(waits).toHaveLength(3);
  expect(Math.min(...waits.map(Number))).toBeGreaterThanOrEqual(120_000);
});

const refused = { status: 400 };
test.each([
  ['a free rider is refused', true, 0, refused],
  ['a free rider meets a server error', false, 0, { status: 500 }],
  ['a free rider gets no reply', false, 0, 'none'],
  ['a chosen rider is refused', false, 5, refused],
  ['an update without a rider is refused', true, undefined, refused],
] as const)('when %s, the way goes on: %s', async (_, goesOn, price, reply) => {
  store.dispatch(resetNewPolicy());
  const rider = { code: 'CI', coverage: 50_000, enabled: price !== undefined, price };
  store.dispatch(updateInsurerList([{ id: 0, pricing: [rider] } as PolicyInsurer]));
  store.dispatch(updateLifeQuoteId(1));
  server.mockImplementation(() => reply);
  expect(await updateRider()).toBe(goesOn);
});

test('an unconfirmed purchase holds the quote back without declining the customer', async () => {
  store.dispatch(updateInsurerList([{ id: 0 } as PolicyInsurer]));
  server.mockImplementation(({ url = '' }) => (url.includes('mib-rx') ? approved : quoted));
  writeNotes([{ cart: 9, customer: store.getState().user.id, doubtUntil: Date.now() }]);
  const decline = jest.fn();
  expect(await quoteUSTermLife(item, { decline })).toBe(false);
  expect(store.getState().ui.toastMessage).toMatch('Your last purchase isn’t confirmed yet.');
  expect(decline).not.toHaveBeenCalled();
});
