import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** Returns a function that tells whether the component is still mounted, for code that runs after an `await`. */
export const useIsMounted = () => {
  const isUnmounted = useRef(false);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
    };
  }, []);
  return () => !isUnmounted.current;
};

/**
 * Returns a function that tells whether the screen is in front at that moment. Use it in place of
 * `navigation.isFocused()`, which stays true after the whole modal around the screen has closed.
 */
export const useIsInFront = () => {
  const navigation = use(NavigationContext);
  const isMounted = useIsMounted();
  return () => isMounted() && (navigation?.isFocused() ?? true);
};
