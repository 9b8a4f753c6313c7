import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

export const Card = styled.View<{ $hasPadding: boolean }>`
  flex-shrink: 1;
  width: ${appWindow.width - 40}px;
  padding: ${({ $hasPadding }) => ($hasPadding ? moderateScale(20) : 0)}px;
  border-radius: ${moderateScale(12)}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** Reaches the card's edges, grows with a title of two lines, and keeps the text clear of the close button. */
export const Band = styled.View<{ $hasPadding: boolean }>`
  min-height: ${moderateScale(65)}px;
  margin: ${({ $hasPadding }) => ($hasPadding ? moderateScale(-20) : 0)}px;
  margin-bottom: 0;
  padding: ${moderateScale(8)}px ${moderateScale(60)}px ${moderateScale(8)}px ${moderateScale(20)}px;
  justify-content: center;
  gap: ${moderateScale(6)}px;
  border-top-left-radius: ${moderateScale(6)}px;
  border-top-right-radius: ${moderateScale(6)}px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;
