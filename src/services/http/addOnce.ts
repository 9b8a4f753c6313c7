import { shallowEqual } from 'react-redux';
import { isUnanswered } from './httpClient';

type Requests<Details, Entry extends Details> = {
  /** What tells one person or pet from another. */
  identityOf: (details: Details) => unknown[];
  retrieve: () => Promise<Entry[]>;
  add: (details: Details) => Promise<Entry>;
  correct: (known: Entry, details: Details) => Promise<Entry>;
};

/**
 * Returns a function that adds a person or pet to the account, but only once. A customer who lost the connection can't know
 * whether it worked and sends the same again: then the account is read first, and only corrections are saved.
 */
export const addOnce = <Details, Entry extends Details>({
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
      return await add(details);
    } catch (error) {
      // Perhaps only the reply was lost.
      const known = isUnanswered(error) && (await findOnAccount(details).catch(() => undefined));
      if (!known) throw error;
      return known;
    }
  };
};
