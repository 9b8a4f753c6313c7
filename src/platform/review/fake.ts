import type { Review } from './types';

export const review = { ask: jest.fn(async () => true) } satisfies Review;
