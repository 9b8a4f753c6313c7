import styled from 'styled-components/native';

export const HorizontalLine = styled.View`
  width: 100%;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.mystic};
`;

export const LineHorizontal = () => <HorizontalLine />;
