import type { User } from '@/domain/people';
import { storage } from '@/platform/storage';

/** What the phone knows of a purchase. */
export type PurchaseState =
  /** No answer yet, or the app ended before one came. */
  | 'sent'
  /** The server or the phone's wallet has confirmed it: it is bought, even while its cart looks unpaid. */
  | 'accepted'
  /** The server has turned it down, or a part of it. */
  | 'refused'
  /** No clear answer will come any more: only the cart can tell. */
  | 'lost';

/** Every purchase of a cart leaves a note until the customer has seen what came of it. */
export type Note = {
  cart: number;
  /** Notes of earlier versions have none. They count as sent. */
  state?: PurchaseState;
  /** Another customer may sign in on this phone: it isn't theirs. */
  customer: User['id'];
  /** Until then the cart may look unpaid although the purchase is charged, or will be. */
  doubtUntil: number;
  /** How many policies of the cart were marked as refused before this purchase. */
  refusedBefore?: number;
  /** What the cart cost before this purchase. */
  costBefore?: number;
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
        (state === 'accepted' || doubtUntil > Date.now()) &&
        !stored.some((note) => note.cart === cart),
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
