import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** Movements keep running on the phone's own thread while the app is busy; a browser has no such thread. */
export const useNativeDriver = Platform.OS !== 'web';

export const useAnimatedValue = (initial: number) => {
  const [value] = useState(() => new Animated.Value(initial));
  return value;
};

/** The scale of something that springs open when it first shows. */
export const useEntrySpring = (bounciness = 8) => {
  const scale = useAnimatedValue(0);
  useEffect(() => {
    Animated.spring(scale, { toValue: 1, speed: 14, bounciness, useNativeDriver }).start();
  }, [scale, bounciness]);
  return scale;
};

const gliding =
  (isNative: boolean) =>
  (value: Animated.Value, toValue: number, duration = 300) =>
    Animated.timing(value, {
      toValue,
      duration,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: isNative,
    });

/** How things open, turn and slide. */
export const glide = gliding(useNativeDriver);

/** The same for heights, places and colours, which only the app itself can change. */
export const glideLayout = gliding(false);

/** Something that swells and settles back when it is pressed. */
export const useBump = (velocity: number) => {
  const scale = useAnimatedValue(1);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  /** `then` waits for the end of all movements; it is dropped when the component has gone by then. */
  const bump = (along: Animated.CompositeAnimation[] = [], then?: () => void) =>
    requestAnimationFrame(() =>
      Animated.parallel(
        [
          Animated.spring(scale, {
            toValue: 1,
            velocity,
            // The last tremble can't be seen, and the customer waits for its end.
            restDisplacementThreshold: 0.01,
            restSpeedThreshold: 0.1,
            useNativeDriver,
          }),
          ...along,
        ],
        { stopTogether: false },
      ).start(() => {
        if (isShown.current) then?.();
      }),
    );

  return { scale, bump };
};
