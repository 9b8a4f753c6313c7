import { Dimensions } from 'react-native';
import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const Card = styled.View<{ $hasPadding: boolean }>`
  flex-shrink: 1;
  width: ${Dimensions.get('window').width - 40}px;
  padding: ${({ $hasPadding }) => ($hasPadding ? moderateScale(20) : 0)}px;
  border-radius: ${moderateScale(12)}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Band = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: ${moderateScale(65)}px;
  padding: 0 ${moderateScale(20)}px;
  justify-content: center;
  gap: ${moderateScale(6)}px;
  border-top-left-radius: ${moderateScale(6)}px;
  border-top-right-radius: ${moderateScale(6)}px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;
