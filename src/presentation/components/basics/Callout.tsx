import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Announcement } from './Announcement';
import { moderateScale } from '@/presentation/theme';

const Box = styled.View`
  margin: 0 ${moderateScale(15)}px ${moderateScale(12)}px;
  padding: ${moderateScale(15)}px;
  border-radius: ${moderateScale(8)}px;
  background-color: ${({ theme }) => theme.colors.lightXYellow};
`;

const Arrow = styled.View`
  position: absolute;
  bottom: ${moderateScale(-6)}px;
  align-self: center;
  width: ${moderateScale(14)}px;
  height: ${moderateScale(14)}px;
  background-color: ${({ theme }) => theme.colors.lightXYellow};
  transform: rotate(45deg);
`;

/** A yellow bubble that points at the button below it. Screen readers speak `announcement` when it appears. */
export const Callout = ({
  announcement,
  pointsLeft,
  children,
}: {
  announcement: string;
  /** Puts the arrow under the left part instead of the middle. */
  pointsLeft?: boolean;
  children: ReactNode;
}) => (
  <Box role="alert">
    <Announcement text={announcement} />
    <Arrow style={pointsLeft && { left: moderateScale(30) }} />
    {children}
  </Box>
);
