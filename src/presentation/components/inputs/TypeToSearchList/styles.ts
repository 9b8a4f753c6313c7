import styled from 'styled-components/native';
import { Icon } from '@/presentation/components/basics/Icon';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const SearchRow = styled.View`
  margin-bottom: ${moderateScale(-10)}px;
`;

export const SearchIcon = styled(Icon).attrs({ width: 20, height: 20, resizeMode: 'contain' })`
  margin: 0 ${moderateScale(10)}px 0 ${moderateScale(5)}px;
`;

export const SearchMark = styled(SearchIcon)`
  position: absolute;
  top: ${moderateScale(25)}px;
  right: 0;
`;

export const Choice = styled(Touchable)`
  min-height: ${moderateScale(55)}px;
  margin-left: ${moderateScale(-25)}px;
  align-items: center;
  justify-content: center;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mystic};
`;

export const NoChoices = styled.View`
  min-height: ${moderateScale(50)}px;
  margin: ${moderateScale(15)}px 0 0 ${moderateScale(-10)}px;
  align-items: center;
  justify-content: center;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Select = styled.View`
  margin-left: ${moderateScale(6)}px;
`;

export const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
`;
