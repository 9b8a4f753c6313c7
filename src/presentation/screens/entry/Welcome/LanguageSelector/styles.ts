import styled from 'styled-components/native';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { isLatestIphoneModel, isTablet } from '@/presentation/theme/device';
import { RadioCheckItem } from '@/presentation/components/choices/RadioCheckItem';

const isLarge = isTablet || isLatestIphoneModel;

export const FullContainer = styled.View`
  align-items: center;
  z-index: 1;
`;

export const SubMenuItems = styled.View.attrs({ role: 'radiogroup' })`
  position: absolute;
  bottom: 100%;
  width: ${moderateScale(120)}px;
  min-height: ${moderateScale(70)}px;
  margin-bottom: ${moderateScale(7)}px;
  justify-content: center;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;

/** The list is larger than other small controls: the row scales these sizes once more. */
const tick = moderateScale(isTablet ? 12 : 18);
export const tickSize = { width: tick, height: tick };
export const RadioItem = styled(RadioCheckItem).attrs({
  noLocalState: true,
  actsAtOnce: true,
  contentOnLeft: true,
  iconNoBorder: true,
  adjustedHeight: moderateScale(isTablet ? 20 : 30),
})`
  padding-right: ${moderateScale(12)}px;
`;

export const InnerContainer = styled(Touchable).attrs({ hitSlop: 10 })`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(6)}px;
  padding: ${moderateScale(5)}px ${moderateScale(12)}px;
  border: 1px solid ${({ theme }) => theme.colors.greyXDark};
  border-radius: ${moderateScale(19)}px;
`;

const languageSize = isLarge ? 22 : 16;

export const LanguageIcon = styled(Icon).attrs({
  name: 'language',
  width: languageSize,
  height: languageSize,
})``;

export const labelSize = isLarge
  ? { fontSize: 16, lineHeight: 18 }
  : { fontSize: 11, lineHeight: 11 };

export const Arrow = styled(Icon).attrs({
  name: 'arrowdownpink',
  width: isLarge ? 15 : 8,
  height: isLarge ? 9 : 5,
})``;
