import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

type Size = { $height: number; $corner: number };

const Button = styled(Touchable).attrs({ pressedOpacity: 1 })<Size>`
  width: 100%;
  min-height: ${({ $height }) => $height}px;
  border-radius: ${({ $corner }) => $corner}px;
  align-items: center;
  justify-content: center;
  opacity: ${({ disabled }) => (disabled ? 0.25 : 1)};
`;

export const ButtonRegular = styled(Button)`
  padding: 6px ${moderateScale(30)}px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;

export const ButtonLight = styled(Button)`
  padding: 6px;
  border: ${moderateScale(2)}px solid ${({ theme }) => theme.colors.persianRose};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const TextLight = styled.Text.attrs({ allowFontScaling: false })`
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  font-size: ${moderateScale(18)}px;
  color: ${({ theme }) => theme.colors.white};
  text-align: center;
`;

export const TextDark = styled.Text.attrs({ allowFontScaling: false })<{ $isSmall: boolean }>`
  font-family: ${({ theme }) => theme.fonts.familyBold};
  font-size: ${({ $isSmall }) => moderateScale($isSmall ? 16 : 18)}px;
  color: ${({ theme }) => theme.colors.persianRose};
  text-align: center;
`;
