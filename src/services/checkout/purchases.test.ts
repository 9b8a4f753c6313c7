/*
 * Runs purchases by card and by wallet against a fake server and fake timers, then checks what the
 * customer sees, how many purchases were sent and whether the cart may be sold again. `prepare`
 * opens a new cart and scripts the server, `pay` or `payByWallet` buys, and `read` or `look` reads
 * the cart as the checkout does. These steps share the cart's id, the count of POSTs, the store
 * and the purchase notes, so `prepare` has to come before the others.
 */
import { buyByCard, readCheckout, selectDue } from './checkout';
import {
  findBlockingPurchase,
  findUnreadPurchase,
  forgetPurchase,
  hasUnreadPurchase,
} from './purchases';
import { payByWallet } from './wallet';
import { isFinished } from '@/domain/checkout/finishedPurchase';
import { waitForAll } from '@/domain/lists';
import { sleep } from '@/domain/sleep';
import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import { server } from '@/services/http/fakeServer';
import { payments } from '@/platform/payments';
import { storage } from '@/platform/storage';
import { updateShoppingCart, resetSuccessfulPayment } from '@/state/slices/payment';
import { resetStackNavigator, updateStackNavigator } from '@/state/slices/ui';
import { resetUser, updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';
import { setActiveTranslation } from '@/state/translation';

const costing = (value: number) => ({
  policies: [{ policy_id: 1 }],
  pricing_details: { total: { value } },
});
/**
 * A paid cart lacks the `pricing_details` key. With that key set to null and a priced policy, a
 * cart still opens as unpaid, as a later test shows.
 */
const paid = { policies: [{ policy_id: 1 }] };
/**
 * Counts as a refusal on two grounds: its `velko_errors`, and its status, which is enough alone in
 * the row 'is refused in other words'.
 */
const refusal = { status: 402, body: { velko_errors: ['Your card was declined.'] } };

type Reply = Awaited<ReturnType<typeof server>>;

let cart = 0;
let purchases = 0;
/** The server answers a purchase so, and learns of the payment after this many readings, or never. */
const prepare = (reply: Reply, readingsUntilPaid = Infinity, price = 50) => {
  // Notes are kept by cart, so a new id keeps a purchase of an earlier test from blocking this
  // one.
  cart += 1;
  purchases = 0;
  let readings = 0;
  store.dispatch(updateShoppingCart({ id: cart, items: [] }));
  store.dispatch(resetSuccessfulPayment());
  server.mockImplementation(({ method }) => {
    if (method === 'POST') {
      purchases += 1;
      return reply;
    }
    // Readings before the first purchase add 0. After one purchase and with `readingsUntilPaid` at
    // 3, the cart looks unpaid three times and is paid at the fourth.
    readings += purchases;
    return { body: readings > readingsUntilPaid ? paid : costing(price) };
  });
};

/**
 * 50 is the default price of `prepare`. Failures are dropped because the tests judge by the cart
 * and by the count of purchases.
 */
const pay = () => buyByCard(50, cart, 7).catch(() => undefined);

const read = async () => {
  const reading = readCheckout(cart);
  // The clock has to move before the reading is awaited, because `readSettled` sleeps between its
  // requests. 60 seconds outlast its usual wait of 10.
  await jest.advanceTimersByTimeAsync(60_000);
  const seen = await reading;
  if (!seen) return 'unconfirmed';
  if (isFinished(seen)) return 'paid';
  // The next purchase takes the cart from the store to compare its cover and to note what it cost
  // before.
  store.dispatch(updateStackNavigator(seen));
  return 'open';
};

/** What the customer sees in the end: while nobody can tell, they check again twice. */
const look = async () => {
  let seen = await read();
  // Each reading moves the clock by 60 seconds, so right after a purchase the third begins as the
  // 120 seconds of doubt end. An unpaid cart can be for sale again by then.
  for (let more = 2; more && seen === 'unconfirmed'; more -= 1) seen = await read();
  forgetPurchase(cart);
  return seen;
};

setActiveTranslation('en-CA', {});
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  forgetPurchase(cart);
  store.dispatch(resetStackNavigator());
  jest.useRealTimers();
});

