import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale } from '@/presentation/theme';

export const Footnote = styled(AppText).attrs({ fontSize: 11, color: colors.greyMidDarkMedium })`
  position: absolute;
  bottom: 120px;
  left: ${moderateScale(25)}px;
  right: ${moderateScale(25)}px;
`;
