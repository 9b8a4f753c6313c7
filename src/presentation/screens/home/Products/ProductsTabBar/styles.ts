import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { rowPadding } from './ProductTile.styles';
import { moderateScale } from '@/presentation/theme';

export const Tabs = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: 0 ${moderateScale(10)}px;
`;

export const Products = styled.View`
  flex: 1;
`;

export const Background = styled(LinearGradient)`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  right: 0;
`;

export const Tiles = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  padding: 5px ${rowPadding}px;
`;
