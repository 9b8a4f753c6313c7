import { CanceledError, isAxiosError } from 'axios';
import { readNotes, writeNotes, type Note, type PurchaseState } from './purchaseNotes';
import { getSessionSignal } from '@/services/http/session';
import { isFinished, type FinishedPurchase } from '@/domain/checkout/finishedPurchase';
import {
  costOf,
  countRefused,
  isPartlyPaid,
  type QuoteSummary,
} from '@/domain/checkout/quoteSummary';
import { sleep } from '@/domain/sleep';
import { store } from '@/state/store';

/** The longest that a call can take, time-out included, and then be charged for after all. */
const longestDoubt = 50_000;
/** How long the server may at least still work on a purchase after the connection broke. */
const doubtAfterLoss = 20_000;
/** How long a cart usually looks unpaid, at most, although its payment has gone through. */
const settling = 10_000;
const pauseBetweenReadings = 2000;
/** A cart that can't be read for so long must not keep its customer from everything else. */
const longestDetour = 24 * 60 * 60_000;

const noteOf = (cart: number) => readNotes().find((note) => note.cart === cart);
const otherNotes = (cart: number) => readNotes().filter((note) => note.cart !== cart);

const write = (note: Note) => writeNotes([...otherNotes(note.cart), note]);

/** The cart was bought, or may have been, and the customer hasn't seen yet what came of it. */
export const hasUnreadPurchase = (cart: number) => noteOf(cart) !== undefined;

const findRecent = (isWanted: (note: Note) => boolean = () => true) => {
  const { id } = store.getState().user;
  return readNotes().findLast(
    (note) =>
      note.customer === id && note.doubtUntil > Date.now() - longestDetour && isWanted(note),
  )?.cart;
};

/** The cart that the customer was buying when the app ended, or whose purchase isn't confirmed yet. */
export const findUnreadPurchase = () => findRecent();

/**
 * The cart that must be read before the customer gets another quote: they could be about to buy the same again. Once they
 * were told that nobody knows yet what came of it, it keeps them from nothing else.
 */
export const findBlockingPurchase = () => findRecent(({ isTold }) => !isTold);

/** The customer sees what came of it. */
export const forgetPurchase = (cart: number) => writeNotes(otherNotes(cart));

const isInDoubt = (note: Note) => {
  // The clock was set back. How long ago the purchase was, nobody knows.
  if (note.doubtUntil > Date.now() + longestDoubt) {
    write({ ...note, doubtUntil: Date.now() + longestDoubt });
  }
  return note.doubtUntil > Date.now();
};

/** Only the server's own words are an answer: a gateway that gave up knows nothing of the purchase. */
const isAnswered = (error: unknown) =>
  isAxiosError<{ velko_errors?: unknown }>(error) && Boolean(error.response?.data?.velko_errors);

const isUnknownCart = (error: unknown) =>
  isAnswered(error) && isAxiosError(error) && error.response?.status === 404;

const underWay = new Map<number, Promise<unknown>>();

type Purchase<Reply> = Pick<Note, 'refusedBefore' | 'costBefore'> & {
  /** The last look at the cart: false when it isn't what the customer has agreed to pay. */
  isAsSeen: () => Promise<boolean>;
  send: () => Promise<Reply>;
  /** What the reply says about the payment. Left out: that it is accepted. */
  stateOf?: (reply: Reply) => PurchaseState;
};

/** Sends a purchase, unless the cart must be read first: then nothing is sent. */
export const buyOnce = async <Reply>(
  cart: number,
  { refusedBefore = 0, costBefore, isAsSeen, send, stateOf = () => 'accepted' }: Purchase<Reply>,
) => {
  if (hasUnreadPurchase(cart)) return undefined;
  const customer = store.getState().user.id;
  const keep = (state: PurchaseState, doubt: number) =>
    write({ cart, state, customer, doubtUntil: Date.now() + doubt, refusedBefore, costBefore });
  keep('sent', 0);
  let isSent = false;
  const buy = async () => {
    if (!(await isAsSeen())) return undefined;
    isSent = true;
    const doubtUntil = Date.now() + longestDoubt;
    keep('sent', longestDoubt);
    try {
      const reply = await send();
      const state = stateOf(reply);
      keep(state, state === 'refused' ? 0 : settling);
      return reply;
    } catch (error) {
      if (isAnswered(error)) keep('refused', 0);
      // A lost reply never shortens the doubt: the server may be as slow as if the connection had held.
      else keep('lost', Math.max(doubtUntil - Date.now(), doubtAfterLoss));
      throw error;
    }
  };
  const purchase = buy();
  underWay.set(cart, purchase);
  try {
    return await purchase;
  } finally {
    if (!isSent) forgetPurchase(cart);
    underWay.delete(cart);
  }
};

/**
 * Whether a cart that looks unpaid doesn't know yet of everything that was paid. An accepted purchase has marked other
 * policies as refused than before, if any are left to pay. Where only some are refused, the others are out of the price.
 */
const isBehind = (summary: QuoteSummary, { state, refusedBefore, costBefore }: Note) =>
  countRefused(summary) === refusedBefore
    ? state === 'accepted'
    : isPartlyPaid(summary) && costOf(summary) === costBefore;

/**
 * Reads a cart until it is paid, or until nothing that was sent before can pay it any more. Gives nothing if the cart still
 * doesn't know of a payment after the usual wait: it must not be sold again.
 */
export const readSettled = async <Summary extends QuoteSummary>(
  cart: number,
  read: () => Promise<FinishedPurchase | Summary>,
) => {
  const session = getSessionSignal();
  for (;;) {
    await underWay.get(cart)?.catch(() => undefined);
    const note = noteOf(cart);
    const wasInDoubt = note !== undefined && isInDoubt(note);
    // A purchase that began during the request isn't in its reply.
    const isFinal = () => !wasInDoubt && noteOf(cart)?.doubtUntil === note?.doubtUntil;
    const reply = await read().catch((error: unknown) => {
      if (note && isFinal()) {
        // The server itself knows no such cart: there is nothing to wait for.
        if (isUnknownCart(error)) forgetPurchase(cart);
        // Without a connection the cart may tell more as soon as there is one again.
        else if (isAxiosError(error) && error.response) write({ ...note, isTold: true });
      }
      throw error;
    });
    if (isFinished(reply)) return reply;
    if (isFinal()) {
      if (!note || !isBehind(reply, note)) return reply;
      write({ ...note, isTold: true });
      return undefined;
    }
    await sleep(pauseBetweenReadings);
    // Whoever signs in next has other carts.
    if (session.aborted) throw new CanceledError();
  }
};
