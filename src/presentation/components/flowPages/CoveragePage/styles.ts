import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { baseMargin } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';

const sideMargin = moderateScale(baseMargin);

export const Heading = styled.View`
  align-items: center;
  gap: ${moderateScale(6)}px;
  padding: ${moderateScale(5)}px ${sideMargin}px 0;
`;

/** The page has no side margin of its own, so that separators reach its edges. */
export const Inset = styled.View`
  gap: ${moderateScale(12)}px;
  padding: ${moderateScale(18)}px ${sideMargin}px;
`;

export const Separator = styled.View`
  height: ${moderateScale(10)}px;
  background-color: ${LegacyColors.whiteXLight};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(10)}px;
`;

export const CenteredLink = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(8)}px;
  min-height: 44px;
`;
