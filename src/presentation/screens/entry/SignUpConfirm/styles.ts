import styled from 'styled-components/native';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';

export const InputWrapper = styled.View`
  flex-direction: row;
`;

export const ReadOnly = styled.View`
  flex: 1;
`;

export const EditBtn = styled(Touchable).attrs({ hitSlop: 10 })`
  width: ${moderateScale(25)}px;
  height: ${moderateScale(24)}px;
  margin-top: ${moderateScale(10)}px;
  align-items: flex-end;
  opacity: 0.5;
`;

export const SubscriptionWrapper = styled.View`
  margin-top: ${moderateScale(20)}px;
  /* The box stands in line with the text above it. */
  margin-left: -${moderateScale(20)}px;
`;

export const ContentWrapper = styled.View`
  padding: ${moderateScale(10)}px;
`;
