import type { User } from '@/domain/people';
import { storage } from '@/platform/storage';

/** What the phone knows of a purchase. */
export type PurchaseState =
  /** No answer yet, or the app ended before one came. */
  | 'sent'
  /** The server has confirmed all of it: it is bought, even while its cart looks unpaid. */
  | 'accepted'
  /** The server has turned a part of it down. */
  | 'partly accepted'
  /** The phone's wallet has paid for a part of it, at least. */
  | 'partly paid'
  /** The server has turned all of it down. */
  | 'refused'
  /** No clear answer will come any more: only the cart can tell. */
  | 'lost';

export const hasPaid = (state?: PurchaseState) =>
  state === 'accepted' || state === 'partly accepted' || state === 'partly paid';

/** Every purchase of a cart leaves a note until the customer has seen what came of it. */
export type Note = {
  cart: number;
  /** Notes of earlier versions have none. They count as sent. */
  state?: PurchaseState;
  /** Another customer may sign in on this phone: it isn't theirs. */
  customer: User['id'];
  /** Until then the cart may look unpaid although the purchase is charged, or will be. */
  doubtUntil: number;
  /** What the cart cost before this purchase. */
  costBefore?: number;
  /** How many of its policies were refused, as far as the answers tell. */
  refusals?: number;
  /** The customer has seen that nobody can tell yet what came of it. */
  isTold?: boolean;
};

const entry = '@PURCHASES';

/** The notes live in memory too, because a write to full storage fails silently. */
let notes: Note[] = [];
/** What storage held when it was last read or written. */
let storedText: string | undefined;

const isNote = (note: Partial<Note> | null): note is Note =>
  typeof note?.cart === 'number' && typeof note.doubtUntil === 'number';

const parse = (text = '[]') => {
  try {
    const saved: unknown = JSON.parse(text);
    return Array.isArray(saved) ? saved.filter(isNote) : [];
  } catch {
    return [];
  }
};

/** Includes what an earlier run of the app, or another browser window, has stored. */
export const readNotes = () => {
  const text = storage.read(entry);
  if (text !== storedText) {
    storedText = text;
    const stored = parse(text);
    // The other writer may never have seen these.
    const unseen = notes.filter(
      ({ cart, state, doubtUntil }) =>
        (hasPaid(state) || doubtUntil > Date.now()) && !stored.some((note) => note.cart === cart),
    );
    notes = [...stored, ...unseen];
  }
  return notes;
};

export const writeNotes = (next: Note[]) => {
  notes = next;
  storage.write(entry, JSON.stringify(next));
  storedText = storage.read(entry);
};
