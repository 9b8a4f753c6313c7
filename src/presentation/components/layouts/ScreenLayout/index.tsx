import { useRef, useState, type ReactElement, type ReactNode, type RefObject } from 'react';
import { Animated, KeyboardAvoidingView, RefreshControl, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Continue, Footer, Price, PriceBox } from './styles';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { FauxShadow } from '@/presentation/components/basics/FauxShadow';
import { useEntrySpring } from '@/presentation/components/basics/motion';
import { Navigation, type NavigationProps } from '@/presentation/components/layouts/Navigation';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Covered } from '@/presentation/components/overlays/Covered';
import { TextPrice } from '@/presentation/components/basics/TextPrice';
import { useBottomInset } from '@/presentation/hooks/useBottomInset';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import { useFieldInSight } from '@/presentation/hooks/useFieldInSight';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';
import type { I18nText } from '@/domain/texts';

export type ScreenLayoutProps = Omit<NavigationProps, 'backgroundColor'> & {
  children?: ReactNode;
  navigationBackgroundColor?: string;
  contentScrolls?: boolean;
  /** The scroll view of scrolling content. */
  scrollRef?: RefObject<ScrollView | null>;
  /** Keeps the focused field of scrolling content in sight. */
  keyboardAvoid?: boolean;
  /** Switches `keyboardAvoid` off. */
  topOffset?: unknown;
  removeHorizontalMargin?: boolean;
  hasContentAnimated?: boolean;
  backgroundColor?: string;
  backgroundBottomColor?: string;
  backgroundColorContent?: string;
  enableSafeAreaViewBottom?: boolean;
  fixedButtonText?: string;
  fixedButtonAction?: () => void;
  fixedButtonDisabled?: boolean;
  /** See `focusAfter` of `Touchable`. */
  fixedButtonFocusAfter?: string;
  fixedButtonWithPrice?: number;
  fixedButtonSuffixText?: I18nText;
  /** Stays in view between the content and the button. */
  note?: ReactNode;
  footer?: ReactElement;
  /** Something lies over the header and the content, and leaves the button free. */
  isCovered?: boolean;
  /** Reloads what the page shows and calls `done` when it has. */
  onRefresh?: (done: () => void) => void;
};

/** Room for the button, which rises with the keyboard, and for the line under the field. */
const fieldAboveKeyboard = moderateScale(65 + 25);

/** The layout of most screens outside a product: header, content, and a fixed button, price or footer. */
export const ScreenLayout = ({
  children,
  navigationBackgroundColor,
  contentScrolls,
  scrollRef,
  keyboardAvoid,
  topOffset,
  removeHorizontalMargin,
  hasContentAnimated,
  backgroundColor,
  backgroundBottomColor,
  backgroundColorContent,
  enableSafeAreaViewBottom,
  fixedButtonText,
  fixedButtonAction,
  fixedButtonDisabled,
  fixedButtonFocusAfter,
  fixedButtonWithPrice,
  fixedButtonSuffixText,
  note,
  footer,
  isCovered = false,
  onRefresh,
  ...navigation
}: ScreenLayoutProps) => {
  const { strings } = useTexts();
  const { top } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const scale = useEntrySpring(6);
  const [isRefreshing, setRefreshing] = useState(false);
  const hasCardForPayment = useAppSelector(
    (state) => state.payment.cardSelectedForPayment !== null,
  );

  // The page keeps the frame that it opened with, so that nothing jumps when its content arrives.
  const [frame] = useState(() => {
    // The action is there from the start, while the price beside the button may still be loading.
    const hasButton = Boolean(fixedButtonText || fixedButtonAction);
    return {
      bottomColor:
        backgroundBottomColor ??
        (hasButton ? colors.persianRose : (backgroundColorContent ?? backgroundColor)),
      // Only scrolling content may pass under the system's buttons.
      hasBottomInset:
        enableSafeAreaViewBottom !== false && (hasButton || Boolean(footer) || !contentScrolls),
      isAnimated: hasContentAnimated,
      hasMargin: !removeHorizontalMargin,
    };
  });

  const refresh = () => {
    setRefreshing(true);
    onRefresh?.(() => setRefreshing(false));
  };

  const followsKeyboard = Boolean(keyboardAvoid && !topOffset);
  const ownScroll = useRef<ScrollView>(null);
  const scroll = scrollRef ?? ownScroll;
  const content = useFieldInSight(scroll, followsKeyboard ? fieldAboveKeyboard : undefined);
  return (
    <SafeAreaWrapper
      backgroundColor={backgroundColor}
      backgroundBottomColor={frame.bottomColor}
      enableSafeAreaViewBottom={frame.hasBottomInset}
    >
      <Covered when={isCovered}>
        <Navigation {...navigation} backgroundColor={navigationBackgroundColor} />
        <Animated.View style={[{ flex: 1 }, frame.isAnimated && { transform: [{ scale }] }]}>
          <View style={{ flex: 1, backgroundColor: backgroundColorContent }}>
            {contentScrolls ? (
              <ScrollView
                ref={scroll}
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                tabIndex={0} // lets a keyboard scroll a page without controls
                refreshControl={
                  onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={refresh} />
                }
                contentContainerStyle={{
                  paddingHorizontal: frame.hasMargin ? spaces.margin : 0,
                  paddingBottom: frame.hasBottomInset ? 0 : bottom,
                }}
              >
                <View ref={content}>
                  {children}
                  {!followsKeyboard && hasCardForPayment && <Spacer height={80} />}
                  {frame.hasMargin && <Spacer height={25} />}
                </View>
              </ScrollView>
            ) : (
              children
            )}
          </View>
        </Animated.View>
      </Covered>
      {note}
      <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top}>
        {fixedButtonText && fixedButtonAction && (
          <AppButton
            fillArea
            text={fixedButtonText}
            onClick={fixedButtonAction}
            disabled={fixedButtonDisabled}
            focusAfter={fixedButtonFocusAfter}
          />
        )}
        {fixedButtonWithPrice && fixedButtonAction ? (
          <PriceBox>
            <Price testID="price-bar">
              <TextPrice
                currency={{ value: fixedButtonWithPrice, suffix: fixedButtonSuffixText }}
              />
            </Price>
            <Continue>
              <AppButton
                fillArea
                text={strings('button:continue')}
                onClick={fixedButtonAction}
                disabled={fixedButtonDisabled}
              />
            </Continue>
          </PriceBox>
        ) : null}
      </KeyboardAvoidingView>
      {footer && (
        <View>
          <FauxShadow />
          <Footer>{footer}</Footer>
        </View>
      )}
    </SafeAreaWrapper>
  );
};
