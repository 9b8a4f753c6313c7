import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import { useEntrySpring } from './motion';

export const ViewZoom = ({ children }: { children?: ReactNode }) => (
  <Animated.View style={{ transform: [{ scale: useEntrySpring() }] }}>{children}</Animated.View>
);
