import styled from 'styled-components/native';
import { colors } from '@/presentation/theme';

/** A whole page. It adds no inset, whatever `hasTopInset` says: the bars at its edges do that themselves. */
export const SafeAreaScreen = styled.View<{ hasTopInset?: boolean }>`
  flex: 1;
  background-color: ${colors.white};
`;
