import { ButtonLight, ButtonRegular, TextDark, TextLight } from './styles';
import type { TouchableProps } from '@/presentation/components/buttons/Touchable';
import { haptics } from '@/platform/haptics';
import { usePressGuard } from '@/presentation/hooks/usePressGuard';
import { moderateScale, radii } from '@/presentation/theme';

export type AppButtonProps = Pick<TouchableProps, 'focusAfter'> & {
  text?: string;
  onClick?: () => void;
  /** "light" is the outlined look. */
  variant?: 'light' | '';
  /** Only the outlined look has a smaller label. */
  textSize?: 'small' | '';
  /** In points. */
  height?: number;
  disabled?: boolean;
  /** Square corners, for a button that fills a band from edge to edge. */
  fillArea?: boolean;
  /** Gives a haptic tap when pressed. */
  vibration?: boolean;
};

export const AppButton = ({
  text,
  onClick,
  variant,
  textSize,
  height = moderateScale(65),
  disabled = false,
  fillArea,
  vibration,
  focusAfter,
}: AppButtonProps) => {
  const press = usePressGuard(onClick);
  const button = {
    onPress: press,
    onPressIn: vibration ? () => haptics.tap() : undefined,
    disabled,
    focusAfter,
    $height: height,
    $corner: fillArea ? 0 : radii.button,
  };
  return variant === 'light' ? (
    <ButtonLight {...button}>
      <TextDark $isSmall={textSize === 'small'}>{text}</TextDark>
    </ButtonLight>
  ) : (
    <ButtonRegular {...button}>
      <TextLight>{text}</TextLight>
    </ButtonRegular>
  );
};
