import styled from 'styled-components/native';
import { moderateScale } from '../theme';

export const ScreenTitle = styled.Text.attrs({ allowFontScaling: false, role: 'heading' })`
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${moderateScale(24)}px;
  line-height: ${moderateScale(32)}px;
  color: ${({ theme }) => theme.colors.blackXXDark};
`;
