import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { BottomZone, type FixedButtonProps } from './BottomZone';
import { ClassicHeader, type ClassicHeaderProps } from './ClassicHeader';
import { ClassicNavBar, type ClassicNavBarProps } from './ClassicNavBar';
import { LogoBar, useStatusBarExcess } from './LogoBar';
import { SafeAreaScreen } from './SafeAreaScreen';
import { ScrollBody } from './ScrollBody';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { baseMargin, isIphone8Plus, isIphoneX, isLatestIphone } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const margin = scale(baseMargin);
const fieldAboveKeyboard = scale(isIphoneX ? 120 : 170);
const floatingButton = scale(isIphone8Plus ? 55 : isLatestIphone ? 95 : 60);

const Body = styled.View<{ $wraps: boolean }>`
  flex: ${({ $wraps }) => ($wraps ? '0 1 auto' : '1 1 0')};
  background-color: ${LegacyColors.white};
`;

const FixedBody = styled.View<{ $wraps: boolean; $color?: string; $vertical: number }>`
  flex: ${({ $wraps }) => ($wraps ? '0 1 auto' : '1 1 0')};
  padding: ${({ $vertical }) => $vertical}px ${margin}px;
  background-color: ${({ $color = 'transparent' }) => $color};
`;

export type ClassicScreenLayoutProps = FixedButtonProps &
  Pick<
    ClassicNavBarProps,
    'title' | 'dotSwiper' | 'dotSwiperLength' | 'dotSwiperActiveItem' | 'isSlider' | 'isBar'
  > &
  Pick<ClassicHeaderProps, 'headerType' | 'headerContent' | 'headerFill' | 'noHeaderShadow'> & {
    children?: ReactNode;
    /** The top bar: back and close buttons, or an empty band. Without it, the logo bar shows. */
    navStyle?: 'back-close' | 'close' | 'back' | 'spaced';
    navBackAction?: () => void;
    navCloseAction?: () => void;
    navNoLogo?: boolean;
    /** The logo bar's background. */
    navBgColor?: string;
    noTopMargin?: boolean;
    isWhiteBackground?: boolean;
    headerTitle?: string;
    /** Makes the heading two titles, one of them selected. */
    headerTitleRight?: string;
    headerSubtitle?: string;
    contentScrolls?: boolean;
    /** The body is as high as its content instead of filling the page. */
    contentWrap?: boolean;
    background?: string;
    /** Applies to a body that doesn't scroll. */
    noVerticalPadding?: boolean;
    /** Applies to a scrolling body. */
    noHorizontalPadding?: boolean;
    /** Moves a scrolling body up by this many points; fields then stay where they are when the keyboard comes. */
    topOffset?: number;
    fixedButtonVariant?: 'light' | '';
    fixedButtonVibration?: boolean;
    /** Lets the keyboard cover the button. */
    keyboardOverlapFixed?: boolean;
    /** The button floats above the lower edge. */
    noButtonStick?: boolean;
    /** Ignored: the loading overlay shows no text. */
    loadingText?: string;
  };

/** A page inside a product: navigation, header, body and a button at the lower edge. */
export const ClassicScreenLayout = (props: ClassicScreenLayoutProps) => {
  const { children, navStyle, isWhiteBackground, background, contentWrap = false } = props;
  const { keyboardAvoid, topOffset } = props;
  const { top } = useSafeAreaInsets();
  const statusBarExcess = useStatusBarExcess();
  const followsKeyboard = keyboardAvoid && !topOffset;
  const hasButtons = navStyle && navStyle !== 'spaced';
  return (
    <SafeAreaScreen style={{ backgroundColor: background ?? LegacyColors.whiteDark }}>
      {hasButtons && (
        <ClassicNavBar
          onBack={navStyle === 'close' ? undefined : props.navBackAction}
          onClose={navStyle === 'back' ? undefined : props.navCloseAction}
          hasLogo={!props.navNoLogo}
          title={props.title}
          dotSwiper={props.dotSwiper}
          dotSwiperLength={props.dotSwiperLength}
          dotSwiperActiveItem={props.dotSwiperActiveItem}
          isSlider={props.isSlider}
          isBar={props.isBar}
          isWhite={navStyle === 'back-close' && isWhiteBackground}
        />
      )}
      {navStyle === 'spaced' && <View style={{ height: Math.max(scale(10), top) }} />}
      {!navStyle && !props.noTopMargin && <View style={{ height: statusBarExcess }} />}
      {!navStyle && (
        <LogoBar
          bgColor={props.navBgColor}
          noTopMargin={props.noTopMargin}
          noLogo={props.navNoLogo}
        />
      )}
      <ClassicHeader
        title={props.headerTitle}
        titleRight={props.headerTitleRight}
        subtitle={props.headerSubtitle}
        headerType={props.headerType}
        headerContent={props.headerContent}
        headerFill={props.headerFill}
        noHeaderShadow={props.noHeaderShadow}
        navSpace={!navStyle}
        isWhite={isWhiteBackground}
      />
      <Body $wraps={contentWrap}>
        {props.contentScrolls ? (
          <ScrollBody
            sideMargin={followsKeyboard || props.noHorizontalPadding ? 0 : margin}
            fieldAboveKeyboard={followsKeyboard ? fieldAboveKeyboard : undefined}
            style={keyboardAvoid && topOffset ? { top: -topOffset } : undefined}
          >
            {children}
          </ScrollBody>
        ) : (
          <FixedBody
            $wraps={contentWrap}
            $color={background}
            $vertical={props.noVerticalPadding ? 0 : margin}
          >
            {children}
          </FixedBody>
        )}
      </Body>
      <BottomZone
        {...props}
        variant={props.fixedButtonVariant}
        vibration={props.fixedButtonVibration}
        floatsAt={props.noButtonStick ? floatingButton : undefined}
        staysDown={props.keyboardOverlapFixed}
      />
    </SafeAreaScreen>
  );
};
