import styled from 'styled-components/native';
import { AppText } from '../../../../components/AppText';
import { IconButton } from '../../../../components/IconButton';
import { moderateScale } from '../../../../theme';

export const Header = styled.View`
  margin: 0 ${moderateScale(-10)}px;
`;

export const Illustration = styled.View`
  height: ${moderateScale(36)}px;
  margin: ${moderateScale(25)}px 0 ${({ theme }) => theme.spaces.margin + moderateScale(20)}px;
  align-items: center;
  justify-content: center;
`;

export const Text = styled(AppText).attrs({ textAlign: 'center' })`
  padding: ${moderateScale(5)}px;
`;

const size = moderateScale(40);

export const CloseButton = styled(IconButton)`
  position: absolute;
  top: ${-size / 2}px;
  right: ${moderateScale(15)}px;
  width: ${size}px;
  height: ${size}px;
  border-radius: ${size / 2}px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.white};
`;
