/*
 * Keeps .env.example in step with the settings that the code reads, and checks that a wrong
 * setting stops the settings module from loading.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const namesIn = (text: string) => new Set(text.match(/EXPO_PUBLIC_\w+/g));

/**
 * Leaves out files ending in .test.ts, so a name that only a test mentions does not count as read.
 */
const sources = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.endsWith('.test.ts'))
    .map((file) => readFileSync(path.join(folder, file), 'utf8'))
    .join();

test('the list of settings names every setting that the app reads, and no other', () => {
  // Sorted arrays make the comparison independent of order, and the sets remove repeats.
  expect([...namesIn(readFileSync('.env.example', 'utf8'))].sort()).toEqual(
    [...namesIn(sources('src') + readFileSync('app.config.ts', 'utf8'))].sort(),
  );
});

test.each([
  ['one that is malformed', { EXPO_PUBLIC_API_URL: 'velko' }, /EXPO_PUBLIC_API_URL must be/],
  ['one that is missing', { EXPO_PUBLIC_ENVIRONMENT: 'production' }, /EXPO_PUBLIC_\w+ is missing/],
])('the app doesn’t start with a wrong setting: %s', (_, settings, reason) => {
  const before = process.env;
  process.env = { ...before, ...settings };
  // Settings are read while the module loads, so it needs a fresh module registry: a cached copy
  // would not look at the changed environment again.
  expect(() => jest.isolateModules(() => require('./settings'))).toThrow(reason);
  process.env = before;
});
