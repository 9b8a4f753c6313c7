import type { Push } from './types';

export const push: Push = {
  requestToken: async () => null,
  onReceived: () => () => {},
  onOpened: () => () => {},
  showWhileClosed: () => {},
};
