import styled from 'styled-components/native';
import { AppText } from '../../../components/AppText';
import { colors, moderateScale } from '../../../theme';

export const Footnote = styled(AppText).attrs({ fontSize: 11, color: colors.greyMidDarkMedium })`
  position: absolute;
  bottom: 120px;
  left: ${moderateScale(25)}px;
  right: ${moderateScale(25)}px;
`;
