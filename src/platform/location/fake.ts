import type { Location, Position } from './types';

export const location = {
  find: jest.fn(async (): Promise<Position | undefined> => undefined),
} satisfies Location;
