import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps the card, and the close button that hangs over its top, clear of the system bars. */
export const Centre = ({ children }: { children: ReactNode }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingTop: top,
        paddingBottom: bottom,
        pointerEvents: 'box-none',
      }}
    >
      {children}
    </View>
  );
};
