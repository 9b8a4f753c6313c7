import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const SubtitleText = styled.Text.attrs({ allowFontScaling: false })`
  font-family: ${({ theme }) => theme.fonts.familyRegular};
  font-size: ${moderateScale(16)}px;
  line-height: ${moderateScale(22)}px;
  color: ${({ theme }) => theme.colors.waterloo};
`;
