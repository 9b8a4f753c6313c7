import styled from 'styled-components/native';
import { moderateScale } from '@/presentation/theme';

export const SmallSubtitleText = styled.Text.attrs({ allowFontScaling: false })`
  font-family: ${({ theme }) => theme.fonts.familyRegular};
  font-size: ${moderateScale(14)}px;
  color: ${({ theme }) => theme.colors.waterloo};
`;

export const BodyText = styled.Text.attrs({ allowFontScaling: false })`
  margin-bottom: ${moderateScale(10)}px;
  font-family: ${({ theme }) => theme.fonts.familyRegular};
  font-size: ${moderateScale(16)}px;
  line-height: ${moderateScale(22)}px;
  color: ${({ theme }) => theme.colors.greyXDark};
`;

export const LinkText = styled(BodyText)<{ noDecoration?: boolean }>`
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  text-decoration: ${({ theme, noDecoration }) =>
    noDecoration ? 'none' : `underline solid ${theme.colors.greyXDark}`};
`;

/** A short question, and the link that answers it. */
export const TextWrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
`;
