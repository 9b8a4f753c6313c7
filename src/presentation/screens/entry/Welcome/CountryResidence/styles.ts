import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale, radii } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

export const CountryBox = styled.View`
  width: ${appWindow.width * 0.85}px;
  padding: ${({ theme }) => theme.spaces.margin}px;
  border-radius: 24px;
  align-items: center;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Countries = styled.View.attrs({ role: 'radiogroup' })`
  flex-direction: row;
  align-self: stretch;
  gap: ${moderateScale(10)}px;
`;

export const Country = styled(Touchable).attrs({ role: 'radio' })<{ $isChosen: boolean }>`
  flex: 1;
  height: ${moderateScale(98)}px;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(10)}px;
  border-radius: 8px;
  border: ${({ theme, $isChosen }) =>
    $isChosen ? `2px solid ${theme.colors.persianRose}` : `1px solid ${theme.colors.mercury}`};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const ContinueButton = styled(Touchable)`
  width: ${moderateScale(145)}px;
  height: ${moderateScale(48)}px;
  align-items: center;
  justify-content: center;
  border-radius: ${radii.button}px;
  background-color: ${({ theme, disabled }) =>
    disabled ? theme.colors.classicRose : theme.colors.persianRose};
`;
