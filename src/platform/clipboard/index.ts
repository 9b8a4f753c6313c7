import type { Clipboard } from './types';

const kit = (): typeof import('expo-clipboard') => require('expo-clipboard');

export const clipboard: Clipboard = {
  copy: (text) => kit().setStringAsync(text),
};
