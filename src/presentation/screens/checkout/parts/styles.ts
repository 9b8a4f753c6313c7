import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: ${moderateScale(8)}px;
`;

/** The first line of a policy's panel. It wraps instead of running under the product icon. */
export const BesideIcon = styled(Row)`
  flex-wrap: wrap;
  justify-content: flex-end;
  margin-left: ${moderateScale(72)}px;
`;

/** The part of a row that gives way to the rest. */
export const Flexible = styled.View`
  flex: 1;
`;

export const Indented = styled.View`
  padding-left: ${moderateScale(25)}px;
`;
