import { type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { ProgressDots } from './ProgressDots';
import type { IconName } from '@/presentation/assets/icons';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { BackArrow } from '@/presentation/components/buttons/BackArrow';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Image } from '@/presentation/components/basics/Image';
import { moderateScaleUnrounded as scale } from '@/presentation/theme';
import { baseMargin, isLatestIphone } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { appWindow } from '@/presentation/theme/window';

const topMargin = scale(baseMargin + (isLatestIphone ? 15 : 0));

const Row = styled.View<{ $isWhite: boolean; $top: number; $hasTwoLines?: boolean }>`
  width: 100%;
  height: ${scale(65)}px;
  margin-top: ${({ $top }) => $top}px;
  margin-bottom: ${({ $hasTwoLines }) => ($hasTwoLines ? 25 : 0)}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  background-color: ${({ $isWhite }) => ($isWhite ? LegacyColors.white : 'transparent')};
  z-index: 99;
`;

/** A slot keeps its size without a button, so that the title stays centred. */
const slot = `
  width: ${scale(60)}px;
  height: ${scale(60)}px;
`;
const EmptySlot = styled.View`
  ${slot}
`;
const slotButton = `
  ${slot}
  align-items: center;
  justify-content: center;
`;
const SlotArrow = styled(BackArrow)`
  ${slotButton}
`;
const SlotButton = styled(IconButton)`
  ${slotButton}
`;

const Logo = styled(Image).attrs({ name: 'velkologonotext', width: 45, height: 45 })`
  position: absolute;
  top: 15px;
  left: ${appWindow.width / 2 - scale(20)}px;
`;

const underLogo = { alignSelf: 'flex-start', top: 15 + scale(45) } as const;

const Title = styled(AppText).attrs({
  fontSize: 12,
  lineHeight: 13,
  color: LegacyColors.greyMidDark,
  textAlign: 'center',
})`
  flex-shrink: 1;
`;

export type ClassicNavBarProps = ViewProps & {
  onBack?: () => void;
  onClose?: () => void;
  hasLogo?: boolean;
  /** A product's icon, in place of the logo. */
  icon?: IconName;
  /** Shown under the progress dots, if there are any. */
  title?: string;
  dotSwiper?: boolean;
  dotSwiperLength?: number;
  /** Counted from 0. */
  dotSwiperActiveItem?: number;
  isSlider?: boolean;
  isBar?: boolean;
  isWhite?: boolean;
  /** Ignored: the bar always takes its own room. */
  absolute?: boolean;
};

export const ClassicNavBar = ({
  onBack,
  onClose,
  icon,
  hasLogo = !icon,
  title,
  dotSwiper,
  dotSwiperLength,
  dotSwiperActiveItem,
  isSlider,
  isBar,
  isWhite = false,
  absolute,
  ...rest
}: ClassicNavBarProps) => {
  // Newer phones have higher cut-outs than the margin was made for.
  const { top } = useSafeAreaInsets();
  return (
    <Row
      {...rest}
      $hasTwoLines={hasLogo && dotSwiper}
      $isWhite={isWhite}
      $top={Math.max(topMargin, top)}
    >
      {onBack ? (
        <SlotArrow width={25} height={20} color={LegacyColors.greyMidDark} onPress={onBack} />
      ) : (
        <EmptySlot />
      )}
      {hasLogo && <Logo />}
      {icon && <Icon name={icon} width={42} height={45} resizeMode="contain" />}
      {dotSwiper ? (
        <ProgressDots
          length={dotSwiperLength}
          activeItem={dotSwiperActiveItem}
          isSlider={isSlider}
          isBar={isBar}
          title={title}
          style={hasLogo ? underLogo : undefined}
        />
      ) : (
        Boolean(title) && <Title>{title}</Title>
      )}
      {onClose ? (
        <SlotButton
          name="close"
          label="button:close"
          width={20}
          height={20}
          color={LegacyColors.greyMidDark}
          onPress={onClose}
        />
      ) : (
        <EmptySlot />
      )}
    </Row>
  );
};
