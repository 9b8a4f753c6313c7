import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const Titles = styled.View`
  flex-direction: row;
  min-height: ${moderateScale(25)}px;
  margin-bottom: ${moderateScale(5)}px;
`;

export const Tab = styled.Pressable`
  flex: 1;
  justify-content: center;
`;

export const TabSwitcherTitle = styled(Animated.Text).attrs({ allowFontScaling: false })`
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${moderateScale(14)}px;
  line-height: ${moderateScale(18)}px;
`;

export const Bar = styled.View`
  height: ${moderateScale(4)}px;
  margin-bottom: ${moderateScale(10)}px;
`;

export const Line = styled.View`
  position: absolute;
  top: ${moderateScale(2.5)}px;
  width: 100%;
  height: ${moderateScale(1)}px;
  background-color: ${({ theme }) => theme.colors.geyser};
`;

export const ActiveBar = styled(Animated.View)`
  position: absolute;
  height: 100%;
  border-radius: 3px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;
