import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { Touchable, type TouchableProps } from '@/presentation/components/buttons/Touchable';
import { moderateScaleUnrounded as scale, radii } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { shadow } from '@/presentation/components/basics/shadow';

const Square = styled(Touchable)<{ $width: number; $height: number; $hasGround: boolean }>`
  width: ${({ $width }) => $width}px;
  height: ${({ $height }) => $height}px;
  align-items: center;
  justify-content: center;
  border-radius: ${radii.wideButton}px;
  background-color: ${({ $hasGround }) => ($hasGround ? LegacyColors.white : 'transparent')};
`;

type SquareButtonProps = Omit<TouchableProps, 'children' | 'onPress'> & {
  children: ReactElement;
  onClick?: () => void;
  /** In points. */
  width?: number;
  height?: number;
  noBg?: boolean;
};

export const SquareButton = ({
  onClick,
  width = 60,
  height = 60,
  noBg,
  style,
  ...rest
}: SquareButtonProps) => (
  <Square
    {...rest}
    onPress={onClick}
    $width={width}
    $height={height}
    $hasGround={!noBg}
    style={[!noBg && shadow(4, 0.1, scale(6)), style]}
  />
);
