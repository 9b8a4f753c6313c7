import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type TouchableProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  /** How much of it stays visible under a finger; 1 gives no sign of the press. */
  pressedOpacity?: number;
};

/** Everything that can be pressed. `Touchable` alone dims under the finger. */
export const Touchable = ({ style, pressedOpacity = 0.2, ...rest }: TouchableProps) => (
  <Pressable
    role="button"
    {...rest}
    style={({ pressed }) => [style, pressed && pressedOpacity < 1 && { opacity: pressedOpacity }]}
  />
);
