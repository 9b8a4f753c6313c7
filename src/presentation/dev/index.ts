import type { ComponentType } from 'react';

const pages: Record<string, () => ComponentType> = {
  '/kit': () => (require('./kit') as typeof import('./kit')).KitScreen,
};

/** Loads the page that developers open at this path in a browser. */
export const devPageAt = (path: string) => pages[path]?.();
