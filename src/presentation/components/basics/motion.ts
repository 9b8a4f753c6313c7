import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** Animations run on the native thread while JavaScript is busy; a browser has no such thread. */
export const useNativeDriver = Platform.OS !== 'web';

export const useAnimatedValue = (initial: number) => {
  const [value] = useState(() => new Animated.Value(initial));
  return value;
};

/**
 * A spring that ends once the rest of its way, a hundredth of `distance`, can't be seen. Until the end, a phone takes the
 * buttons that move with it to be where they began: a finger that isn't quite still wouldn't press them.
 */
export const spring = (
  value: Animated.Value,
  distance: number,
  config: Omit<Animated.SpringAnimationConfig, 'useNativeDriver'>,
) =>
  Animated.spring(value, {
    ...config,
    restDisplacementThreshold: distance / 100,
    restSpeedThreshold: distance / 10,
    useNativeDriver,
  });

/** The scale of something that springs open when it first shows. */
export const useEntrySpring = (bounciness = 8) => {
  const scale = useAnimatedValue(0);
  useEffect(() => {
    spring(scale, 1, { toValue: 1, speed: 14, bounciness }).start();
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

/** An ease-in-out timing on the native driver, 300 ms by default. */
export const glide = gliding(useNativeDriver);

/** The same for heights, positions and colours, which the native driver can't animate. */
export const glideLayout = gliding(false);

/** A scale value and `bump`, which makes it swell and settle back, as feedback for a press. */
export const useBump = (velocity: number) => {
  const scale = useAnimatedValue(1);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  /** `then` is called when all animations have ended, unless the component has unmounted. */
  const bump = (along: Animated.CompositeAnimation[] = [], then?: () => void) =>
    requestAnimationFrame(() =>
      Animated.parallel([spring(scale, 1, { toValue: 1, velocity }), ...along], {
        stopTogether: false,
      }).start(() => {
        if (isShown.current) then?.();
      }),
    );

  return { scale, bump };
};
