import styled from 'styled-components/native';

/** A whole page. What lies at its edges keeps clear of the phone's own signs itself. */
export const SafeAreaScreen = styled.View`
  flex: 1;
  background-color: #fff;
`;
