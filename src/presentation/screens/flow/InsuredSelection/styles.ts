import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const AddButton = styled(Touchable)<{ $isLarge: boolean }>`
  min-height: ${({ $isLarge }) => ($isLarge ? moderateScale(65) : 44)}px;
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $isLarge }) => ($isLarge ? 'center' : 'flex-start')};
  gap: ${moderateScale(10)}px;
  margin-top: ${moderateScale(10)}px;
  border: ${({ $isLarge, theme }) => ($isLarge ? `1px solid ${theme.colors.mercury}` : '0')};
  border-radius: ${moderateScale(8)}px;
`;
