import { Animated } from 'react-native';
import { spring, useNativeDriver } from '@/presentation/components/basics/motion';

const hiddenAt = -100;

/** The life of one banner: it slides in, stays for three seconds, slides out, and a second later it is cleared. */
export const slideIn = (clear: () => void) => {
  const offset = new Animated.Value(hiddenAt);
  const opacity = new Animated.Value(0);
  let isComing = false;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const slide = (comes: boolean, wait: number, then: () => void) => {
    isComing = comes;
    clearTimeout(pause);
    Animated.parallel([
      spring(offset, 100, {
        toValue: comes ? 0 : hiddenAt,
        tension: 2,
        friction: 8,
        velocity: 3,
      }),
      Animated.timing(opacity, { toValue: comes ? 1 : 0, duration: 500, useNativeDriver }),
    ]).start(({ finished }) => {
      if (finished) pause = setTimeout(then, wait);
    });
  };
  const leave = () => slide(false, 1000, clear);

  return {
    offset,
    opacity,
    leave,
    /** A new message replaces the text in place. If the banner is already leaving, it slides in again. */
    show: () => {
      if (!isComing) slide(true, 3000, leave);
    },
    stop: () => {
      clearTimeout(pause);
      offset.stopAnimation();
      opacity.stopAnimation();
    },
  };
};
