import type { Alert } from './types';

export const alert = { show: jest.fn<void, Parameters<Alert['show']>>() } satisfies Alert;
