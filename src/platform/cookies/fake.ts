import type { Cookies } from './types';

export const cookies = { clear: jest.fn() } satisfies Cookies;
