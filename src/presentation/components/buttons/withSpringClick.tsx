import type { ComponentType } from 'react';
import { Animated, type PressableProps } from 'react-native';
import { Touchable } from './Touchable';
import { useBump } from '@/presentation/components/basics/motion';
import { haptics } from '@/platform/haptics';

type SpringClickProps = Pick<PressableProps, 'role' | 'aria-checked'> & {
  onPress?: () => void;
  /** Gives a haptic tap on press-in. */
  vibration?: boolean;
  disabled?: boolean;
};

/** Makes anything a button that swells a little when pressed. */
export const withSpringClick = <Props extends object>(Component: ComponentType<Props>) => {
  const SpringClick = ({
    onPress,
    vibration,
    disabled = false,
    role,
    'aria-checked': isChecked,
    ...rest
  }: Props & SpringClickProps) => {
    const { scale, bump } = useBump(10);
    return (
      <Animated.View style={{ transform: [{ scale }] }}>
        <Touchable
          role={role ?? 'button'}
          aria-checked={isChecked}
          disabled={disabled}
          onPressIn={() => vibration && haptics.tap()}
          onPress={() => {
            onPress?.();
            bump();
          }}
        >
          <Component {...(rest as unknown as Props)} />
        </Touchable>
      </Animated.View>
    );
  };
  return SpringClick;
};
