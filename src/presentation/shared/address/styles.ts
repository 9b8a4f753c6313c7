import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { tickInset } from '@/presentation/components/choices/CheckButton';
import { moderateScale } from '@/presentation/theme';

export const Suggestion = styled(Touchable)`
  min-height: ${moderateScale(55)}px;
  justify-content: center;
  padding: 0 ${moderateScale(10)}px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mystic};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Panel = styled.View`
  padding: ${moderateScale(20)}px;
  border: 1px solid ${({ theme }) => theme.colors.alto};
  border-radius: 5px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** Puts the tick box under the beginning of the text above it. */
export const InLine = styled.View`
  margin-left: -${tickInset}px;
`;
