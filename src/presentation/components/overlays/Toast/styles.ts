import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { moderateScale } from '@/presentation/theme';
import { statusBarHeight } from '@/presentation/theme/device';

export const Banner = styled(Animated.View)<{ $color: string }>`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  z-index: 1000;
  min-height: ${moderateScale(statusBarHeight + 60)}px;
  background-color: ${({ $color }) => $color};
`;

export const Row = styled.View`
  flex-grow: 1;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const StatusIcon = styled.View`
  margin: 0 ${moderateScale(18)}px;
`;

export const Message = styled.Pressable`
  flex: 1;
  max-height: 150px;
  padding: ${moderateScale(14)}px 20px ${moderateScale(14)}px 0;
`;

export const CloseButton = styled(IconButton)`
  margin-right: ${moderateScale(25)}px;
`;
