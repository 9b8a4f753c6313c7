import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { moderateScale } from '../../../theme';

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.gallery};
`;

export const Header = styled(LinearGradient).attrs({
  colors: ['#FE84C6', '#E14495', '#AB0056'],
  locations: [0, 0.65, 1],
  start: { x: 2.5, y: 0.25 },
  end: { x: 0, y: 1 },
})`
  height: 50%;
  align-items: center;
  justify-content: center;
`;

export const Title = styled.Text`
  font-family: ${({ theme }) => theme.fonts.familySemibold};
  font-size: ${moderateScale(22)}px;
  color: ${({ theme }) => theme.colors.white};
`;

export const Languages = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(12)}px;
`;

export const Language = styled.Pressable`
  min-height: 44px;
  min-width: ${moderateScale(200)}px;
  align-items: center;
  justify-content: center;
  border-radius: ${moderateScale(22)}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const LanguageName = styled.Text`
  font-family: ${({ theme }) => theme.fonts.familyMedium};
  font-size: ${({ theme }) => theme.sizes['14px']}px;
  color: ${({ theme }) => theme.colors.greyXDark};
`;

export const FinePrint = styled.Text`
  font-family: ${({ theme }) => theme.fonts.familyRegular};
  font-size: ${moderateScale(10)}px;
  color: ${({ theme }) => theme.colors.greyXDark};
  text-align: center;
  padding: ${moderateScale(12)}px ${({ theme }) => theme.spaces.margin}px;
`;
