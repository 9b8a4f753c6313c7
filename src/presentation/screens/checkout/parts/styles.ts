import styled from 'styled-components/native';
import { shadow } from '@/presentation/components/basics/shadow';
import { moderateScale } from '@/presentation/theme';

/** The white panel of one policy. */
export const PolicyPanel = styled.View.attrs({
  role: 'article',
  style: shadow(4, 0.1, moderateScale(12)),
})<{
  $borderColor?: string;
}>`
  margin-top: ${moderateScale(30)}px;
  padding: ${moderateScale(15)}px;
  border-radius: ${moderateScale(12)}px;
  border: ${({ $borderColor }) => ($borderColor ? `1px solid ${$borderColor}` : '0px')};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: ${moderateScale(8)}px;
`;

/** The part of a row that gives way to the rest. */
export const Flexible = styled.View`
  flex: 1;
`;

export const Indented = styled.View`
  padding-left: ${moderateScale(25)}px;
`;
