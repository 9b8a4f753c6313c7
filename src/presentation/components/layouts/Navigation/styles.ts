import styled from 'styled-components/native';
import { HeadingText } from '@/presentation/components/basics/SpokenPlace';
import { moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';

export const Row = styled.View<{ $color: string }>`
  flex-direction: row;
  align-items: center;
  background-color: ${({ $color }) => $color};
`;

export const LeftBlock = styled.View`
  flex: 1;
  align-items: flex-start;
  padding-left: ${({ theme }) => theme.spaces.margin}px;
`;

export const CentreBlock = styled.View`
  flex: 1;
  align-items: center;
`;

const ButtonColumn = styled.View`
  align-self: flex-start;
  width: ${moderateScale(60)}px;
  padding-top: ${moderateScale(20)}px;
`;

export const LeftColumn = styled(ButtonColumn)`
  align-items: flex-start;
  padding-left: ${({ theme }) => theme.spaces.margin}px;
`;

export const RightColumn = styled(ButtonColumn)`
  align-items: flex-end;
  padding-right: ${({ theme }) => theme.spaces.margin + (isTablet ? 9 : 3)}px;
`;

export const Title = styled(HeadingText)`
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  font-size: ${moderateScale(24)}px;
  color: ${({ theme }) => theme.colors.greyXDark};
  text-align: center;
`;

export const HeaderShadow = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
`;
