import { createLinks } from './createLinks';
import type { Links } from './types';

export const links: Links = {
  // Always in a new tab, so that the app keeps its state.
  ...createLinks(async (url) => window.open(url, '_blank', 'noopener')),
  // A page can't open the browser's settings.
  openSettings: async () => false,
};
