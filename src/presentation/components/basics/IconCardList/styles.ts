import styled from 'styled-components/native';
import { moderateScaleUnrounded } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

export const Card = styled.View`
  width: ${moderateScaleUnrounded(isTablet ? 106 : 96)}px;
  min-height: ${moderateScaleUnrounded(isTablet ? 104 : 94)}px;
  margin: 0 ${moderateScaleUnrounded(isTablet ? 20 : 5)}px;
  border-radius: ${moderateScaleUnrounded(6)}px;
  align-items: center;
  justify-content: center;
  background-color: ${LegacyColors.greyXWhite};
`;

export const Picture = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${moderateScaleUnrounded(40)}px;
  height: ${moderateScaleUnrounded(40)}px;
`;

export const Titles = styled.View`
  width: ${moderateScaleUnrounded(80)}px;
  margin-top: ${moderateScaleUnrounded(5)}px;
  align-items: center;
`;
