import { Image, type ImageSourcePropType } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale } from '@/presentation/theme';

export type IconTextButtonProps = Omit<TouchableProps, 'children' | 'onPress'> & {
  text?: string;
  icon: ImageSourcePropType;
  color?: string;
  textColor?: string;
  /** The icon follows the text. */
  rightIcon?: boolean;
  onClick?: () => void;
  /** Larger, for a link that stands alone. */
  isProminent?: boolean;
};

/** A small link beside a tinted icon. */
export const IconTextButton = ({
  text,
  icon,
  color = colors.persianRose,
  textColor = colors.greyMidDarkMedium,
  rightIcon = false,
  onClick,
  isProminent = false,
  style,
  ...rest
}: IconTextButtonProps) => {
  const size = moderateScale(isProminent ? 20 : 17);
  return (
    <Touchable
      hitSlop={14}
      {...rest}
      onPress={onClick}
      style={[
        {
          flexDirection: rightIcon ? 'row-reverse' : 'row',
          justifyContent: rightIcon ? 'flex-end' : 'flex-start',
          alignItems: 'center',
          gap: moderateScale(isProminent ? 10 : 8),
        },
        style,
      ]}
    >
      <Image
        source={icon}
        tintColor={color}
        resizeMode="contain"
        style={{ width: size, height: size }}
      />
      <AppText fontSize={14} mediumWeight={isProminent} color={textColor} style={{ flexShrink: 1 }}>
        {text}
      </AppText>
    </Touchable>
  );
};
