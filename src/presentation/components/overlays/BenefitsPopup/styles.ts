import styled from 'styled-components/native';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { moderateScale } from '@/presentation/theme';

export const Band = styled.View`
  padding: ${moderateScale(15)}px ${moderateScale(50)}px ${moderateScale(15)}px
    ${moderateScale(20)}px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;

export const CloseButton = styled(IconButton)`
  position: absolute;
  top: 0;
  right: 0;
  padding: ${moderateScale(18)}px;
`;

export const Section = styled.View`
  padding: ${moderateScale(20)}px ${moderateScale(20)}px 0;
`;

export const Columns = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${moderateScale(8)}px;
  padding: ${moderateScale(8)}px 0;
`;

export const Row = styled(Columns)`
  align-items: flex-start;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mystic};
`;