// The number is how many readings after the purchase still find the cart unpaid. They come 2
// seconds apart, so 3 are over within the first wait of 10 seconds, while 6 leave the cart
// 'unconfirmed' until `look` checks again.
test.each<[string, Reply, number, string]>([
  ['is refused', refusal, Infinity, 'open'],
  ['is refused in other words', { status: 402, body: { error: 'Declined.' } }, Infinity, 'open'],
  ['takes the server too long', { status: 408 }, 3, 'paid'],
  ['is charged after the line broke', 'none', 3, 'paid'],
  ['is charged when the customer was told that nobody knows', 'none', 6, 'paid'],
  ['is charged after a gateway gave up', { status: 504, body: '<html>' }, 3, 'paid'],
  ['is charged but not yet in the cart', {}, 3, 'paid'],
  ['never arrived', 'none', Infinity, 'open'],
])('a purchase that %s is sent once until its cart is read', async (_, reply, paidAfter, seen) => {
  prepare(reply, paidAfter);
  await pay();
  await pay();
  // The second `pay` finds the note of the first and sends nothing, even after a refusal, because
  // the customer hasn't seen the outcome yet.
  expect(purchases).toBe(1);
  expect(await look()).toBe(seen);
  await pay();
  // `look` has removed the note. An open cart is therefore sent a second time, while the last look
  // before buying finds a paid one finished and stops.
  expect(purchases).toBe(seen === 'paid' ? 1 : 2);
});

test('a cart that takes 25 seconds to read is read to its end, once the customer knows that it may be paid', async () => {
  prepare('none');
  await pay();
  server.mockImplementation(async () => {
    await sleep(25_000);
    return { body: paid };
  });
  // No reply comes within the 10 seconds of patience, so the first reading gives nothing and marks
  // the note as told. A told note gets no such limit, so the second waits the full 25 seconds.
  expect(await read()).toBe('unconfirmed');
  expect(await read()).toBe('paid');
});

const unknownCart = { status: 404, body: { velko_errors: ['Not found.'] } };

// The doubt after a lost reply ends at exactly 120,000 ms, since `isInDoubt` wants a later time
// than now. Only from then on does a 404 with `velko_errors` remove the note; the HTML of a
// gateway never does.
test.each<[string, Reply, number, boolean]>([
  ['a gateway', { status: 404, body: '<html>' }, 120_000, true],
  ['the server while the purchase is in doubt', unknownCart, 100_000, true],
  ['the server afterwards', unknownCart, 120_000, false],
])('a 404 from %s: the purchase is remembered or not', async (_, notFound, wait, isRemembered) => {
  prepare('none');
  await pay();
  await jest.advanceTimersByTimeAsync(wait);
  server.mockReturnValue(notFound);
  await expect(readCheckout(cart)).rejects.toThrow();
  expect(hasUnreadPurchase(cart)).toBe(isRemembered);
});

test('a purchase is remembered although storage is full, and another window writes', async () => {
  prepare('none', 3);
  // Writes do nothing from here on, so only the copy of the note in memory can hold back the
  // second `pay`.
  const write = jest.spyOn(storage, 'write').mockImplementation(() => undefined);
  await pay();
  await pay();
  write.mockRestore();
  // The text differs from what was last read, so `readNotes` parses it again. It drops the null
  // entry and keeps the note from memory, whose doubt isn't over.
  storage.write('@PURCHASES', '[null]');
  await pay();
  expect(purchases).toBe(1);
  expect(await look()).toBe('paid');
});

test('no quote or cart of any product is made or changed while a purchase is unread', async () => {
  // Picks endpoints by the name of their key, so one that is added under a matching name is
  // checked too. Those that build their address get 1, 2 and 3 as placeholder arguments.
  const urlsOf = (names: RegExp) =>
    Object.entries(API)
      .filter(([name]) => names.test(name))
      .map(([, url]) => (typeof url === 'string' ? url : Reflect.apply(url, API, [1, 2, 3])));
  /** How many of the requests get through to the server. */
  const reached = async (urls: string[]) => {
    // Clears the recorded calls only; the answers that `prepare` has scripted stay.
    server.mockClear();
    await waitForAll(urls.map((url) => HttpClient.post(url)));
    return server.mock.calls.length;
  };
  const locked = urlsOf(
    /^(CREATE|UPDATE|ADD)_.*(QUOTE|CART|CROSS_SELLS|INTERESTED_PARTY|BILLING_TYPE)$/,
  );
  const open = urlsOf(/PRICING|CREDIT_CARD|UPDATE_PROFILE|CANCELLATION/);
  // With 0, the first reading after the purchase already finds it paid, so `look` can lift the
  // lock at once.
  prepare({}, 0);
  await pay();
  expect(await reached(locked)).toBe(0);
  expect(store.getState().ui.toastMessage).toMatch('Your last purchase isn’t confirmed yet.');
  expect(await reached(open)).toBe(open.length);
  await look();
  expect(await reached(locked)).toBe(locked.length);
});

