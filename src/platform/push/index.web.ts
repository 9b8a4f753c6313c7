import type { Push } from './types';

export const push: Push = {
  requestToken: async () => null,
  findToken: async () => null,
  onReceived: () => () => {},
  onOpened: () => () => {},
  getLaunchLink: () => null,
  showWhileClosed: () => {},
};
