import { CanceledError } from 'axios';
import { UserService } from '@/services/api/userService';
import { getSessionSignal } from '@/services/http/session';
import type { UserProfile } from '@/domain/people';

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Changes some fields of the customer's record, and returns the saved record. The server takes it as a whole, so it is read
 * again first: the rest may have been changed on another phone. Changes are queued, or one would undo the other.
 */
export const changeProfile = (fields: Partial<UserProfile>) => {
  const session = getSessionSignal();
  const saved = lastChange.then(async () => {
    // After a logout, the record is the next customer's.
    if (session.aborted) throw new CanceledError();
    return UserService.update({ ...(await UserService.retrieve()), ...fields });
  });
  lastChange = saved.then(
    () => undefined,
    () => undefined,
  );
  return saved;
};
