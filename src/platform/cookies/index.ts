import { attempt } from '../attempt';
import type { Cookies } from './types';

/** React Native exports this module, but its types leave it out. */
const networking = () =>
  (require('react-native') as { Networking: { clearCookies(onCleared: () => void): void } })
    .Networking;

export const cookies: Cookies = {
  clear: () => void attempt(() => networking().clearCookies(() => {})),
};
