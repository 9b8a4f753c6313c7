import type { Haptics } from './types';

const kit = (): typeof import('expo-haptics') => require('expo-haptics');

export const haptics: Haptics = {
  tap: () => {
    const { impactAsync, ImpactFeedbackStyle } = kit();
    impactAsync(ImpactFeedbackStyle.Heavy).catch(() => {});
  },
};
