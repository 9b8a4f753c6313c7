import styled from 'styled-components/native';
import { Image } from '@/presentation/components/basics/Image';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const Block = styled.View<{ $isPink: boolean; $width?: number }>`
  width: ${({ $width }) => ($width === undefined ? '100%' : `${$width}px`)};
  margin-bottom: ${moderateScale(25)}px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme, $isPink }) =>
    $isPink ? theme.colors.persianRose : theme.colors.mystic};
`;

export const LabelRow = styled.View`
  min-height: ${moderateScale(13)}px;
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: space-between;
  row-gap: 4px;
  column-gap: 8px;
`;

export const Toggle = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(4)}px;
`;

export const PrefixRow = styled.Pressable`
  flex-direction: row;
  align-items: flex-end;
`;

export const Prefix = styled.View`
  padding-bottom: ${moderateScale(14)}px;
`;

export const Field = styled.TextInput.attrs({
  allowFontScaling: false,
  autoCorrect: false,
  underlineColorAndroid: 'transparent',
})<{ $fontSize: number; $isTall?: boolean }>`
  flex: 1 1 auto;
  min-width: 0;
  height: ${({ $isTall }) => moderateScale($isTall ? 60 : 46)}px;
  padding: 0;
  outline-style: solid;
  outline-width: 0;
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  font-size: ${({ $fontSize }) => moderateScale($fontSize)}px;
  line-height: ${moderateScale(28)}px;
  color: ${({ theme }) => theme.colors.greyXDark};
`;

/** Covers a read-only field, so that it gets no touches. */
export const Cover = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  right: 0;
`;

export const Mark = styled(Image).attrs({ width: 20, height: 20 })<{
  $isVisible: boolean;
  $isRaised?: boolean;
}>`
  position: absolute;
  right: 0;
  bottom: ${({ $isRaised }) => moderateScale($isRaised ? 30 : 5)}px;
  opacity: ${({ $isVisible }) => ($isVisible ? 1 : 0)};
`;
