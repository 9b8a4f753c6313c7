import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { colors, moderateScale, spaces, translucent } from '@/presentation/theme';
import { isLatestIphoneModel, isTablet } from '@/presentation/theme/device';
import { appWindow } from '@/presentation/theme/window';

const { width, height } = appWindow;
const besides = spaces.margin * (isTablet ? 1.5 : 2);
const above = spaces.margin * (isTablet || isLatestIphoneModel ? 4 : 6);

export const Ground = styled.View<{ $dims: boolean }>`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  right: 0;
  z-index: 100;
  align-items: center;
  justify-content: center;
  background-color: ${({ $dims }) => ($dims ? translucent(colors.black, 0.4) : 'transparent')};
`;

export const LargeCard = styled(Animated.View)`
  width: ${width - besides}px;
  height: ${height - above}px;
  max-height: 100%;
  margin: 0 ${moderateScale(isTablet ? 15 : spaces.margin)}px;
`;

export const FittingCard = styled(Animated.View)`
  max-height: 100%;
  padding: ${spaces.margin}px;
`;

export const Paper = styled.View<{ $fills: boolean }>`
  flex: ${({ $fills }) => ($fills ? '1' : '0 1 auto')};
  border-radius: ${moderateScale(12)}px;
  background-color: ${({ theme }) => theme.colors.white};
  overflow: hidden;
`;

export const Corner = styled(Animated.View)`
  position: absolute;
  top: 0;
  right: 0;
`;

export const CloseButton = styled(IconButton)`
  width: ${moderateScale(50)}px;
  height: ${moderateScale(50)}px;
  align-items: center;
  justify-content: center;
`;