test('what was read before a purchase says nothing about it', async () => {
  prepare('none', 2);
  // The request of `look` can go out before the purchase does. Its reply shows an unpaid cart, but
  // `doubtUntil` has moved since, so `isUpToDate` keeps that reply from being taken for the
  // outcome.
  const looking = look();
  await pay();
  expect(await looking).toBe('paid');
});

test('a clock that is set back hides no purchase', async () => {
  prepare('none', 3);
  await pay();
  // One hour back leaves `doubtUntil` 62 minutes ahead. `isInDoubt` cuts this to 120 seconds from
  // the new time, so the purchase stays in doubt, but not for an hour.
  jest.setSystemTime(Date.now() - 3_600_000);
  expect(await look()).toBe('paid');
});

test('a purchase that was cut off waits for the customer who made it', async () => {
  const [marie, luc] = ['1', '2'].map((id) => updateUserRecord({ ...store.getState().user, id }));
  store.dispatch(marie!);
  prepare('none');
  // The customer signs out while this is under way. `buyOnce` took the id at its start, so the
  // note still belongs to customer 1, whoever is signed in when it is written.
  const purchase = pay();
  store.dispatch(resetUser());
  await purchase;
  store.dispatch(luc!);
  expect(findUnreadPurchase()).toBeUndefined();
  store.dispatch(marie!);
  expect(findUnreadPurchase()).toBe(cart);
});

const intent = { body: { success: [{ client_secret: 'secret' }] } };
const noIntent = { body: { success: [] } };

test.each<[string, () => Promise<unknown>]>([
  ['card', pay],
  ['wallet', () => payByWallet(50)],
])('a %s never pays another price than the customer saw', async (_, buy) => {
  // The cart costs 80 but 50 is offered, so the last look stops the purchase. `buyOnce` forgets
  // the note of a purchase that was never sent.
  prepare(intent, Infinity, 80);
  await buy();
  expect(purchases).toBe(0);
  expect(hasUnreadPurchase(cart)).toBe(false);
  expect(store.getState().ui.toastMessage).toMatch('Your quote has changed.');
});

const trip = (effective: string, name = 'Marie Roy') => ({
  ...costing(50),
  policies: [{ policy_id: 1, dates: { effective, expiry: 'i18n:ongoing' }, insureds: [{ name }] }],
});

test.each<[string, object, number]>([
  ['another day', trip('2027-01-06'), 0],
  ['another person', trip('2027-01-05', 'Luc Roy'), 0],
  ['another time of the day', trip('2027-01-05T09:30:00Z'), 1],
])('cover that costs the same, for %s: bought or not', async (_, changed, expected) => {
  prepare({});
  server.mockReturnValueOnce({ body: trip('2027-01-05T08:00:00Z') });
  await read();
  // The next request is the last look at the cart, so the change shows up there and not in what
  // the customer has seen. The price is 50 both times: only the cover can stop the purchase, and
  // another time on the same day doesn't.
  server.mockReturnValueOnce({ body: changed });
  await pay();
  expect(purchases).toBe(expected);
});

test.each<[string, Reply, boolean, string]>([
  ['pays', intent, true, 'paid'],
  ['says that it was cancelled after it paid', intent, false, 'paid'],
  ['loses the line after it paid', 'none', false, 'paid'],
])('the cart tells the truth when a wallet %s', async (_, reply, isConfirmed, seen) => {
  prepare(reply, 2);
  payments.wallet.confirm = jest.fn(async () => isConfirmed);
  await payByWallet(50);
  // True even where the wallet says no or the line breaks, as neither proves that nothing was
  // charged. The cart settles it at its third reading.
  expect(store.getState().payment.successfulPayment).toBe(true);
  await payByWallet(50);
  expect(purchases).toBe(1);
  expect(await look()).toBe(seen);
});

