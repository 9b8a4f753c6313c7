import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  useTheme,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { SpokenPlace } from '@/presentation/components/basics/SpokenPlace';
import { appWindow } from '@/presentation/theme/window';

/** How long a new page takes to slide in from the right, over the one below. */
const slideTime = 250;

type PageProps = { route: string; isFirst: boolean; isInFront: boolean; children: ReactNode };

const Page = ({ route, isFirst, isInFront, children }: PageProps) => {
  const { colors } = useTheme();
  const left = useAnimatedValue(isFirst ? 0 : appWindow.width);
  useEffect(() => glide(left, 0, slideTime).start(), [left]);

  const [isCovered, setCovered] = useState(false);
  useEffect(() => {
    // Android would leave the keyboard open, and a covered field would go on taking the typing.
    if (!isInFront) Keyboard.dismiss();
    const timer = setTimeout(() => setCovered(!isInFront), slideTime);
    return () => clearTimeout(timer);
  }, [isInFront]);

  return (
    <Animated.View
      aria-hidden={!isInFront}
      style={[
        StyleSheet.absoluteFill,
        {
          // Without `display`, which would lay out every covered page again at each change of the one in front.
          opacity: isInFront || !isCovered ? 1 : 0,
          backgroundColor: colors.background,
          transform: [{ translateX: left }],
        },
      ]}
    >
      {isFirst ? children : <SpokenPlace key={route}>{children}</SpokenPlace>}
    </Animated.View>
  );
};

const StackNavigator = (props: NativeStackNavigatorProps) => {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);
  return render(
    <View style={{ flex: 1 }}>
      {state.routes.map(({ key }, index) => (
        // A page that replaces another appears in its place: slid in, it would show what lies behind the stack.
        <Page key={index} route={key} isFirst={index === 0} isInFront={index === state.index}>
          {descriptors[key]?.render()}
        </Page>
      ))}
    </View>,
  );
};

/** The native stack's pages are fragments, which Android can't find in a modal's window: it would end the app. */
export const createStackNavigator = createNavigatorFactory(
  StackNavigator,
) as typeof createNativeStackNavigator;
