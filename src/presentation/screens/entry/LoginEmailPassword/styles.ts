import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const ForgotPassButton = styled(Touchable).attrs({ hitSlop: 7 })`
  min-height: ${moderateScale(30)}px;
  justify-content: center;
  z-index: 1;
`;

export const CenterContent = styled.View`
  height: ${moderateScale(20)}px;
  align-items: center;
  justify-content: center;
`;
