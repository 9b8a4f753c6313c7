import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale } from '@/presentation/theme';

export const Footnote = styled(AppText).attrs({ fontSize: 11, color: colors.greyMidDarkMedium })`
  padding: ${moderateScale(10)}px ${moderateScale(25)}px ${moderateScale(20)}px;
`;
