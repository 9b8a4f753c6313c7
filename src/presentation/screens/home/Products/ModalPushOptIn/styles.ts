import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { moderateScale } from '@/presentation/theme';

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
