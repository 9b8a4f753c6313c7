import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';

export const webApp = path.resolve('dist/web');

const newest = (file: string): number =>
  statSync(file).isDirectory()
    ? Math.max(0, ...readdirSync(file).map((name) => newest(path.join(file, name))))
    : statSync(file).mtimeMs;

/** The app as a browser gets it, beside the agency's server on one host. Built again only when its sources changed. */
export const buildApp = () => {
  const page = path.join(webApp, 'index.html');
  const sources = [
    'src',
    'native',
    'index.ts',
    'app.config.ts',
    'metro.config.js',
    'package-lock.json',
  ];
  if (existsSync(page) && statSync(page).mtimeMs > Math.max(...sources.map(newest))) return;
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', webApp], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      // Journeys mustn't depend on what a developer tries out in `.env`.
      EXPO_NO_DOTENV: '1',
      EXPO_PUBLIC_DEV_PAGES: '1',
      EXPO_PUBLIC_API_URL: '/api',
      EXPO_PUBLIC_MAPS_ADDRESS: '/api',
    },
  });
};
