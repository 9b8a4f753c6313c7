import { useLayoutEffect, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowSize } from '@/presentation/hooks/useWindowSize';
import { appWindow } from '@/presentation/theme/window';

/** Pages and popups fit into a window that is a tenth lower. */
const leastHeight = appWindow.height * 0.9;

/** How many points of the window a point of the app takes, and what stays free at each side. */
const useFit = () => {
  const { width, height } = useWindowSize();
  const scale = Math.min(width / appWindow.width, height / leastHeight);
  return { scale, height, side: (width - appWindow.width * scale) / 2 };
};

/**
 * Shows the app as wide as its first window was, scaled into the one that it has now. Sizes are computed once, but a window
 * can change: a phone is unfolded, or its system lets customers resize windows.
 */
export const FittedWindow = ({ children }: { children?: ReactNode }) => {
  const { scale, height, side } = useFit();
  const isFitted = scale !== 1;
  return (
    <View style={{ flex: 1, paddingHorizontal: side, overflow: 'hidden' }}>
      <View
        collapsable={false}
        style={
          isFitted
            ? {
                width: appWindow.width,
                height: height / scale,
                transform: [{ scale }],
                transformOrigin: 'top left',
                overflow: 'hidden',
              }
            : { flex: 1 }
        }
      >
        {children}
      </View>
    </View>
  );
};

let pointsOfWindow = 1;

/** Lengths of the window, such as those of the keyboard, in points of the app. */
export const toAppPoints = (length: number) => length / pointsOfWindow;

// Whoever makes room for the keyboard compares its place with the app's own layout. The first listener can change it for all.
for (const event of ['keyboardWillShow', 'keyboardDidShow'] as const) {
  Keyboard.addListener(event, ({ endCoordinates }) => {
    endCoordinates.screenY = toAppPoints(endCoordinates.screenY);
  });
}

/** Gives the app what the system's bars cover in its own points. */
export const FittedInsets = ({ children }: { children?: ReactNode }) => {
  const insets = useSafeAreaInsets();
  const { scale, side } = useFit();
  useLayoutEffect(() => {
    pointsOfWindow = scale;
  }, [scale]);
  return (
    <SafeAreaInsetsContext
      value={{
        top: insets.top / scale,
        bottom: insets.bottom / scale,
        left: Math.max(0, insets.left - side) / scale,
        right: Math.max(0, insets.right - side) / scale,
      }}
    >
      {children}
    </SafeAreaInsetsContext>
  );
};
