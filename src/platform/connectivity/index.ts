import {
  addEventListener,
  configure,
  fetch,
  type NetInfoState,
} from '@react-native-community/netinfo';
import type { Connectivity } from './types';

// NetInfo would otherwise poll an outside server for reachability, which the app doesn't use.
configure({ reachabilityShouldRun: () => false });

/** Not `isConnected`: Android says no there as long as it doesn't know, such as in the first moments of a start. */
const canConnect = ({ type }: NetInfoState) => type !== 'none';

export const connectivity: Connectivity = {
  isConnected: async () => canConnect(await fetch()),
  subscribe: (listener) => addEventListener((state) => listener(canConnect(state))),
};
