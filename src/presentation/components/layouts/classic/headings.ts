import styled from 'styled-components/native';
import { HeadingText } from '@/presentation/components/basics/SpokenPlace';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

/** The question or subject of a flow's page. */
export const HeaderTitle = styled(HeadingText)`
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  font-size: ${scale(24)}px;
  line-height: ${scale(32)}px;
  color: ${LegacyColors.blackXXDark};
`;

export const HeaderSubtitle = styled.Text.attrs({ allowFontScaling: false })`
  font-family: ${({ theme }) => theme.fonts.familyRegular};
  font-size: ${scale(14)}px;
  color: ${LegacyColors.greyMidDark};
`;

/** A heading one size below `HeaderTitle`. */
export const TextHeadingMd = styled(HeadingText)`
  font-family: ${({ theme }) => theme.fonts.familyBold};
  font-size: ${scale(20)}px;
  line-height: ${scale(28)}px;
  color: ${({ theme }) => theme.colors.blackXXDark};
`;