test.each<[string, () => Promise<unknown>]>([
  ['card', pay],
  ['wallet', () => payByWallet(50)],
])('a %s purchase whose cart stays unpaid is neither a failure nor for sale', async (_, buy) => {
  prepare(intent);
  payments.wallet.confirm = jest.fn(async () => true);
  await buy();
  expect(await read()).toBe('unconfirmed');
  await buy();
  expect(purchases).toBe(1);
  // The customer knows, and can buy something else.
  expect(findUnreadPurchase()).toBe(cart);
  // The note still exists, but the reading above marked it as told, and `findBlockingPurchase`
  // skips such notes.
  await expect(HttpClient.post(API.CREATE_SHOPPING_CART)).resolves.toBeDefined();
  server.mockReturnValue({ body: paid });
  expect(await read()).toBe('paid');
});

const failing = (count: number) => ({ body: { fail: Array(count).fill({ error: 'Declined.' }) } });
/**
 * Policies 1 and 2 cost 30 and 20, and `refused` lists the ids that bear a mark. `twoCosting(20,
 * 2)` is thus a cart in which the 30 is paid and policy 2 was turned down.
 */
const twoCosting = (value: number, ...refused: number[]) => ({
  ...costing(value),
  policies: [30, 20].map((price, place) => ({
    policy_id: place + 1,
    total: { value: price },
    payment_failure: refused.includes(place + 1),
  })),
});
const unchanged = twoCosting(50, 1, 2);

// Both policies were refused once before: the cart still says so.
test.each<[string, string, Reply, object, string]>([
  ['an error', 'hasn’t changed', refusal, unchanged, 'open'],
  ['two refusals', 'hasn’t changed', failing(2), unchanged, 'open'],
  ['one refusal', 'hasn’t changed', failing(1), unchanged, 'unconfirmed'],
  ['one refusal', 'costs as much', failing(1), twoCosting(50, 2), 'unconfirmed'],
  ['one refusal', 'costs less', failing(1), twoCosting(20, 2), 'open'],
  ['no refusal', 'costs less', {}, twoCosting(20, 2), 'unconfirmed'],
  ['a paid wallet', 'hasn’t changed', intent, unchanged, 'unconfirmed'],
  ['a paid wallet', 'costs less', intent, twoCosting(20, 2), 'open'],
  ['a wallet’s no', 'hasn’t changed', noIntent, unchanged, 'open'],
  ['nothing', 'hasn’t changed', 'none', unchanged, 'unconfirmed'],
])('after %s, a cart that %s is for sale again or not', async (_, __, reply, after, seen) => {
  payments.wallet.confirm = jest.fn(async () => true);
  prepare(reply);
  server.mockReturnValueOnce({ body: unchanged });
  // Puts the cart in the store, without which the purchase would have no `costBefore` and no count
  // of unpaid policies to weigh the refusals against.
  await read();
  server.mockImplementation(({ method }) => (method === 'POST' ? reply : { body: unchanged }));
  await (reply === intent || reply === noIntent ? payByWallet(50) : pay());
  server.mockReturnValue({ body: after });
  // One refusal for two policies means 'partly accepted'. The unchanged cart bears two marks, more
  // than that one refusal, and stays 'unconfirmed'. `twoCosting(20, 2)` bears one and costs 30
  // less, so it opens while the doubt lasts. After no refusal the same cart stays closed, because
  // an accepted purchase isn't for sale.
  expect(await read()).toBe(seen);
});

/**
 * The total stays 50 whatever the prices add up to, so a row can include a policy that was bought
 * earlier: with prices of 30 and 50, the 30 must be paid already.
 */
const priced = (...policies: [total: number, payment_failure?: boolean][]) => ({
  ...costing(50),
  policies: policies.map(([value, payment_failure], place) => ({
    policy_id: place,
    total: { value },
    payment_failure,
  })),
});

