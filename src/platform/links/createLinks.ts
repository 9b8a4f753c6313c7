import { Linking } from 'react-native';
import type { Links } from './types';

const succeeds = async (action: () => Promise<unknown>) => {
  try {
    await action();
    return true;
  } catch {
    return false;
  }
};

/** A "*" in front stands for the access code of the caller's country. iPhones don't dial it; every phone knows "+". */
const withPlus = (number: string) => number.replace(/^\s*\*/, '+');

/** What phones and the browser share. They differ only in how they open an address. */
export const createLinks = (openURL: (url: string) => Promise<unknown>): Links => {
  const open = (url: string) => succeeds(() => openURL(url));
  return {
    dial: async (number, { keepFormatting = false } = {}) =>
      /\d/.test(number) &&
      open(`tel:${withPlus(number).replace(keepFormatting ? /[^+\d ()-]/g : /[^+\d]/g, '')}`),
    mail: (address) => open(`mailto:${encodeURIComponent(address.trim()).replace('%40', '@')}`),
    openPage: async (address) => /^https?:\/\//i.test(address) && open(address),
    openSettings: () => succeeds(() => Linking.openSettings()),
    getLaunchLink: () => Linking.getInitialURL().catch(() => null),
    onLink: (listener) => {
      const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
      return () => subscription.remove();
    },
  };
};
