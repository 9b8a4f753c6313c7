import { CanceledError, isAxiosError } from 'axios';
import { hasPaid, readNotes, writeNotes, type Note, type PurchaseState } from './purchaseNotes';
import { isRefusal } from '@/services/http/refusal';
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

/** How long a purchase without an answer may still be charged, and its cart look unpaid. */
const longestDoubt = 120_000;
/** How long the server may at least still work on a purchase after the connection broke. */
const doubtAfterLoss = 20_000;
/** How long a cart usually looks unpaid, at most, although its payment has gone through. */
const usualWait = 10_000;
/**
 * How long a wallet that says no may have paid all the same. Well below the usual wait: the cart is read again before that
 * ends, and then decides.
 */
const doubtAfterNo = 5000;
const pauseBetweenReadings = 2000;
/** A cart that can't be read for so long must not keep its customer from everything else. */
const longestDetour = 24 * 60 * 60_000;

const noteOf = (cart: number) => readNotes().find((note) => note.cart === cart);
const otherNotes = (cart: number) => readNotes().filter((note) => note.cart !== cart);

const write = (note: Note) => writeNotes([...otherNotes(note.cart), note]);

/** The cart was bought, or may have been, and the customer hasn't seen yet what came of it. */
export const hasUnreadPurchase = (cart: number) => noteOf(cart) !== undefined;

/** What that cart cost. Undefined for one whose purchase the customer knows of. */
export const costOfUnread = (cart: number) => noteOf(cart)?.costBefore;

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

/** The customer sees that nobody can tell yet. */
const noteTold = (cart: number) => {
  const note = noteOf(cart);
  if (note) write({ ...note, isTold: true });
};

/** The customer sees what came of it. */
export const forgetPurchase = (cart: number) => writeNotes(otherNotes(cart));

/** A wallet has made one of several payments. Noted at once, because the app may end before the next. */
export const notePartPaid = (cart: number) => {
  const note = noteOf(cart);
  if (note) write({ ...note, state: 'partly paid', doubtUntil: Date.now() + longestDoubt });
};

const isInDoubt = (note: Note) => {
  // The clock was set back. How long ago the purchase was, nobody knows.
  if (note.doubtUntil > Date.now() + longestDoubt) {
    write({ ...note, doubtUntil: Date.now() + longestDoubt });
  }
  return note.doubtUntil > Date.now();
};

/** After the usual wait, nobody must stay for a purchase that is still in doubt. */
const hasWaited = ({ doubtUntil }: Note) => doubtUntil < Date.now() + longestDoubt - usualWait;

/** Only the server's own words are an answer: a gateway that gave up knows nothing of the purchase. */
const isAnswered = (error: unknown) =>
  isAxiosError<{ velko_errors?: unknown }>(error) && Boolean(error.response?.data?.velko_errors);

const isUnknownCart = (error: unknown) =>
  isAnswered(error) && isAxiosError(error) && error.response?.status === 404;

/** Whoever finds fault with a purchase hasn't charged it, in whatever words. */
export const isRefused = (error: unknown) =>
  isAnswered(error) || (isAxiosError(error) && isRefusal(error.response?.status));

const underWay = new Map<number, Promise<unknown>>();

export type Outcome = { state: PurchaseState; refusals?: number };

type Purchase<Reply> = Pick<Note, 'costBefore'> & {
  /** The last look at the cart: false when it isn't what the customer has agreed to pay. */
  isAsSeen: () => Promise<boolean>;
  send: () => Promise<Reply>;
  /** What the reply says about the payment. Left out: that it is accepted. */
  outcomeOf?: (reply: Reply) => Outcome;
};

/** Sends a purchase, unless the cart must be read first: then nothing is sent. */
export const buyOnce = async <Reply>(
  cart: number,
  { costBefore, isAsSeen, send, outcomeOf = () => ({ state: 'accepted' }) }: Purchase<Reply>,
) => {
  if (hasUnreadPurchase(cart)) return undefined;
  const customer = store.getState().user.id;
  const keep = (state: PurchaseState, doubt: number, refusals?: number) =>
    write({ cart, state, customer, doubtUntil: Date.now() + doubt, costBefore, refusals });
  keep('sent', 0);
  let isSent = false;
  const buy = async () => {
    if (!(await isAsSeen())) return undefined;
    isSent = true;
    keep('sent', longestDoubt);
    try {
      const reply = await send();
      const { state, refusals } = outcomeOf(reply);
      keep(state, hasPaid(state) ? longestDoubt : doubtAfterNo, refusals);
      return reply;
    } catch (error) {
      const { state, doubtUntil = 0 } = noteOf(cart) ?? {};
      // A lost reply never shortens the doubt: the server may be as slow as if the connection had held.
      const doubt = Math.max(doubtUntil - Date.now(), doubtAfterLoss);
      if (isRefused(error)) keep('refused', 0);
      else keep(state === 'partly paid' ? state : 'lost', doubt);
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
 * Whether a cart that looks unpaid can be sold again. The answer to its last purchase decides, not what has changed in the
 * cart: the marks of refused policies can be old, late or taken back.
 */
const isForSale = (
  cart: QuoteSummary,
  { state, costBefore = 0, refusals = 0 }: Note,
  isInDoubt: boolean,
) => {
  if (state === 'refused') return true;
  if (state === 'accepted') return false;
  // What a wallet has paid must have left the cart's cost.
  if (state === 'partly paid' && !(costOf(cart) < costBefore)) return false;
  // Once the doubt is over, the cart knows best. Until then it can lack a payment, and show the marks of earlier refusals.
  return !isInDoubt || (countRefused(cart) <= refusals && isPartlyPaid(cart) === true);
};

/**
 * Reads a cart until it is paid, or can be sold. Gives nothing if neither is certain after the usual wait: then the customer
 * is told so, and can go on with something else.
 */
export const readSettled = async <Summary extends QuoteSummary>(
  cart: number,
  read: () => Promise<FinishedPurchase | Summary>,
) => {
  const session = getSessionSignal();
  let patience: Promise<void> | undefined;
  for (;;) {
    await underWay.get(cart)?.catch(() => undefined);
    const note = noteOf(cart);
    const wasInDoubt = note !== undefined && isInDoubt(note);
    // Once told, the customer waits for the reply, however slow the line is, and can stop waiting.
    if (note && !note.isTold) patience ??= sleep(usualWait);
    // A purchase that began during the request isn't in its reply.
    const isUpToDate = () => noteOf(cart)?.doubtUntil === note?.doubtUntil;
    const reading = read().catch((error: unknown) => {
      // The server itself knows no such cart: there is nothing to wait for.
      if (!wasInDoubt && isUpToDate() && isUnknownCart(error)) forgetPurchase(cart);
      // Without a connection the cart may tell more as soon as there is one again.
      else if (note && hasWaited(note) && isAxiosError(error) && error.response) noteTold(cart);
      throw error;
    });
    const reply = await (patience ? Promise.race([reading, patience]) : reading);
    if (reply && isFinished(reply)) return reply;
    if (reply && isUpToDate() && (!note || isForSale(reply, note, wasInDoubt))) return reply;
    if (!reply || note?.isTold) {
      noteTold(cart);
      return undefined;
    }
    await Promise.race([sleep(pauseBetweenReadings), patience]);
    // Whoever signs in next has other carts.
    if (session.aborted) throw new CanceledError();
  }
};
