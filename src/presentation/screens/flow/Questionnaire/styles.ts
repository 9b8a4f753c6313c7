import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

const badge = moderateScale(24);

export const Picture = styled.View`
  align-items: center;
  margin-top: ${moderateScale(30)}px;
`;

export const Row = styled.View`
  flex-direction: row;
  gap: ${moderateScale(10)}px;
  margin-bottom: ${moderateScale(12)}px;
`;

export const NumberBadge = styled.View`
  width: ${badge}px;
  height: ${badge}px;
  border-radius: ${badge / 2}px;
  align-items: center;
  justify-content: center;
  background-color: ${({ theme }) => theme.colors.mercury};
`;
