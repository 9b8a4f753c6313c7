import { Animated } from 'react-native';
import styled from 'styled-components/native';
import { Image } from '@/presentation/components/basics/Image';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale, radii } from '@/presentation/theme';
import { isAndroid, isTablet } from '@/presentation/theme/device';

const besides = isTablet ? 30 : 25;

/** On iOS the scroll view makes room for the keyboard itself. */
export const Wrapper = styled.KeyboardAvoidingView.attrs({
  behavior: 'padding',
  enabled: isAndroid,
})`
  flex: 1;
`;

export const Block = styled.View`
  padding: ${isTablet ? 25 : 20}px ${besides}px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const BalanceRow = styled(Block)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const CodeRow = styled(Animated.View)`
  flex-direction: row;
  align-items: center;
  height: 60px;
  border: 2px solid ${({ theme }) => theme.colors.silver};
  border-radius: 10px;
`;

export const CodeField = styled.TextInput.attrs({ allowFontScaling: false, autoCorrect: false })`
  flex: 1;
  min-width: 0;
  height: 100%;
  padding: 0 ${moderateScale(15)}px;
  outline-style: solid;
  outline-width: 0;
  font-family: ${({ theme }) => theme.fonts.familyRegular};
  font-size: ${({ theme }) => theme.sizes['14px']}px;
  color: ${({ theme }) => theme.colors.greyDark};
`;

export const RedeemBox = styled(Animated.View)`
  min-width: 100px;
  height: 40px;
  align-items: center;
  justify-content: center;
`;

export const RedeemButton = styled(Touchable).attrs({ hitSlop: 2 })`
  align-self: stretch;
  height: 100%;
  padding: 0 ${moderateScale(10)}px;
  align-items: center;
  justify-content: center;
`;

export const FailedRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-content: center;
  align-items: center;
  justify-content: center;
  gap: ${moderateScale(5)}px;
  min-height: 60px;
`;

export const GiftCardArea = styled.View`
  min-height: ${isTablet ? 250 : 160}px;
  padding: 10px 0;
  align-items: center;
  justify-content: center;
`;

export const GiftCard = styled.View`
  width: ${moderateScale(247)}px;
  min-height: ${moderateScale(isTablet ? 143 : 135)}px;
  padding: 0 6px 4px;
  align-items: center;
  border-radius: 10.2px;
  background-color: ${({ theme }) => theme.colors.amazon};
`;

export const GiftCardPicture = styled(Image).attrs({
  width: 167,
  height: 105,
  resizeMode: 'contain',
})`
  margin-top: -20px;
`;

export const ButtonRow = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-content: center;
  align-items: center;
  justify-content: space-evenly;
  min-height: ${moderateScale(80)}px;
  gap: ${moderateScale(8)}px;
`;

const ReferralButton = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 5px;
  min-width: ${moderateScale(130)}px;
  height: ${moderateScale(52)}px;
  padding: 0 ${moderateScale(10)}px;
  border-width: 2px;
  border-radius: ${radii.button}px;
  opacity: ${({ disabled }) => (disabled ? 0.4 : 1)};
`;

export const InviteButton = styled(ReferralButton)`
  border-color: ${({ theme }) => theme.colors.persianRose};
  background-color: ${({ theme }) => theme.colors.persianRose};
`;

export const CopyButton = styled(ReferralButton)`
  border-color: ${({ theme }) => theme.colors.silver};
  background-color: ${({ theme }) => theme.colors.white};
`;

export const TermsLink = styled(Touchable).attrs({ hitSlop: 20 })`
  height: ${isTablet ? 90 : 60}px;
  align-self: center;
  justify-content: center;
`;

export const Notice = styled(Animated.View)`
  position: absolute;
  top: ${isTablet ? 74 : 68}%;
  width: 100%;
  align-items: center;
`;

export const Pill = styled.View`
  min-height: 45px;
  justify-content: center;
  padding: 0 30px;
  border-radius: 20px;
  background-color: ${({ theme }) => theme.colors.persianRose};
`;
