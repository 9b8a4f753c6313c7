import type { Links } from './types';

export const links = {
  dial: jest.fn(async (_number: string): Promise<boolean> => true),
  mail: jest.fn(async (_address: string) => true),
  openPage: jest.fn(async (_address: string) => true),
  openSettings: jest.fn(async (): Promise<boolean> => true),
  getLaunchLink: jest.fn(async (): Promise<string | null> => null),
  onLink: jest.fn((_listener: (link: string) => void) => () => {}),
} satisfies Links;
