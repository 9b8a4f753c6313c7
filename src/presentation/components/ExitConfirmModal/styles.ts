import styled from 'styled-components/native';
import { IconButton } from '../IconButton';
import { moderateScaleUnrounded } from '../../theme';
import { LegacyColors } from '../../theme/legacyColors';

const size = moderateScaleUnrounded(40);

export const RoundButton = styled(IconButton)`
  position: absolute;
  top: ${moderateScaleUnrounded(-20)}px;
  right: ${moderateScaleUnrounded(15)}px;
  width: ${size}px;
  height: ${size}px;
  border-radius: ${size / 2}px;
  align-items: center;
  justify-content: center;
  background-color: ${LegacyColors.white};
`;
