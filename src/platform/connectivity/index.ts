import { addEventListener, configure, fetch } from '@react-native-community/netinfo';
import type { Connectivity } from './types';

// NetInfo would otherwise poll an outside server for reachability, which the app doesn't use.
configure({ reachabilityShouldRun: () => false });

export const connectivity: Connectivity = {
  isConnected: async () => (await fetch()).isConnected === true,
  subscribe: (listener) => addEventListener(({ isConnected }) => listener(isConnected === true)),
};
