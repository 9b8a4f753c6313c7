import { useEffect, useRef } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { moveFocusTo } from './moveFocusTo';
import { rememberPress } from '@/presentation/components/basics/SpokenPlace';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed; 1 gives no feedback. */
  pressedOpacity?: number;
  /**
   * What was chosen elsewhere, once only this is left to press. Each new choice brings keyboards, switches and screen
   * readers here.
   */
  focusAfter?: string;
};

/** A `Pressable` with the button role that dims while pressed. */
export const Touchable = ({
  style,
  pressedOpacity = 0.2,
  focusAfter,
  onPress,
  ...rest
}: TouchableProps) => {
  const button = useRef<View>(null);
  useEffect(() => {
    if (focusAfter) moveFocusTo(button.current);
  }, [focusAfter]);
  return (
    <Pressable
      role="button"
      {...rest}
      ref={button}
      onPress={(event) => {
        rememberPress(button);
        onPress?.(event);
      }}
      style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
    />
  );
};
