import styled from 'styled-components/native';

/** Takes all the space that its parent has. */
export const Wrapper = styled.View`
  flex: 1;
`;

export const WrapperFix = Wrapper;
