import type { Notice } from './types';

export const notice = { show: jest.fn(() => false as boolean) } satisfies Notice;
