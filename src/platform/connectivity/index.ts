import { addEventListener, configure, fetch } from '@react-native-community/netinfo';
import type { Connectivity } from './types';

// The kit would call an outside server again and again to learn what it can reach; nobody here asks for that.
configure({ reachabilityShouldRun: () => false });

export const connectivity: Connectivity = {
  isConnected: async () => (await fetch()).isConnected === true,
  subscribe: (listener) => addEventListener(({ isConnected }) => listener(isConnected === true)),
};
