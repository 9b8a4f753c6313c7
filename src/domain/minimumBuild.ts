import type { MinimumBuild } from './productLines';

/** Builds are counted for each platform apart. What names no build for this one isn't ready to be opened. */
export const meetsMinimumBuild = (
  minimum: MinimumBuild | undefined,
  platform: keyof MinimumBuild,
  build: string,
) => Number(build) >= Number(minimum?.[platform] ?? NaN);
