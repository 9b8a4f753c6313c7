import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const Margins = styled.View`
  margin: 0 ${({ theme }) => theme.spaces.margin}px;
`;

export const SectionHeader = styled.View`
  min-height: ${moderateScale(30)}px;
  margin-bottom: ${moderateScale(8)}px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

/** A plan and its price, spread to both ends. */
export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding-right: ${moderateScale(13)}px;
`;

export const Person = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(10)}px;
  margin-bottom: ${moderateScale(10)}px;
`;

export const ListLink = styled(Touchable)`
  min-height: 44px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(8)}px;
`;
