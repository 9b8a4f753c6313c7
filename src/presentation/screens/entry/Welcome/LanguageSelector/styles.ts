import styled from 'styled-components/native';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { isLatestIphoneModel, isTablet } from '@/presentation/theme/device';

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
