import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** The opacity while pressed; 1 gives no feedback. */
  pressedOpacity?: number;
};

/** A `Pressable` with the button role that dims while pressed. */
export const Touchable = ({ style, pressedOpacity = 0.2, ...rest }: TouchableProps) => (
  <Pressable
    role="button"
    {...rest}
    style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
  />
);
