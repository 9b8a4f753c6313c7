import { attempt } from '../attempt';
import type { Storage } from './types';

/** A browser may forbid its storage, or have no room left. */
export const storage: Storage = {
  read: (key) => attempt(() => localStorage.getItem(key)) ?? undefined,
  write: (key, text) => attempt(() => localStorage.setItem(key, text)),
  remove: (key) => attempt(() => localStorage.removeItem(key)),
};
