import type { Haptics } from './types';

export const haptics = { tap: jest.fn() } satisfies Haptics;
