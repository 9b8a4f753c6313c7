import { StyleSheet } from 'react-native';

/** Overlays that let presses through outside their children. On the web, "box-none" works only from a `StyleSheet`. */
export const layers = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  fill: { flex: 1, pointerEvents: 'box-none' },
  untouchable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
