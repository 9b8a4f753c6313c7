import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes over Android's back button while `isActive`. React Native doesn't report it while a modal is open. */
export const useBackKey = (isActive: boolean, onBack: () => void) => {
  const handle = useEffectEvent(onBack);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handle();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
