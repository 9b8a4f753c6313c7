import { CanceledError, isAxiosError } from 'axios';
import { getSessionSignal } from '@/services/http/session';
import type { User } from '@/domain/people';
import { sleep } from '@/domain/sleep';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

/** The longest that a call can take, time-out included, and then be charged for after all. */
const longestDoubt = 50_000;
/** How long the server may still work on a purchase after the line broke. */
const doubtAfterLoss = 20_000;
/** How long a cart may look unpaid although its payment has gone through. */
const settling = 10_000;
const pauseBetweenReadings = 2000;
/** A cart that can't be read for so long must not keep its customer from everything else. */
const longestDetour = 24 * 60 * 60_000;

const entry = '@PURCHASES';

/** Every purchase of a cart leaves a note until the customer has seen what came of it. */
type Note = {
  cart: number;
  /** Another customer may sign in on this phone: it isn't theirs. */
  customer: User['id'];
  /** Until then the purchase may still be charged although the cart looks unpaid. */
  doubtUntil: number;
};

/** Read each time: the app can be ended in the middle, and another window of a browser can buy too. */
const readNotes = (): Note[] => {
  try {
    const saved: unknown = JSON.parse(storage.read(entry) ?? '[]');
    return Array.isArray(saved) ? saved : [];
  } catch {
    return [];
  }
};
const noteOf = (cart: number) => readNotes().find((note) => note.cart === cart);
const otherNotes = (cart: number) => readNotes().filter((note) => note.cart !== cart);

const keep = (notes: Note[]) => storage.write(entry, JSON.stringify(notes));
const write = (note: Note, doubt: number) =>
  keep([...otherNotes(note.cart), { ...note, doubtUntil: Date.now() + doubt }]);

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
export const forgetPurchase = (cart: number) => keep(otherNotes(cart));

const isInDoubt = (note: Note) => {
  // The clock was set back. How long ago the purchase was, nobody knows.
  if (note.doubtUntil > Date.now() + longestDoubt) write(note, longestDoubt);
  return note.doubtUntil > Date.now();
};

/** Only the server's own words are an answer: a gateway that gave up knows nothing of the purchase. */
const isAnswered = (error: unknown) =>
  isAxiosError<{ velko_errors?: unknown }>(error) && Boolean(error.response?.data?.velko_errors);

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
    write(note, longestDoubt);
    try {
      const reply = await send();
      write(note, isRefused?.(reply) ? 0 : settling);
      return reply;
    } catch (error) {
      write(note, isAnswered(error) ? 0 : doubtAfterLoss);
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
    const reply = await read().catch((error: unknown) => {
      // The server knows no such cart: there is nothing to wait for.
      if (isAxiosError(error) && error.response?.status === 404) forgetPurchase(cart);
      throw error;
    });
    // A purchase that began meanwhile isn't in the reply.
    const isLatest = noteOf(cart)?.doubtUntil === note?.doubtUntil;
    if (isPaid(reply) || (isLatest && !wasInDoubt)) return reply;
    await sleep(pauseBetweenReadings);
    // Whoever signs in next has other carts.
    if (session.aborted) throw new CanceledError();
  }
};
