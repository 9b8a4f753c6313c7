import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const Handle = styled.View`
  background-color: ${({ theme }) => theme.colors.white};
`;

export const PriceLine = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  column-gap: ${moderateScale(8)}px;
  height: ${moderateScale(72)}px;
  padding: 0 ${moderateScale(23)}px;
`;
