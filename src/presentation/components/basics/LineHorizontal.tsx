import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const HorizontalLine = styled.View`
  width: 100%;
  height: ${moderateScale(1)}px;
  background-color: ${({ theme }) => theme.colors.mystic};
`;

export const LineHorizontal = () => <HorizontalLine />;
