import styled from 'styled-components/native';
import { Touchable } from '../../../components/Touchable';
import { moderateScale } from '../../../theme';

export const ResetLink = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-end;
  gap: ${moderateScale(6)}px;
`;
