import styled from 'styled-components/native';
import { IconButton } from '../../../components/IconButton';
import { moderateScale } from '../../../theme';

export const Wrapper = styled.View`
  flex: 1;
`;

/** In the header, where other screens have their close button. */
export const RewardsButton = styled(IconButton)`
  position: absolute;
  right: ${({ theme }) => theme.spaces.margin}px;
  z-index: 1;
`;

export const HeaderWrapper = styled.View`
  margin: ${moderateScale(10)}px ${({ theme }) => theme.spaces.margin}px 0;
`;

export const ProductsWrapper = styled.View`
  flex: 1;
  margin-top: ${moderateScale(10)}px;
`;
