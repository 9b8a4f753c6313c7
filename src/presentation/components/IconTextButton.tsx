import { Image, type ImageSourcePropType } from 'react-native';
import { AppText } from './AppText';
import { Touchable } from './Touchable';
import { colors, moderateScale } from '../theme';

type IconTextButtonProps = {
  text?: string;
  icon: ImageSourcePropType;
  color?: string;
  textColor?: string;
  /** The icon follows the text. */
  rightIcon?: boolean;
  onClick?: () => void;
};

export const IconTextButton = ({
  text,
  icon,
  color = colors.persianRose,
  textColor = colors.greyMidDarkMedium,
  rightIcon,
  onClick,
}: IconTextButtonProps) => (
  <Touchable
    hitSlop={14}
    onPress={onClick}
    style={{
      flexDirection: rightIcon ? 'row-reverse' : 'row',
      justifyContent: rightIcon ? 'flex-end' : 'flex-start',
      alignItems: 'center',
      gap: moderateScale(8),
    }}
  >
    <Image
      source={icon}
      tintColor={color}
      resizeMode="contain"
      style={{ width: moderateScale(17), height: moderateScale(17) }}
    />
    <AppText fontSize={14} color={textColor} style={{ flexShrink: 1 }}>
      {text}
    </AppText>
  </Touchable>
);
