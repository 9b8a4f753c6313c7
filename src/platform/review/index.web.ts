import type { Review } from './types';

export const review: Review = { ask: async () => false };
