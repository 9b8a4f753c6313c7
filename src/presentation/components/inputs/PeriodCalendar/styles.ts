import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { DayButton } from '@/presentation/components/inputs/DayButton';
import { moderateScale } from '@/presentation/theme';
import { isTablet } from '@/presentation/theme/device';
import { appWindow } from '@/presentation/theme/window';

/** All heights are fixed, so that the list can open at any month. */
export const headingHeight = moderateScale(isTablet ? 70 : 50);
export const weekdaysHeight = moderateScale(isTablet ? 35 : 25);
export const dayHeight = Math.max(44, moderateScale(isTablet ? 60 : 44));
export const monthGap = moderateScale(15);

const textSize = isTablet ? 18 : 16;

export const Month = styled.View`
  width: ${appWindow.width}px;
  padding: 0 ${moderateScale(10)}px ${monthGap}px;
`;

export const MonthName = styled(AppText).attrs(({ fontSize = textSize }) => ({
  role: 'heading',
  fontSize,
  mediumWeight: true,
  textAlign: 'center',
}))`
  height: ${headingHeight}px;
  line-height: ${headingHeight}px;
  margin-top: 0;
`;

export const Week = styled.View`
  flex-direction: row;
`;

export const Weekday = styled(AppText).attrs(({ theme, fontSize = isTablet ? 15 : 12 }) => ({
  fontSize,
  color: theme.colors.greyDark,
  textAlign: 'center',
}))`
  flex: 1;
  height: ${weekdaysHeight}px;
`;

export const EmptyDay = styled.View`
  flex: 1;
`;

type Looks = {
  $color?: string;
  $isFirst?: boolean;
  $isLast?: boolean;
  $isToday?: boolean;
};

const corner = moderateScale(8);

export const DayBox = styled(DayButton)<Looks>`
  flex: 1;
  height: ${dayHeight - 4}px;
  margin: 2px 0;
  align-items: center;
  justify-content: center;
  background-color: ${({ $color = 'transparent' }) => $color};
  border: 1px solid
    ${({ theme, $isToday, $color = 'transparent' }) => ($isToday ? theme.colors.illusion : $color)};
  border-radius: ${({ $isToday }) => ($isToday ? corner : 0)}px;
  ${({ $isFirst }) =>
    $isFirst && `border-top-left-radius: ${corner}px; border-bottom-left-radius: ${corner}px;`}
  ${({ $isLast }) =>
    $isLast && `border-top-right-radius: ${corner}px; border-bottom-right-radius: ${corner}px;`}
`;

const square = moderateScale(isTablet ? 34 : 28);

export const DaySquare = styled.View<Looks>`
  width: ${square}px;
  height: ${square}px;
  align-items: center;
  justify-content: center;
  border-radius: ${moderateScale(5)}px;
  background-color: ${({ $color = 'transparent' }) => $color};
  border: 1px solid ${({ theme, $isToday }) => ($isToday ? theme.colors.mercury : 'transparent')};
`;

export const DayNumber = styled(AppText).attrs(({ fontSize = textSize }) => ({ fontSize }))`
  margin-top: 0;
`;
