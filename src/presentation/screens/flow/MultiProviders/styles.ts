import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const Card = styled(Touchable)`
  margin: ${moderateScale(8)}px 0;
  padding: ${moderateScale(18)}px;
  border-radius: ${moderateScale(8)}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const FirstRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(8)}px;
`;

export const Columns = styled.View`
  flex-direction: row;
  gap: ${moderateScale(15)}px;
`;

export const Column = styled.View`
  flex: 1;
  gap: ${moderateScale(2)}px;
`;

export const HelpLink = styled(Touchable)`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(8)}px;
`;
