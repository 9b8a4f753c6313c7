import type { MinimumBuild } from './productLines';

/** Whether the app's build number reaches the minimum for its platform. False if there is no minimum. */
export const meetsMinimumBuild = (
  minimum: MinimumBuild | undefined,
  platform: keyof MinimumBuild,
  build: string,
) => Number(build) >= Number(minimum?.[platform] ?? NaN);
