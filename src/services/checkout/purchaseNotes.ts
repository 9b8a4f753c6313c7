import type { User } from '@/domain/people';
import { storage } from '@/platform/storage';

/** Every purchase of a cart leaves a note until the customer has seen what came of it. */
export type Note = {
  cart: number;
  /** Another customer may sign in on this phone: it isn't theirs. */
  customer: User['id'];
  /** Until then the purchase may still be charged although the cart looks unpaid. */
  doubtUntil: number;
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
    const inDoubt = notes.filter(
      ({ cart, doubtUntil }) =>
        doubtUntil > Date.now() && !stored.some((note) => note.cart === cart),
    );
    notes = [...stored, ...inDoubt];
  }
  return notes;
};

export const writeNotes = (next: Note[]) => {
  notes = next;
  storage.write(entry, JSON.stringify(next));
  storedText = storage.read(entry);
};
