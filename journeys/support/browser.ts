import { execFileSync } from 'node:child_process';
import { chromium, type Browser } from 'playwright-core';

const onPath = () => {
  for (const name of ['chromium', 'google-chrome', 'chrome']) {
    try {
      return execFileSync('which', [name], { stdio: ['ignore', 'pipe', 'ignore'] })
        .toString()
        .trim();
    } catch {
      // try the next name
    }
  }
};

/** A Chromium on the PATH, or else the one that npm installs, which brings its own libraries. */
export const openBrowser = async (): Promise<Browser> => {
  const installed = onPath();
  if (installed) return chromium.launch({ executablePath: installed });
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return chromium.launch({
    executablePath: await packaged.executablePath(),
    args: packaged.args,
  });
};
