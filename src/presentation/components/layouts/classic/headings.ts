import styled from 'styled-components/native';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const heading = { allowFontScaling: false, role: 'heading', 'aria-level': 1 } as const;

/** The question or subject of a flow's page. */
export const HeaderTitle = styled.Text.attrs(heading)`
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
export const TextHeadingMd = styled.Text.attrs(heading)`
  font-family: ${({ theme }) => theme.fonts.familyBold};
  font-size: ${scale(20)}px;
  line-height: ${scale(28)}px;
  color: ${({ theme }) => theme.colors.blackXXDark};
`;
