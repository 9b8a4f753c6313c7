import { execFileSync } from 'node:child_process';
import type { LaunchOptions } from 'playwright-core';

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

/** In a single process the browser ends with its first window, and an emulated GPU is much slower than none. */
const unwanted = /single-process|gpu|use-gl|use-angle|swiftshader/;

/** A Chromium on the PATH, or else the one that npm installs, which brings its own libraries. */
export const findBrowser = async (): Promise<LaunchOptions> => {
  const executablePath = onPath();
  if (executablePath) return { executablePath };
  process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs20.x';
  const { default: packaged } = await import('@sparticuz/chromium');
  return {
    executablePath: await packaged.executablePath(),
    args: [...packaged.args.filter((argument) => !unwanted.test(argument)), '--disable-gpu'],
  };
};
