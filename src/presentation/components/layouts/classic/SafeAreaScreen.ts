import styled from 'styled-components/native';

/** A whole page. It adds no inset, whatever `hasTopInset` says: the bars at its edges do that themselves. */
export const SafeAreaScreen = styled.View<{ hasTopInset?: boolean }>`
  flex: 1;
  background-color: #fff;
`;
