import { Animated, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { colors } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';

export type TickSize = { width?: number; height?: number };

type TickProps = {
  icon: IconName;
  /** In points. */
  width: number;
  height: number;
  radius: number;
  border: { width: number; color: string };
  /** How much of the check shows, from 0 to 1. */
  shown: number | Animated.Value;
  scale?: Animated.Value;
  style?: StyleProp<ViewStyle>;
};

/** The box of a checkbox or radio button. The check mark covers it, border included. */
export const Tick = ({ icon, width, height, radius, border, shown, scale, style }: TickProps) => (
  <Animated.View style={scale && { transform: [{ scale }] }}>
    <View
      style={[
        {
          width,
          height,
          borderRadius: radius,
          borderWidth: border.width,
          borderColor: border.color,
          backgroundColor: colors.white,
        },
        style,
      ]}
    >
      <Animated.View
        style={{
          position: 'absolute',
          top: -border.width,
          left: -border.width,
          opacity: shown,
        }}
      >
        <Icon name={icon} resizeMode="contain" style={{ width, height }} />
      </Animated.View>
    </View>
  </Animated.View>
);
