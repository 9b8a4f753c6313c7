import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const Wrapper = styled.View`
  flex: 1;
`;

export const HeaderWrapper = styled.View`
  margin: ${moderateScale(10)}px ${({ theme }) => theme.spaces.margin}px 0;
`;

export const ProductsWrapper = styled.View`
  flex: 1;
  margin-top: ${moderateScale(10)}px;
`;
