import { BlurView, type BlurTint } from 'expo-blur';
import { useEffect, type ReactNode, type RefObject } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { spring, useAnimatedValue } from '@/presentation/components/basics/motion';
import { shadow } from '@/presentation/components/basics/shadow';
import { SpokenPlace } from '@/presentation/components/basics/SpokenPlace';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { colors, moderateScale } from '@/presentation/theme';

type BlurSheetProps = {
  title: string;
  blurType?: BlurTint;
  /** The `BlurTargetView` around the screen behind the sheet. Android blurs only what is in it. */
  behind: RefObject<View | null>;
  onClose: () => void;
  children: ReactNode;
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
  sheet: { backgroundColor: colors.white, ...shadow(-2, 0.08, moderateScale(8)) },
  header: { height: moderateScale(60), alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: moderateScale(20), right: moderateScale(20) },
});

/** A sheet that springs up over its blurred screen. Touches beside it do nothing. */
export const BlurSheet = ({
  title,
  blurType = 'light',
  behind,
  onClose,
  children,
}: BlurSheetProps) => {
  useBackAction(onClose);
  const translateY = useAnimatedValue(100);
  useEffect(() => {
    spring(translateY, 100, { toValue: 0, velocity: 3, tension: 2, friction: 8 }).start();
  }, [translateY]);

  return (
    <View style={styles.layer}>
      <BlurView
        tint={blurType}
        intensity={40}
        blurTarget={behind}
        blurMethod="dimezisBlurViewSdk31Plus"
        style={StyleSheet.absoluteFill}
      />
      <Animated.View
        role="dialog"
        aria-label={title}
        style={[styles.sheet, { transform: [{ translateY }] }]}
      >
        <SpokenPlace>
          <View style={styles.header}>
            <AppText role="heading" fontSize={17}>
              {title}
            </AppText>
            <IconButton
              name="close"
              label="button:close"
              width={20}
              height={20}
              onPress={onClose}
              style={styles.close}
            />
          </View>
          {children}
        </SpokenPlace>
      </Animated.View>
    </View>
  );
};
