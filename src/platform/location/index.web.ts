import type { Location } from './types';

export const location: Location = {
  find: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
        () => resolve(undefined),
      ),
    ),
};
