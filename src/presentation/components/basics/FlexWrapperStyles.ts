import styled from 'styled-components/native';

/** Fills its parent. */
export const Wrapper = styled.View`
  flex: 1;
`;

export const WrapperFix = Wrapper;
