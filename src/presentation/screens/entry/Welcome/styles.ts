import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Image } from '@/presentation/components/basics/Image';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { colors, gradients, moderateScale } from '@/presentation/theme';
import { isLatestIphoneModel, isTablet } from '@/presentation/theme/device';
import { appWindow } from '@/presentation/theme/window';

const { width, height } = appWindow;

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.gallery};
`;

const GRADIENT_DATA = {
  gradientStart: { x: 2.5, y: 0.25 },
  gradientEnd: { x: 0, y: 1 },
  gradientColors: gradients.welcome,
  gradientLocations: [0, 0.65, 1],
} as const;

export const GradientBackground = styled(LinearGradient).attrs({
  start: GRADIENT_DATA.gradientStart,
  end: GRADIENT_DATA.gradientEnd,
  colors: GRADIENT_DATA.gradientColors,
  locations: GRADIENT_DATA.gradientLocations,
})`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
  height: ${height / 2 + 20}px;
  align-items: center;
  overflow: hidden;
`;

/** Wider than the screen, so that the houses stand as high as the design has them. */
export const Houses = styled(Image).attrs({ name: 'homebuildingbg', resizeMode: 'contain' })`
  width: ${height}px;
  height: ${width}px;
`;

export const Page = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, alignItems: 'center' },
  keyboardShouldPersistTaps: 'handled',
  showsVerticalScrollIndicator: false,
})`
  flex: 1;
`;

/** A safe-area inset. */
type Inset = { $inset: number };

/** The panel below begins at a fixed part of the screen's height; the smaller one further down. */
export const Header = styled.View<{ $isLow: boolean }>`
  min-height: ${({ $isLow }) =>
    $isLow ? height / (isTablet ? 2.7 : 2.75) : height / (isTablet ? 3.3 : 3.1)}px;
  align-items: center;
`;

export const Logo = styled(Image).attrs({
  name: 'velkologolgwhite',
  width: 220,
  height: 120,
  resizeMode: 'contain',
  'aria-label': 'Velko',
})<Inset>`
  margin-top: ${({ $inset }) => Math.max(moderateScale(30), $inset)}px;
`;

export const HeadingText = styled.Text.attrs({
  allowFontScaling: false,
  role: 'heading',
})`
  width: ${moderateScale(330)}px;
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${moderateScale(12)}px;
  line-height: ${moderateScale(18)}px;
  letter-spacing: 1.71px;
  text-align: center;
  color: ${({ theme }) => theme.colors.white};
`;

export const FlagWrapper = styled(Touchable).attrs({ hitSlop: 10 })<Inset>`
  position: absolute;
  top: ${({ $inset }) => Math.max(isLatestIphoneModel ? 45 : 35, $inset)}px;
  right: 25px;
  z-index: 1;
  border-radius: 5px;
`;

export const BottomView = styled.View<Inset>`
  flex-grow: 1;
  align-items: center;
  justify-content: flex-end;
  padding: ${moderateScale(8)}px 0 ${({ $inset }) => Math.max(moderateScale(17), $inset)}px;
`;

export const TermsAndPrivacyPolicyWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  height: ${isTablet ? 30 : 25}px;
`;

export const LegalLink = styled(Touchable).attrs({ hitSlop: { top: 10, bottom: 10 } })``;

export const LegalLinkText = styled(AppText).attrs({
  fontSize: 11,
  mediumWeight: true,
  color: colors.greyDark,
})``;

export const Separator = styled(AppText).attrs({ color: colors.greyDark })`
  width: ${isTablet ? 40 : 25}px;
  text-align: center;
`;