// In all of them 50 is due at first.
test.each<[string, object, object, string[]]>([
  [
    'one is newer than the other’s refusal',
    priced([30, true], [20]),
    priced([30, true], [20]),
    ['unconfirmed', 'open'],
  ],
  ['all were refused', priced([30], [20]), priced([30, true], [20, true]), ['unconfirmed', 'open']],
  ['one was bought earlier', priced([30], [50]), priced([30], [50, true]), ['open', 'open']],
  [
    'one may have been bought earlier',
    priced([30], [900]),
    priced([30], [900, true]),
    ['unconfirmed', 'open'],
  ],
  [
    'two are paid, but the cart knows only of one',
    priced([25], [15], [10]),
    { ...priced([25], [15], [10, true]), pricing_details: { total: { value: 25 } } },
    ['unconfirmed', 'open'],
  ],
])('one refusal for several policies, of which %s', async (_, before, after, seen) => {
  prepare(failing(1));
  server.mockReturnValueOnce({ body: before });
  await read();
  server.mockReturnValueOnce({ body: before });
  await pay();
  expect(purchases).toBe(1);
  server.mockReturnValue({ body: after });
  const soon = await read();
  await jest.advanceTimersByTimeAsync(120_000);
  // The pair is what is seen at once and after the doubt. Where only the policy for 50 was unpaid,
  // one refusal covers everything and the cart opens at once. Prices of 30 and 900 can't explain
  // the 50 due, so the refusal may be for a part only, and the doubt has to run out.
  expect([soon, await read()]).toEqual(seen);
});

test('what a wallet has paid is never for sale again while its cart costs as much as before', async () => {
  payments.wallet.confirm = jest.fn(async () => true);
  prepare(intent);
  // The prices can't tell what is paid.
  const instalments = priced([30, true], [900]);
  server.mockImplementation(({ method }) => (method === 'POST' ? intent : { body: instalments }));
  await read();
  await payByWallet(50);
  await jest.advanceTimersByTimeAsync(120_000);
  // The end of the doubt isn't enough here: after a wallet has paid, the cost must also fall below
  // `costBefore`, and it is still 50.
  expect(await read()).toBe('unconfirmed');
});

/**
 * What the wallet does with one payment. The two texts both make it throw; 'the app ends' also
 * keeps the notes as they are stored at that moment.
 */
type Answer = boolean | 'none' | 'the app ends';

/** Its policies have no prices. */
const unpriced = (value: number, refused: number) => ({
  ...costing(value),
  policies: [1, 2].map((policy_id) => ({ policy_id, payment_failure: policy_id === refused })),
});

// Cards were refused before: until the cart learns of a payment, it still says so.
test.each<[string, Answer[], object, string[], object?]>([
  [
    'both, and one isn’t in the cart yet',
    [true, true],
    twoCosting(20, 2),
    ['unconfirmed', 'unconfirmed'],
  ],
  ['one', [true, false], twoCosting(20, 2), ['open', 'open']],
  ['one, and the other isn’t marked', [true, false], twoCosting(20), ['unconfirmed', 'open']],
  ['one, and the other isn’t answered', [true, 'none'], twoCosting(20, 2), ['unconfirmed', 'open']],
  ['one before the app ends', [true, 'the app ends'], twoCosting(20, 2), ['unconfirmed', 'open']],
  [
    'one before the app ends, late',
    [true, 'the app ends'],
    unchanged,
    ['unconfirmed', 'unconfirmed'],
  ],
  [
    'two of three, and one isn’t in the cart yet',
    [true, true, false],
    { ...priced([25], [15, true], [10, true]), pricing_details: { total: { value: 25 } } },
    ['unconfirmed', 'open'],
    priced([25, true], [15, true], [10, true]),
  ],
  [
    'one, and only that was refused before',
    [true, false],
    unpriced(20, 2),
    ['unconfirmed', 'open'],
    unpriced(50, 1),
  ],
])('Apple Pay makes several payments, of which go through: %s', async (...row) => {
  const [, answers, after, seen, before = unchanged] = row;
  const secrets = ['a', 'b', 'c'].slice(0, answers.length);
  // The first secret is listed twice, and `asked` must still hold each one once: no payment may be
  // confirmed again.
  const intents = {
    body: { success: [...secrets, 'a'].map((client_secret) => ({ client_secret })) },
  };
  prepare(intents);
  server.mockImplementation(({ method }) => (method === 'POST' ? intents : { body: before }));
  await read();
  const asked: string[] = [];
  let stored: string | undefined;
  payments.wallet.confirm = jest.fn(async (secret) => {
    const answer = answers[asked.push(secret) - 1];
    // `payByWallet` runs on to its end here, so this copy is put back afterwards to undo what it
    // noted later. The row 'late' stays 'unconfirmed' only if the first payment was noted before
    // the second was asked for.
    if (answer === 'the app ends') stored = storage.read('@PURCHASES');
    if (typeof answer !== 'boolean') throw new Error('Nobody can tell.');
    return answer;
  });
  await payByWallet(50);
  expect(asked).toEqual(secrets);
  if (stored) storage.write('@PURCHASES', stored);
  server.mockReturnValue({ body: after });
  const soon = await read();
  await jest.advanceTimersByTimeAsync(120_000);
  // When both payments went through, the cart isn't sold even after the doubt, although its cost
  // fell from 50 to 20. After one yes and one no, the same cart opens at once, since its single
  // mark matches the single refusal.
  expect([soon, await read()]).toEqual(seen);
});

