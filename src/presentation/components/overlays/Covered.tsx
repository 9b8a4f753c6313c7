import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Hides its children from screen readers while something covers them. */
export const Covered = ({ when, children }: { when: boolean; children?: ReactNode }) => (
  <View
    // Android would flatten this view while uncovered, and re-parent its children, open modals too, at every switch.
    collapsable={false}
    aria-hidden={when}
    style={{ flex: 1 }}
  >
    {children}
  </View>
);
