import { CanceledError, isAxiosError } from 'axios';
import { readNotes, writeNotes, type Note } from './purchaseNotes';
import { getSessionSignal } from '@/services/http/session';
import { sleep } from '@/domain/sleep';
import { store } from '@/state/store';

/** The longest that a call can take, time-out included, and then be charged for after all. */
const longestDoubt = 50_000;
/** How long the server may at least still work on a purchase after the connection broke. */
const doubtAfterLoss = 20_000;
/** How long a cart may look unpaid although its payment has gone through. */
const settling = 10_000;
const pauseBetweenReadings = 2000;
/** A cart that can't be read for so long must not keep its customer from everything else. */
const longestDetour = 24 * 60 * 60_000;

const noteOf = (cart: number) => readNotes().find((note) => note.cart === cart);
const otherNotes = (cart: number) => readNotes().filter((note) => note.cart !== cart);

const write = (note: Note, doubt: number) =>
  writeNotes([...otherNotes(note.cart), { ...note, doubtUntil: Date.now() + doubt }]);

/** The cart was bought, or may have been, and the customer hasn't seen yet what came of it. */
export const hasUnreadPurchase = (cart: number) => noteOf(cart) !== undefined;

/** What the customer was buying when the app ended. */
export const findUnreadPurchase = () => {
  const { id } = store.getState().user;
  return readNotes().findLast(
    ({ customer, doubtUntil }) => customer === id && doubtUntil > Date.now() - longestDetour,
  )?.cart;
};

/** The customer sees what came of it. */
export const forgetPurchase = (cart: number) => writeNotes(otherNotes(cart));

const isInDoubt = (note: Note) => {
  // The clock was set back. How long ago the purchase was, nobody knows.
  if (note.doubtUntil > Date.now() + longestDoubt) write(note, longestDoubt);
  return note.doubtUntil > Date.now();
};

/** Only the server's own words are an answer: a gateway that gave up knows nothing of the purchase. */
const isAnswered = (error: unknown) =>
  isAxiosError<{ velko_errors?: unknown }>(error) && Boolean(error.response?.data?.velko_errors);

const isUnknownCart = (error: unknown) =>
  isAnswered(error) && isAxiosError(error) && error.response?.status === 404;

const underWay = new Map<number, Promise<unknown>>();

type Purchase<Reply> = {
  /** The last look at the cart: false when it isn't what the customer has agreed to pay. */
  isAsSeen: () => Promise<boolean>;
  send: () => Promise<Reply>;
  isRefused?: (reply: Reply) => boolean;
};

/** Sends a purchase, unless the cart must be read first: then nothing is sent. */
export const buyOnce = async <Reply>(
  cart: number,
  { isAsSeen, send, isRefused }: Purchase<Reply>,
) => {
  if (hasUnreadPurchase(cart)) return undefined;
  const note: Note = { cart, customer: store.getState().user.id, doubtUntil: 0 };
  write(note, 0);
  let isSent = false;
  const buy = async () => {
    if (!(await isAsSeen())) return undefined;
    isSent = true;
    const doubtUntil = Date.now() + longestDoubt;
    write(note, longestDoubt);
    try {
      const reply = await send();
      write(note, isRefused?.(reply) ? 0 : settling);
      return reply;
    } catch (error) {
      // A lost reply never shortens the doubt: the server may be as slow as if the connection had held.
      write(note, isAnswered(error) ? 0 : Math.max(doubtUntil - Date.now(), doubtAfterLoss));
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

/** Reads a cart until it is paid, or until nothing that was sent before can pay it any more. */
export const readSettled = async <Reply>(
  cart: number,
  read: () => Promise<Reply>,
  isPaid: (reply: Reply) => boolean,
) => {
  const session = getSessionSignal();
  for (;;) {
    await underWay.get(cart)?.catch(() => undefined);
    const note = noteOf(cart);
    const wasInDoubt = note !== undefined && isInDoubt(note);
    // A purchase that began during the request isn't in its reply.
    const isFinal = () => !wasInDoubt && noteOf(cart)?.doubtUntil === note?.doubtUntil;
    const reply = await read().catch((error: unknown) => {
      // The server itself knows no such cart: there is nothing to wait for.
      if (isUnknownCart(error) && isFinal()) forgetPurchase(cart);
      throw error;
    });
    if (isPaid(reply) || isFinal()) return reply;
    await sleep(pauseBetweenReadings);
    // Whoever signs in next has other carts.
    if (session.aborted) throw new CanceledError();
  }
};
