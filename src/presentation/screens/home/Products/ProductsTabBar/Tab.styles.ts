import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const Column = styled.View`
  flex: 1;
  align-items: center;
`;

export const Box = styled.View`
  width: ${moderateScale(80)}px;
  height: ${moderateScale(80)}px;
  align-items: center;
`;

export const Dimmed = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  right: 0;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.background}80;
`;

/** A plain background for the words that lie over the picture. */
export const Badge = styled.View`
  padding: ${moderateScale(4)}px;
  border-radius: ${moderateScale(8)}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Strip = styled.View`
  height: ${moderateScale(15)}px;
`;

/** A triangle: the meeting corners of three borders. */
export const Pointer = styled.View<{ $color: string }>`
  border-left-width: ${moderateScale(60) / 2}px;
  border-right-width: ${moderateScale(60) / 2}px;
  border-bottom-width: ${moderateScale(15)}px;
  border-left-color: transparent;
  border-right-color: transparent;
  border-bottom-color: ${({ $color }) => $color};
`;
