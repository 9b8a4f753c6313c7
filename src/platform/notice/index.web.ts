import type { Notice } from './types';

export const notice: Notice = { show: () => false };
