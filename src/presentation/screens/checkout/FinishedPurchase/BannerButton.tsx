import { Dimensions } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable, type TouchableProps } from '@/presentation/components/buttons/Touchable';
import { moderateScale, spaces } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import type { IconName } from '@/presentation/assets/icons';
import { haptics } from '@/platform/haptics';

const { pink, white } = LegacyColors;

type IconButtonProps = Pick<TouchableProps, 'disabled' | 'style'> & {
  text: string;
  icon: IconName;
  /** The icon follows the text. */
  rightIcon?: boolean;
  /** White with a pink border and text, instead of filled. */
  variant?: 'light';
  /** Of the filled button. */
  backgroundColor?: string;
  customHeight?: number;
  vibration?: boolean;
  onClick: () => void;
};

/** A wide button with an icon beside its text. */
const IconButton = ({
  text,
  icon,
  rightIcon,
  variant,
  backgroundColor = pink,
  customHeight = 60,
  vibration,
  disabled,
  style,
  onClick,
}: IconButtonProps) => {
  const isLight = variant === 'light';
  return (
    <Touchable
      disabled={disabled}
      onPressIn={() => vibration && haptics.tap()}
      onPress={onClick}
      style={[
        {
          flexDirection: rightIcon ? 'row-reverse' : 'row',
          alignItems: 'center',
          justifyContent: 'center',
          minHeight: moderateScale(customHeight),
          borderRadius: 6,
          borderWidth: isLight ? 1 : 0,
          borderColor: pink,
          backgroundColor: isLight ? white : backgroundColor,
          opacity: disabled ? 0.25 : 1,
        },
        style,
      ]}
    >
      <Icon
        name={icon}
        width={22}
        height={22}
        resizeMode="contain"
        style={{ marginHorizontal: 10 }}
      />
      <AppText fontSize={16} color={isLight ? pink : white} style={{ flexShrink: 1 }}>
        {text}
      </AppText>
    </Touchable>
  );
};

export const BannerButton = (button: IconButtonProps) => (
  <IconButton
    variant="light"
    customHeight={50}
    style={{
      width: Dimensions.get('window').width - 3 * spaces.margin,
      marginBottom: moderateScale(20),
    }}
    {...button}
  />
);
