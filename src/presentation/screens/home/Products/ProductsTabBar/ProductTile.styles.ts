import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { colors, moderateScale, spaces, translucent } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { appWindow } from '@/presentation/theme/window';

const PADDING = 7;
const PADDING_TABLE = 15;

const padding = isTablet ? PADDING_TABLE : PADDING;
const columns = isTablet ? 4 : 3;
const { width } = appWindow;
export const rowPadding = 12;
/** In whole points, and never wider than its part of the row: on small tablets the last tile would wrap. */
const side = Math.floor(
  Math.min(
    (width - moderateScale(spaces.margin) / 2 - 8 * padding) / columns,
    (width - 2 * rowPadding) / columns - 2 * padding,
  ),
);
const shadowOffset = isTablet ? 4 : 2;

export const Shadow = styled.View`
  flex-grow: 1;
  margin: ${padding}px;
  border-radius: 13px;
`;

/** A style, because styled-components turns `box-shadow` into props that only iOS draws. */
export const hardShadow = {
  boxShadow: `${shadowOffset}px ${shadowOffset}px 0 ${translucent(colors.black, 0.1)}`,
};

export const Card = styled.View`
  flex-grow: 1;
  width: ${side}px;
  min-height: ${side}px;
  padding: 4px 0;
  align-items: center;
  justify-content: center;
  border-radius: 13px;
  background-color: ${colors.white};
`;

export const Title = styled(AppText).attrs({ color: colors.blackXDark })`
  margin: 0 ${moderateScale(isTablet ? 10 : 6)}px;
`;
