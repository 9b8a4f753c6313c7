import { isAxiosError } from 'axios';
import { sleep } from '@/domain/sleep';
import { storage } from '@/platform/storage';

/** The longest that a call can take, time-out included, and then be charged for after all. */
const longestDoubt = 50_000;
/** How long the server may still work on a purchase after the line broke. */
const doubtAfterLoss = 20_000;
const pauseBetweenReadings = 2000;

const entry = '@PURCHASES';

const readNotes = () => {
  try {
    const saved: unknown = JSON.parse(storage.read(entry) ?? '[]');
    return new Map<number, number>(Array.isArray(saved) ? saved : []);
  } catch {
    return new Map<number, number>();
  }
};

/**
 * Every purchase of a cart leaves a note until the customer has seen what came of it. It tells until when the purchase
 * may still be charged although the cart looks unpaid. The phone keeps it: the app can be ended in the middle.
 */
const notes = readNotes();
const keepNotes = () => storage.write(entry, JSON.stringify([...notes]));

const note = (cart: number, doubt: number) => {
  notes.set(cart, Date.now() + doubt);
  keepNotes();
};

const isInDoubt = (cart: number) => {
  const remaining = (notes.get(cart) ?? 0) - Date.now();
  // More than that is a clock that was set back.
  return remaining > 0 && remaining <= longestDoubt;
};

/** The cart was bought, or may have been, and the customer hasn't seen yet what came of it. */
export const hasUnreadPurchase = (cart: number) => notes.has(cart);

/** What the customer was buying when the app ended. */
export const findUnreadPurchase = () => [...notes.keys()].at(-1);

export const forgetPurchase = (cart: number) => {
  notes.delete(cart);
  keepNotes();
};

/** Only the server's own words are an answer: a gateway that gave up knows nothing of the purchase. */
const isAnswered = (error: unknown) =>
  isAxiosError<{ velko_errors?: unknown }>(error) && Boolean(error.response?.data?.velko_errors);

const underWay = new Map<number, Promise<unknown>>();

/**
 * Sends a purchase, unless the cart must be read first: then nothing is sent. `settling` is how long the server may take
 * to hear of a payment that has gone through elsewhere.
 */
export const buyOnce = async <Reply>(cart: number, send: () => Promise<Reply>, settling = 0) => {
  if (hasUnreadPurchase(cart)) return undefined;
  note(cart, longestDoubt);
  const purchase = send();
  underWay.set(cart, purchase);
  try {
    const reply = await purchase;
    note(cart, settling);
    return reply;
  } catch (error) {
    note(cart, isAnswered(error) ? 0 : doubtAfterLoss);
    throw error;
  } finally {
    underWay.delete(cart);
  }
};

/** Reads a cart until it is paid, or until nothing that was sent before can pay it any more. */
export const readSettled = async <Reply>(
  cart: number,
  read: () => Promise<Reply>,
  isPaid: (reply: Reply) => boolean,
) => {
  await underWay.get(cart)?.catch(() => undefined);
  for (;;) {
    const wasInDoubt = isInDoubt(cart);
    const reply = await read().catch((error: unknown) => {
      // Another customer's cart: nobody here waits for it.
      if (isAxiosError(error) && error.response?.status === 404) forgetPurchase(cart);
      throw error;
    });
    if (!wasInDoubt || isPaid(reply)) return reply;
    await sleep(pauseBetweenReadings);
  }
};
