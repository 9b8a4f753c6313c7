import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Content that something else may cover: then a screen reader passes over it too. */
export const Covered = ({ when, children }: { when: boolean; children?: ReactNode }) => (
  <View style={{ flex: 1 }} importantForAccessibility={when ? 'no-hide-descendants' : 'auto'}>
    {children}
  </View>
);
