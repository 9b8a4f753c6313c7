import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from './IconButton';
import { shadow } from '@/presentation/components/basics/shadow';
import { colors, moderateScale } from '@/presentation/theme';

const size = moderateScale(40);

type RoundCloseButtonProps = {
  onPress?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** Hangs over the upper edge of a popup's card. */
export const RoundCloseButton = ({ onPress, color, style }: RoundCloseButtonProps) => (
  <IconButton
    name="close"
    label="button:close"
    width={13}
    height={13}
    color={color}
    onPress={onPress}
    style={[
      {
        position: 'absolute',
        top: -size / 2,
        right: moderateScale(15),
        width: size,
        height: size,
        borderRadius: size / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: colors.white,
      },
      shadow(4, 0.1, moderateScale(6)),
      style,
    ]}
  />
);
