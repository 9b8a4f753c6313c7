import { useEffect, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { BottomZone, type FixedButtonProps } from './BottomZone';
import { ClassicNavBar, type ClassicNavBarProps } from './ClassicNavBar';
import { SafeAreaScreen } from './SafeAreaScreen';
import { ScrollBody } from './ScrollBody';
import {
  useAnimatedValue,
  useEntrySpring,
  useNativeDriver,
} from '@/presentation/components/basics/motion';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { baseMargin, isAndroid, isIphone10, isLatestIphone } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const margin = scale(baseMargin);
const scrollMargin = scale(baseMargin + (isAndroid ? 10 : 0));
const fieldAboveKeyboard = scale(140);
const aboveTabs = isLatestIphone || isIphone10 ? 100 : 60;

export type PricedFlowLayoutProps = FixedButtonProps &
  Pick<
    ClassicNavBarProps,
    'title' | 'dotSwiper' | 'dotSwiperLength' | 'dotSwiperActiveItem' | 'isSlider'
  > & {
    children?: ReactNode;
    navBackAction?: () => void;
    navCloseAction?: () => void;
    navHasLogo?: boolean;
    navIcon?: ClassicNavBarProps['icon'];
    /** Stays above the body while that scrolls. */
    header?: ReactNode;
    contentScrolls?: boolean;
    /** Ignored: a body that doesn't scroll always fills the page. */
    fillView?: boolean;
    /** Applies to a scrolling body. */
    noHorizontalPadding?: boolean;
    /** See `ScrollBody`. */
    revealsEnd?: boolean;
    /** Fields stay where they are when the keyboard comes. */
    topOffset?: unknown;
    /** Lifts the button above the tab bar. */
    withinTab?: boolean;
  };

/** The layout of quote screens: navigation bar, a body that springs in, and a button or the price bar. */
export const PricedFlowLayout = ({
  children,
  navBackAction,
  navCloseAction,
  navHasLogo,
  navIcon,
  header,
  title,
  dotSwiper,
  dotSwiperLength,
  dotSwiperActiveItem,
  isSlider,
  contentScrolls,
  noHorizontalPadding,
  revealsEnd,
  topOffset,
  withinTab,
  ...fixedButton
}: PricedFlowLayoutProps) => {
  const size = useEntrySpring(6);
  const opacity = useAnimatedValue(0);
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 150, delay: 150, useNativeDriver }).start();
  }, [opacity]);

  return (
    <SafeAreaScreen>
      <ClassicNavBar
        onBack={navBackAction}
        onClose={navCloseAction}
        hasLogo={navHasLogo}
        icon={navIcon}
        title={title}
        dotSwiper={dotSwiper}
        dotSwiperLength={dotSwiperLength}
        dotSwiperActiveItem={dotSwiperActiveItem}
        isSlider={isSlider}
      />
      <Animated.View
        style={{
          flex: 1,
          backgroundColor: LegacyColors.white,
          opacity,
          transform: [{ scale: size }],
        }}
      >
        {header}
        {contentScrolls ? (
          <ScrollBody
            revealsEnd={revealsEnd}
            sideMargin={noHorizontalPadding ? 0 : scrollMargin}
            fieldAboveKeyboard={
              fixedButton.keyboardAvoid && !topOffset ? fieldAboveKeyboard : undefined
            }
          >
            {children}
          </ScrollBody>
        ) : (
          <View style={{ flex: 1, padding: margin }}>{children}</View>
        )}
      </Animated.View>
      <BottomZone {...fixedButton} floatsAt={withinTab ? aboveTabs : undefined} />
    </SafeAreaScreen>
  );
};
