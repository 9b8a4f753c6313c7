import { useEffect, useState, type ReactElement } from 'react';
import { Animated, View } from 'react-native';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { shadow } from '@/presentation/components/basics/shadow';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';

const tabletOr = (tablet: number, phone: number) => (isTablet ? tablet : phone);

/** In points. `backOff` is how far from the track's width the knob stops. */
const sizes = {
  small: { track: tabletOr(70, 50), padding: 10, width: 15, backOff: 22 },
  medium: { track: tabletOr(70, 60), padding: 8, width: 18, backOff: 31 },
  large: {
    track: tabletOr(70, 60),
    padding: tabletOr(18, 17),
    width: tabletOr(20, 30),
    backOff: 36,
  },
  usual: { track: tabletOr(70, 60), padding: 12, width: 18, backOff: 26 },
};

/** When off, the knob covers the left end of the track. */
const offPosition = -5;

/** Taller than the track, so it needs a rim to stand out from a white page. */
const Knob = () => (
  <View
    style={{
      width: 26,
      height: 26,
      borderRadius: 13,
      borderWidth: 1,
      borderColor: colors.wildSand,
      backgroundColor: colors.white,
      ...shadow(1, 0.35, 3),
    }}
  />
);

type ToggleSwitchProps = {
  isOn: boolean;
  onToggle: (isOn: boolean) => void;
  onColor: string;
  offColor: string;
  borderColor?: string;
  size?: string;
  withLabel?: boolean;
  /** Replaces the round white knob. */
  icon?: ReactElement;
  /** What it switches. */
  'aria-label': string;
};

export const ToggleSwitch = ({
  isOn,
  onToggle,
  onColor,
  offColor,
  borderColor = colors.persianRose,
  size = '',
  withLabel,
  icon = <Knob />,
  'aria-label': label,
}: ToggleSwitchProps) => {
  const [{ track, padding, width, backOff }] = useState(
    () => Object.entries(sizes).find(([name]) => name === size)?.[1] ?? sizes.usual,
  );
  const offset = useAnimatedValue(offPosition);
  useEffect(() => {
    glide(offset, isOn ? track - backOff : offPosition).start();
  }, [offset, isOn, track, backOff]);
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center' }}>
      <Touchable
        role="switch"
        aria-checked={isOn}
        aria-label={label}
        pressedOpacity={0.8}
        hitSlop={12}
        onPress={() => onToggle(!isOn)}
        style={{
          width: track,
          padding,
          marginTop: 5,
          borderWidth: 1,
          borderColor,
          borderRadius: 18,
          backgroundColor: isOn ? onColor : offColor,
        }}
      >
        {withLabel && <View style={{ height: 13 }} />}
        <Animated.View
          style={{
            position: 'absolute',
            top: 0,
            bottom: 0,
            left: 8,
            width,
            alignItems: 'center',
            justifyContent: 'center',
            transform: [{ translateX: offset }],
          }}
        >
          {icon}
        </Animated.View>
      </Touchable>
    </View>
  );
};
