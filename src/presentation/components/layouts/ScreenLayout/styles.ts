import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const PriceBox = styled.View`
  flex-direction: row;
  min-height: ${moderateScale(65)}px;
`;

export const Price = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.redViolet};
`;

export const Continue = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;

export const Footer = styled.View`
  padding: 0 ${({ theme }) => theme.spaces.margin}px;
  background-color: ${({ theme }) => theme.colors.white};
`;
