import { useRef } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { rememberPress } from '@/presentation/components/basics/SpokenPlace';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed; 1 gives no feedback. */
  pressedOpacity?: number;
};

/** A `Pressable` with the button role that dims while pressed. */
export const Touchable = ({ style, pressedOpacity = 0.2, onPress, ...rest }: TouchableProps) => {
  const button = useRef<View>(null);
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
