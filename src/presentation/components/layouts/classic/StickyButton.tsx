import styled from 'styled-components/native';
import { Touchable, type TouchableProps } from '@/presentation/components/buttons/Touchable';
import { usePressGuard } from '@/presentation/hooks/usePressGuard';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { haptics } from '@/platform/haptics';

export const buttonHeight = scale(83);

const Button = styled(Touchable).attrs({ pressedOpacity: 0.9 })`
  width: 100%;
  margin-top: 5px;
  z-index: 99;
`;

const Box = styled.View<{ $isLight: boolean; $pink: string }>`
  min-height: ${buttonHeight}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${scale(16)}px;
  border: ${({ $isLight }) => ($isLight ? 2 : 0)}px solid ${({ $pink }) => $pink};
  background-color: ${({ $isLight, $pink }) => ($isLight ? LegacyColors.white : $pink)};
`;

const Label = styled.Text.attrs({ allowFontScaling: false })<{ $isLight: boolean }>`
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  font-size: ${scale(18)}px;
  line-height: ${scale(20)}px;
  text-align: center;
  color: ${({ $isLight }) => ($isLight ? LegacyColors.pink : LegacyColors.white)};
`;

export type StickyButtonProps = Omit<TouchableProps, 'onPress' | 'onPressIn' | 'children'> & {
  text: string;
  onClick?: () => void;
  disabled?: boolean;
  /** "light" is the outlined look. */
  variant?: 'light' | '';
  /** The haptic tap of a press; on unless false. */
  vibration?: boolean;
};

/** The full-width button at the bottom of the classic layouts. Ignores further presses for two seconds. */
export const StickyButton = ({
  text,
  onClick,
  disabled,
  variant,
  vibration = true,
  ...rest
}: StickyButtonProps) => {
  const press = usePressGuard(onClick);
  const isLight = variant === 'light';
  return (
    <Button
      {...rest}
      // Without an action it only says what to do on the page.
      disabled={disabled || !onClick}
      onPressIn={() => vibration && haptics.tap()}
      onPress={press}
    >
      <Box $isLight={isLight} $pink={disabled ? LegacyColors.pinkLight : LegacyColors.pink}>
        <Label $isLight={isLight}>{text}</Label>
      </Box>
    </Button>
  );
};
