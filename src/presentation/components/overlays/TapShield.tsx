import { StyleSheet, View } from 'react-native';
import { useIgnoresTaps } from '@/presentation/hooks/useIgnoresTaps';

/** Ignores taps at first: one meant for what was on screen before must not buy, accept or open anything. */
export const TapShield = () =>
  useIgnoresTaps() && <View collapsable={false} style={StyleSheet.absoluteFill} />;
