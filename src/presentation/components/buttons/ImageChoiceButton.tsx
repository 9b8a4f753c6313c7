import { Image, type ImageSourcePropType } from 'react-native';
import { Touchable } from './Touchable';
import { AppText } from '@/presentation/components/basics/AppText';
import type { TickSize } from '@/presentation/components/basics/Tick';
import { colors, moderateScale } from '@/presentation/theme';

type ImageChoiceButtonProps = {
  text?: string;
  icon: ImageSourcePropType;
  buttonSize: TickSize;
  /** A pink caption, for the answer that was given. */
  variant?: boolean;
  disabled?: boolean;
  onClick?: () => void;
};

/** A large picture below its caption, one of two answers. */
export const ImageChoiceButton = ({
  text,
  icon,
  buttonSize: { width = 65, height = 65 },
  variant = false,
  disabled,
  onClick,
}: ImageChoiceButtonProps) => (
  <Touchable
    pressedOpacity={1}
    role="radio"
    aria-checked={variant}
    disabled={disabled}
    onPress={onClick}
    // A long caption wraps, and the pictures stay level.
    style={{ flexShrink: 1, alignItems: 'center', justifyContent: 'flex-end' }}
  >
    <AppText
      fontSize={18}
      lineHeight={20}
      mediumWeight
      textAlign="center"
      color={variant ? colors.persianRose : colors.greyDark}
    >
      {text}
    </AppText>
    <Image
      source={icon}
      resizeMode="contain"
      style={{ width: moderateScale(width), height: moderateScale(height) }}
    />
  </Touchable>
);
