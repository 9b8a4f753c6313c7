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
import { Animated, StyleSheet, View } from 'react-native';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { appWindow } from '@/presentation/theme/window';

/** Where a page is, in widths of the window: a new one comes from the right, and makes the one below move a little. */
const places = { coming: 1, inFront: 0, below: -0.25 };

type PageProps = { isFirst: boolean; isInFront: boolean; children: ReactNode };

const Page = ({ isFirst, isInFront, children }: PageProps) => {
  const { colors } = useTheme();
  const place = useAnimatedValue(isFirst ? places.inFront : places.coming);
  const [isCovered, setCovered] = useState(false);
  useEffect(() => {
    const moving = glide(place, isInFront ? places.inFront : places.below, 250);
    moving.start(({ finished }) => finished && setCovered(!isInFront));
    return () => moving.stop();
  }, [place, isInFront]);
  return (
    <Animated.View
      aria-hidden={!isInFront}
      style={[
        StyleSheet.absoluteFill,
        {
          // What isn't shown loses the focus, and with it the keyboard.
          display: isInFront || !isCovered ? 'flex' : 'none',
          backgroundColor: colors.background,
          transform: [{ translateX: Animated.multiply(place, appWindow.width) }],
        },
      ]}
    >
      {children}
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
        <Page key={key} isFirst={index === 0} isInFront={index === state.index}>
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
