import { useEffect } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { LoadingIndicator } from './LoadingIndicator';
import { useAppSelector } from '@/state/hooks';

/** Covers its window while the app waits for the server. Nothing but the flag takes it away, not even Android's back button. */
export const LoadingModal = () => {
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  useEffect(() => {
    if (!isLoading) return;
    const watching = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => watching.remove();
  }, [isLoading]);
  return isLoading ? (
    <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      <LoadingIndicator />
    </View>
  ) : null;
};
