import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

/** The heading of a screen. For one further down the page, pass `aria-level`. */
export const ScreenTitle = styled.Text.attrs<{ 'aria-level'?: number }>(
  ({ 'aria-level': level = 1 }) => ({
    allowFontScaling: false,
    role: 'heading',
    'aria-level': level,
  }),
)`
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${moderateScale(24)}px;
  line-height: ${moderateScale(32)}px;
  color: ${({ theme }) => theme.colors.blackXXDark};
`;
