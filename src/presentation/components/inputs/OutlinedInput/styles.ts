import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const Wrapper = styled.View`
  margin-bottom: ${moderateScale(10)}px;
`;

export const Label = styled.Text.attrs({ allowFontScaling: false })<{ $color?: string }>`
  margin-bottom: ${moderateScale(4)}px;
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${moderateScale(12)}px;
  letter-spacing: 1px;
  color: ${({ theme, $color }) => $color ?? theme.colors.greyMidDarkMedium};
`;

export const Field = styled.TextInput.attrs({
  allowFontScaling: false,
  autoCorrect: false,
  underlineColorAndroid: 'transparent',
})<{ $outline: string; $color?: string; $indent: number }>`
  height: ${({ multiline }) => moderateScale(multiline ? 60 : 46)}px;
  padding: 0 0 0 ${({ $indent }) => moderateScale($indent)}px;
  border: 1px solid ${({ $outline }) => $outline};
  border-radius: ${moderateScale(6)}px;
  outline-style: solid;
  outline-width: 0;
  font-family: ${({ theme }) => theme.fonts.familyBold};
  font-size: ${moderateScale(14)}px;
  color: ${({ theme, $color }) => $color ?? theme.colors.greyXDark};
`;

export const FieldIcon = styled.Image.attrs({ resizeMode: 'contain' })`
  position: absolute;
  bottom: ${moderateScale(11)}px;
  left: ${moderateScale(15)}px;
  width: ${moderateScale(24)}px;
  height: ${moderateScale(24)}px;
`;

export const ErrorText = styled.Text.attrs({ allowFontScaling: false, role: 'alert' })`
  margin-bottom: ${moderateScale(5)}px;
  font-family: ${({ theme }) => theme.fonts.familyBold};
  font-size: ${moderateScale(12)}px;
  color: red;
`;
