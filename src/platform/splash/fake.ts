import type { Splash } from './types';

export const splash = { hide: jest.fn() } satisfies Splash;
