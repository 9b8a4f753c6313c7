import type { Storage } from './types';

/** The phone's key store: what it holds, and how many times it fails before it answers. */
const mockKeys = new Map<string, string>();
let mockFailures = 0;
jest.mock('expo-secure-store', () => ({
  getItem: (name: string) => {
    if (mockFailures > 0) {
      mockFailures -= 1;
      throw new Error('The key store is busy.');
    }
    return mockKeys.get(name) ?? null;
  },
  setItem: (name: string, key: string) => void mockKeys.set(name, key),
}));
jest.mock('expo-crypto', () => ({ getRandomBytes: (length: number) => new Uint8Array(length) }));

const mockFiles = new Map<string, Map<string, string>>();
jest.mock('react-native-mmkv', () => ({
  existsMMKV: (id: string) => mockFiles.has(id),
  deleteMMKV: (id: string) => mockFiles.delete(id),
  createMMKV: ({ id }: { id: string }) => {
    const file = mockFiles.get(id) ?? new Map<string, string>();
    mockFiles.set(id, file);
    return {
      getString: (entry: string) => file.get(entry),
      set: (entry: string, text: string) => file.set(entry, text),
    };
  },
}));

const start = () => {
  jest.resetModules();
  return (require('./index') as { storage: Storage }).storage;
};

test.each([
  ['fails a few times', 3, 'paid', 'paid'],
  ['fails for as long as the app runs', Infinity, undefined, 'paid'],
  ['has lost the key', 0, undefined, undefined],
])('What was saved when the key store %s', (_, failures, now, later) => {
  mockFiles.clear();
  start().write('purchase', 'paid');
  if (!failures) mockKeys.clear();

  mockFailures = failures;
  const storage = start();
  expect(storage.read('purchase')).toBe(now);
  storage.write('other', 'new');

  mockFailures = 0;
  expect(start().read('purchase')).toBe(later);
});
