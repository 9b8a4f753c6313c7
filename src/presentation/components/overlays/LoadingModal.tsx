import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from './LoadingIndicator';
import { useAppSelector } from '@/state/hooks';

/** Covers the screen while `ui.isLoading` is set. `AppOverlays` blocks system back for as long. */
export const LoadingModal = () => {
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  return isLoading ? (
    <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      <LoadingIndicator />
    </View>
  ) : null;
};
