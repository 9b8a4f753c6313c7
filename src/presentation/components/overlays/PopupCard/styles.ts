import { Dimensions } from 'react-native';
import styled from 'styled-components/native';
import { RoundCloseButton } from '@/presentation/components/buttons/RoundCloseButton';
import { moderateScale } from '@/presentation/theme';

const { height } = Dimensions.get('window');

export const Centre = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  pointer-events: box-none;
`;

export const Sheet = styled.View``;

export const Content = styled.ScrollView.attrs({ showsVerticalScrollIndicator: false })`
  flex-grow: 0;
  max-height: ${height * 0.6}px;
`;

export const Buttons = styled.View`
  gap: ${moderateScale(10)}px;
  margin-top: ${moderateScale(20)}px;
`;

export const CloseButton = styled(RoundCloseButton)`
  top: ${moderateScale(-25)}px;
  right: ${moderateScale(20)}px;
`;
