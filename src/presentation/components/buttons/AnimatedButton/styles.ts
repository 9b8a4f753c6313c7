import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale, radii } from '@/presentation/theme';

export const Button = styled(Touchable).attrs({ pressedOpacity: 1 })<{ $isOutlined: boolean }>`
  min-height: ${moderateScale(60)}px;
  padding: 6px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(5)}px;
  border-radius: ${radii.wideButton}px;
  border: ${({ $isOutlined }) => ($isOutlined ? moderateScale(2) : 0)}px solid
    ${({ theme }) => theme.colors.persianRose};
  background-color: ${({ theme, $isOutlined }) =>
    $isOutlined ? theme.colors.white : theme.colors.persianRose};
  opacity: ${({ disabled }) => (disabled ? 0.25 : 1)};
`;
