import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

/** What a page is about. A title further down the page says so with its own `aria-level`. */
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
