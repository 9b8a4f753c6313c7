import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { SquareButton } from './SquareButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Image } from '@/presentation/components/basics/Image';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { baseMargin, getStatusBarHeight, isLatestIphone } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const belowStatusBar = getStatusBarHeight + (isLatestIphone ? 20 : 0);

/** By how much the phone's status bar is higher than the one that the bar was designed for. */
export const useStatusBarExcess = () => Math.max(0, useSafeAreaInsets().top - belowStatusBar);

const Bar = styled.View<{ $color: string; $top: number }>`
  position: absolute;
  top: 0;
  width: 100%;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${({ $top }) => $top}px ${baseMargin}px 0;
  background-color: ${({ $color }) => $color};
  z-index: 14;
`;

const Side = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: ${scale(10)}px;
`;

const CustomLogo = styled.Image.attrs({ resizeMode: 'contain' })`
  width: ${scale(80)}px;
  height: ${scale(81)}px;
  margin-right: ${scale(10)}px;
`;

const CloseButton = styled(IconButton)`
  top: -10px;
  padding: 15px;
`;

export type LogoBarProps = {
  bgColor?: string;
  /** Makes the bar transparent, whatever `bgColor` says. */
  noBackground?: boolean;
  /** Starts at the very top instead of below the status bar. */
  noTopMargin?: boolean;
  /** Hides the logo but keeps its space. */
  noLogo?: boolean;
  isWhiteLogo?: boolean;
  customLogo?: ImageSourcePropType;
  customLogoText?: string;
  /** Puts a close button in the menu's place. */
  withClose?: () => void;
};

export const LogoBar = ({
  bgColor = LegacyColors.white,
  noBackground,
  noTopMargin,
  noLogo,
  isWhiteLogo,
  customLogo,
  customLogoText,
  withClose,
}: LogoBarProps) => {
  const top = belowStatusBar + useStatusBarExcess();
  return (
    <Bar $color={noBackground ? 'transparent' : bgColor} $top={noTopMargin ? 0 : top}>
      <Side>
        {customLogo ? (
          <>
            <CustomLogo source={customLogo} />
            <AppText mediumWeight fontSize={40} lineHeight={44} color={LegacyColors.greyDark}>
              {customLogoText}
            </AppText>
          </>
        ) : (
          <Image
            name={isWhiteLogo ? 'velkologolgwhite' : 'velkologo'}
            width={140}
            height={50}
            resizeMode="contain"
            style={{ opacity: noLogo ? 0 : 1 }}
          />
        )}
      </Side>
      <Side>
        {withClose ? (
          <CloseButton
            name="close"
            label="button:close"
            width={24}
            height={24}
            color={LegacyColors.grey}
            onPress={withClose}
          />
        ) : (
          // There is no menu, so screen readers and the keyboard skip its button.
          <SquareButton noBg width={50} height={50} aria-hidden tabIndex={-1}>
            <Icon
              name={isWhiteLogo ? 'hamburgernobg' : 'hamburger'}
              width={20}
              height={22}
              color={LegacyColors.grey}
              resizeMode="contain"
            />
          </SquareButton>
        )}
      </Side>
    </Bar>
  );
};
