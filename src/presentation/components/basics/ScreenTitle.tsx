import styled from 'styled-components/native';
import { HeadingText } from './SpokenPlace';
import { moderateScale } from '@/presentation/theme';

/** The heading of a screen. For one further down the page, pass `aria-level`. */
export const ScreenTitle = styled(HeadingText)`
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${moderateScale(24)}px;
  line-height: ${moderateScale(32)}px;
  color: ${({ theme }) => theme.colors.blackXXDark};
`;
