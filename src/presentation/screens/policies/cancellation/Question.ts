import styled from 'styled-components/native';
import { AppText } from '@/presentation/components/basics/AppText';
import { moderateScale } from '@/presentation/theme';

export const Question = styled(AppText).attrs({
  role: 'heading',
  fontSize: 26,
  lineHeight: 32,
  mediumWeight: true,
})`
  margin-bottom: ${moderateScale(15)}px;
`;
