import { StyleSheet } from 'react-native';

/** Layers over a page that let presses through beside what they hold. Browsers know "box-none" only from a sheet. */
export const layers = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  fill: { flex: 1, pointerEvents: 'box-none' },
  untouchable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
