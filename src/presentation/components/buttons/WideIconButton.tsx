import { Touchable, type TouchableProps } from './Touchable';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors, moderateScale, radii } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import { haptics } from '@/platform/haptics';

export type WideIconButtonProps = Pick<TouchableProps, 'disabled' | 'style' | 'pressedOpacity'> &
  Pick<AppTextProps, 'fontSize' | 'mediumWeight'> & {
    text: string;
    icon: IconName;
    iconSize?: number;
    /** The icon follows the text. */
    rightIcon?: boolean;
    /** "light" is the outlined look. */
    variant?: 'light';
    /** Of the filled button. */
    backgroundColor?: string;
    customHeight?: number;
    /** Gives a haptic tap when pressed. */
    vibration?: boolean;
    onClick: () => void;
  };

/** A wide button with an icon beside its text. It has no press guard, so it always responds. */
export const WideIconButton = ({
  text,
  fontSize = 16,
  mediumWeight,
  icon,
  iconSize = 22,
  rightIcon,
  variant,
  backgroundColor = colors.persianRose,
  customHeight = 60,
  vibration,
  disabled,
  style,
  onClick,
  ...rest
}: WideIconButtonProps) => {
  const isLight = variant === 'light';
  return (
    <Touchable
      {...rest}
      disabled={disabled}
      onPressIn={() => vibration && haptics.tap()}
      onPress={onClick}
      style={[
        {
          flexDirection: rightIcon ? 'row-reverse' : 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: moderateScale(8),
          minHeight: moderateScale(customHeight),
          borderRadius: radii.wideButton,
          borderWidth: isLight ? 1 : 0,
          borderColor: colors.persianRose,
          backgroundColor: isLight ? colors.white : backgroundColor,
          opacity: disabled ? 0.25 : 1,
        },
        style,
      ]}
    >
      <Icon name={icon} width={iconSize} height={iconSize} resizeMode="contain" />
      <AppText
        fontSize={fontSize}
        mediumWeight={mediumWeight}
        color={isLight ? colors.persianRose : colors.white}
        style={{ flexShrink: 1 }}
      >
        {text}
      </AppText>
    </Touchable>
  );
};
