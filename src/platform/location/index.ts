import type { Location } from './types';

const kit = (): typeof import('expo-location') => require('expo-location');

export const location: Location = {
  find: async () => {
    try {
      const { granted } = await kit().requestForegroundPermissionsAsync();
      if (!granted) return undefined;
      const { latitude, longitude } = (await kit().getCurrentPositionAsync()).coords;
      return { latitude, longitude };
    } catch {
      return undefined;
    }
  },
};
