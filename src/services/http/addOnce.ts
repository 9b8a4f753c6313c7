import { shallowEqual } from 'react-redux';
import { isUnanswered, saved } from './httpClient';

type Stored = { id?: number };

type Requests<Details, Entry extends Details & Stored> = {
  /** What tells one person or pet from another. */
  identityOf: (details: Details) => unknown[];
  retrieve: () => Promise<Entry[]>;
  /** Its reply may lack the id, or say nothing at all. */
  add: (details: Details) => Promise<Entry>;
  correct: (known: Entry, details: Details) => Promise<Entry>;
};

/**
 * Returns a function that adds a person or pet to the account, but only once. A customer who lost the connection can't know
 * whether it worked and sends the same again: then the account is read first, and only corrections are saved.
 */
export const addOnce = <Details, Entry extends Details & Stored>({
  identityOf,
  retrieve,
  add,
  correct,
}: Requests<Details, Entry>) => {
  const isSame = (one: Details, other: Details) => shallowEqual(identityOf(one), identityOf(other));
  const findOnAccount = async (details: Details) =>
    (await retrieve()).find((entry) => isSame(entry, details));
  let lastSent: Details | undefined;

  return async (details: Details) => {
    const earlier = lastSent;
    if (earlier && isSame(earlier, details)) {
      const known = await findOnAccount(details);
      if (known) return shallowEqual(earlier, details) ? known : correct(known, details);
    }
    lastSent = details;
    try {
      const added = await add(details);
      return await (added.id ? added : saved(findOnAccount(details)));
    } catch (error) {
      // Perhaps only the reply was lost.
      const known = isUnanswered(error) && (await findOnAccount(details).catch(() => undefined));
      if (!known) throw error;
      return known;
    }
  };
};
