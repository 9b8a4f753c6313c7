import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';

export const Panel = styled.View`
  align-self: stretch;
  margin: 0 ${({ theme }) => theme.spaces.margin + (isTablet ? 30 : 0)}px;
  border-radius: 24px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Way = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(20)}px;
  min-height: ${moderateScale(54)}px;
  padding: 0 ${moderateScale(24)}px;
`;

export const LoginLink = styled(Touchable)`
  min-height: ${moderateScale(40)}px;
  margin: 20px 0;
  align-items: center;
  justify-content: center;
`;
