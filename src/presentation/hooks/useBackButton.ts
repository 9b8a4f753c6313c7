import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While something is open inside a screen, Android's back button closes that and not the screen. */
export const useBackButton = (isOpen: boolean, close: () => void) => {
  const isFocused = useIsFocused();
  const goBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen || !isFocused) return;
    const watching = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => watching.remove();
  }, [isOpen, isFocused]);
};
