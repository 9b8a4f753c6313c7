import { Image, type ImageSourcePropType } from 'react-native';
import { AppText } from './AppText';
import { Touchable, type TouchableProps } from './Touchable';
import { moderateScale } from '../theme';
import { LegacyColors } from '../theme/legacyColors';

type IconLinkButtonProps = Omit<TouchableProps, 'children' | 'onPress'> & {
  text: string;
  icon: ImageSourcePropType;
  onClick: () => void;
  color?: string;
  /** The icon follows the text. */
  iconRight?: boolean;
};

/** A small link with an icon of its own colour. */
export const IconLinkButton = ({
  text,
  icon,
  onClick,
  color = LegacyColors.pink,
  iconRight = false,
  style,
  ...rest
}: IconLinkButtonProps) => (
  <Touchable
    {...rest}
    hitSlop={12}
    onPress={onClick}
    style={[
      {
        flexDirection: iconRight ? 'row-reverse' : 'row',
        alignItems: 'center',
        gap: moderateScale(10),
      },
      style,
    ]}
  >
    <Image
      source={icon}
      tintColor={color}
      resizeMode="contain"
      style={{ width: moderateScale(20), height: moderateScale(20) }}
    />
    <AppText fontSize={14} mediumWeight color={color} style={{ flexShrink: 1 }}>
      {text}
    </AppText>
  </Touchable>
);
