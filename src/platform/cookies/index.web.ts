import type { Cookies } from './types';

/** A page reaches only the cookies that its own host leaves open to scripts. */
export const cookies: Cookies = {
  clear: () => {
    for (const cookie of document.cookie.split('; ')) {
      document.cookie = `${cookie.replace(/=.*/s, '')}=; path=/; max-age=0`;
    }
  },
};