test.each<[string, Reply, Reply, boolean]>([
  ['lost', 'none', { body: {} }, true],
  ['refused', refusal, { status: 500, body: {} }, true],
  ['lost, and the line too', 'none', 'none', false],
])(
  'a cart that can’t be read after its purchase was %s: other products can be bought or not',
  async (_, reply, summary, canBuy) => {
    prepare(reply);
    await pay();
    // Well past the usual 10 seconds, which `hasWaited` requires before a failed reading may mark
    // the note as told.
    await jest.advanceTimersByTimeAsync(60_000);
    server.mockReturnValue(summary);
    await expect(readCheckout(cart)).rejects.toThrow();
    expect(hasUnreadPurchase(cart)).toBe(true);
    // A response that is of no use still marks the purchase as told and so lifts the block. With
    // no response at all, the block stays.
    expect(findBlockingPurchase() === undefined).toBe(canBuy);
  },
);

/**
 * Premium and tax make 64.8. A gift card of 60 covers a part, and what is due stays undefined; one
 * of 64.8, even written as a negative number, covers all and gives 0.
 */
const taxed = { total: null, premium: { value: '60' }, sales_tax: { value: 4.8 } };

test.each<[string, unknown, number, number | undefined]>([
  ['no prices', null, 64.8, undefined],
  ['no total', { total: null }, 64.8, undefined],
  ['a total without its amount', { total: { value: null } }, 64.8, undefined],
  ['a total that came as a text', { total: { value: '64.80' } }, 64.8, 64.8],
  ['no total, and credits for a part', { ...taxed, gift_card: { value: 60 } }, 60, undefined],
  [
    'no total, and credits for all but the tax',
    { ...taxed, premium: null, gift_card: { value: 60 } },
    60,
    undefined,
  ],
  ['no total, and credits for all', { ...taxed, gift_card: { value: -64.8 } }, 64.8, 0],
  ['no total, and policies that cost nothing', { total: null }, 0, 0],
  ['credits for all in place of a total', { gift_card: { value: 64.8 } }, 64.8, 0],
  ['a total that is the number 0', { total: 0 }, 64.8, 0],
])('an unpaid cart with %s opens, and is sold if it tells what is due', async (...row) => {
  const [, pricing_details, value, due] = row;
  prepare({});
  const body = { policies: [{ policy_id: 1, total: { value } }], pricing_details };
  const sent: unknown[] = [];
  server.mockImplementation(({ method, url }) => {
    if (method === 'POST') sent.push(url);
    return method === 'POST' ? {} : { body };
  });
  expect(await read()).toBe('open');
  expect(selectDue(store.getState())).toBe(due);
  await buyByCard(due, cart, 7).catch(() => undefined);
  // An amount of 0 is sent, an undefined one isn't. `isAsSeen` has to turn down a cart without a
  // price itself, because its comparison would find undefined equal to undefined.
  expect(sent).toHaveLength(due === undefined ? 0 : 1);
});

test('a wallet that is put away leaves the cart as it was', async () => {
  prepare(intent);
  // The wallet closes without a payment, so no purchase is sent.
  jest.mocked(payments.wallet.pay).mockResolvedValueOnce({});
  await payByWallet(50);
  expect(purchases).toBe(0);
  expect(store.getState().payment.successfulPayment).toBe(false);
});
