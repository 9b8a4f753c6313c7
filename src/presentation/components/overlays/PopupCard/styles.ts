import styled from 'styled-components/native';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { RoundCloseButton } from '@/presentation/components/buttons/RoundCloseButton';
import { moderateScale } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

const { height } = appWindow;

export const Sheet = styled.View`
  flex-shrink: 1;
  margin: ${moderateScale(25)}px 0 ${moderateScale(5)}px;
`;

export const Content = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  tabIndex: 0,
})`
  flex-grow: 0;
  max-height: ${height * 0.6}px;
`;

export const Buttons = styled.View`
  gap: ${moderateScale(10)}px;
  margin-top: ${moderateScale(20)}px;
`;

export const PlainCloseButton = styled(IconButton)`
  align-self: flex-end;
  margin-right: ${moderateScale(-5)}px;
`;

export const CloseButton = styled(RoundCloseButton)`
  top: ${moderateScale(-25)}px;
  right: ${moderateScale(20)}px;
`;
