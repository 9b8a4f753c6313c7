import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { tickInset } from '@/presentation/components/choices/CheckButton';
import { moderateScale } from '@/presentation/theme';

export const InputWrapper = styled.View`
  flex-direction: row;
`;

export const ReadOnly = styled.View`
  flex: 1;
  margin-bottom: ${moderateScale(25)}px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.mystic};
`;

/** Text rather than a read-only field, so that a long value wraps. */
export const Value = styled(AppText).attrs({ fontSize: 18, lineHeight: 28, boldWeight: true })`
  min-height: ${moderateScale(46)}px;
  padding: ${moderateScale(9)}px 0;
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
  margin-left: -${tickInset}px;
`;

export const ContentWrapper = styled.View`
  padding: ${moderateScale(20)}px;
`;
