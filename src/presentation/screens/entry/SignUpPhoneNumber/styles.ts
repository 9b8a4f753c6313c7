import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale, translucent } from '@/presentation/theme';

export const Wrapper = styled.Pressable`
  flex-direction: row;
  width: 100%;
  justify-content: center;
`;

export const Group = styled.View`
  flex-direction: row;
`;

export const Digits = styled(AppText).attrs({
  fontSize: 24,
  mediumWeight: true,
  color: colors.black,
})`
  height: ${moderateScale(30)}px;
`;

export const Mark = styled(Digits)`
  top: ${moderateScale(4)}px;
`;

export const Underline = styled.View<{ $width: number; $isActive: boolean }>`
  align-items: center;
  width: ${({ $width }) => moderateScale($width)}px;
  margin: 0 ${moderateScale(5)}px;
  padding-bottom: ${moderateScale(10)}px;
  border-bottom-width: ${moderateScale(2)}px;
  border-bottom-color: ${({ theme, $isActive }) =>
    $isActive ? theme.colors.persianRose : theme.colors.mystic};
`;

/** Lies over the digits, so that screen readers find it there. */
export const HiddenInput = styled.TextInput.attrs({
  autoCorrect: false,
  caretHidden: true,
  keyboardType: 'phone-pad',
  pointerEvents: 'none',
})`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  right: 0;
  outline-style: solid;
  outline-width: 0;
  /* Android takes a fully transparent colour for none, and would draw the digits a second time in black. */
  color: ${translucent(colors.background, 0.01)};
`;
