import type { Share } from './types';

const follow = (address: string, fileName?: string) => {
  const link = Object.assign(document.createElement('a'), { href: address, target: '_blank' });
  if (fileName) link.download = fileName;
  link.click();
};

export const share: Share = {
  text: async ({ title = '', message, address = '' }) => {
    try {
      if (navigator.share)
        await navigator.share({ title, text: message, url: address || undefined });
      else {
        const body = encodeURIComponent(`${message} ${address}`.trim());
        follow(`mailto:?subject=${encodeURIComponent(title)}&body=${body}`);
      }
    } catch {
      // The sheet's outcome isn't used.
    }
  },
  document: async ({ address, fileName }) => {
    follow(address, fileName);
    return true;
  },
  removeDocuments: async () => {},
};
