import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { colors, moderateScale, translucent } from '@/presentation/theme';

export const Dim = styled.View`
  flex: 1;
  background-color: ${translucent(colors.black, 0.25)};
`;

export const Card = styled(Animated.View)`
  flex: 1;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const CloseButton = styled(IconButton)`
  align-self: flex-end;
  width: ${moderateScale(50)}px;
  height: ${moderateScale(50)}px;
  align-items: center;
  justify-content: center;
`;

export const IconBand = styled.View`
  max-height: ${moderateScale(40)}px;
  align-items: center;
`;

export const Heading = styled.View`
  padding: 0 ${moderateScale(35)}px;
`;

export const TopContent = styled.View`
  padding: 0 ${moderateScale(16)}px;
`;

export const Paper = styled.ScrollView.attrs({
  contentContainerStyle: {
    paddingVertical: moderateScale(16),
    paddingHorizontal: moderateScale(12),
  },
})`
  flex: 1;
  margin: 0 ${moderateScale(12)}px;
  border-radius: 6px;
  background-color: ${colors.catskill};
`;

export const Footer = styled.View`
  padding: ${moderateScale(16)}px;
`;
