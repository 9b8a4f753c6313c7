import type { Review } from './types';

const kit = (): typeof import('expo-store-review') => require('expo-store-review');

export const review: Review = {
  ask: async () => {
    try {
      if (!(await kit().isAvailableAsync())) return false;
      await kit().requestReview();
      return true;
    } catch {
      return false;
    }
  },
};
