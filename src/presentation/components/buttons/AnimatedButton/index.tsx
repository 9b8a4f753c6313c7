import { ActivityIndicator, Animated } from 'react-native';
import { Button } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { glide, useAnimatedValue, useBump } from '@/presentation/components/basics/motion';
import { colors } from '@/presentation/theme';
import { isAndroid } from '@/presentation/theme/device';
import { haptics } from '@/platform/haptics';
import { useTexts } from '@/state/translation';

type AnimatedButtonProps = {
  text?: string;
  /** Called once the button has pulsed. */
  onClick?: () => void;
  /** Asked at the moment of the press; the press is ignored if it returns false. */
  acceptsPress?: () => boolean;
  /** White with a pink border. */
  variant?: unknown;
  vibration?: boolean;
  disabled?: boolean;
  /** Shows a spinner while the button is disabled. */
  withLoading?: boolean;
};

export const AnimatedButton = ({
  text,
  onClick,
  acceptsPress,
  variant,
  vibration,
  disabled = false,
  withLoading,
}: AnimatedButtonProps) => {
  const { strings } = useTexts();
  const { scale, bump } = useBump(5);
  const pulse = useAnimatedValue(0);
  const color = variant ? colors.persianRose : colors.white;
  const press = () => {
    if (acceptsPress && !acceptsPress()) return;
    pulse.setValue(0);
    bump([glide(pulse, 1)], onClick);
  };
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Button
        $isOutlined={Boolean(variant)}
        disabled={disabled}
        onPressIn={() => vibration && haptics.tap()}
        onPress={press}
      >
        {withLoading && disabled && (
          <ActivityIndicator size="small" color={color} aria-label={strings('loading:p:loading')} />
        )}
        <AppText
          fontSize={18}
          lineHeight={20}
          mediumWeight
          textAlign="center"
          color={color}
          style={{ flexShrink: 1, bottom: isAndroid ? 2 : 0 }}
        >
          {text}
        </AppText>
      </Button>
    </Animated.View>
  );
};
