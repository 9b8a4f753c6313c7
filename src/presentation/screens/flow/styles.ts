import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

/** The question of a page, above its scrolling content. */
export const Header = styled.View`
  padding: ${moderateScale(5)}px ${({ theme }) => theme.spaces.margin}px ${moderateScale(10)}px;
`;
