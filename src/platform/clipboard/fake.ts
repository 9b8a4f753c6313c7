import type { Clipboard } from './types';

export const clipboard = { copy: jest.fn(async () => true) } satisfies Clipboard;
