import type { ReactNode } from 'react';
import { View } from 'react-native';
import { claimCards } from './claimTypes';
import { AppText } from '@/presentation/components/basics/AppText';
import { Gif } from '@/presentation/components/basics/Gif';
import { colors, moderateScale } from '@/presentation/theme';
import type { ClaimType } from '@/domain/policies/kinds';
import { useTexts } from '@/state/translation';

type ClaimHeadingProps = {
  claimType: ClaimType;
  pictureHeight: number;
  /** Shown at the right end. */
  children: ReactNode;
};

/** The picture and title of a claim type, on its card and on top of its contacts. */
export const ClaimHeading = ({ claimType, pictureHeight, children }: ClaimHeadingProps) => {
  const { strings } = useTexts();
  const { picture, title } = claimCards[claimType];
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) }}>
      <Gif name={picture} width={70} height={pictureHeight} resizeMode="contain" />
      <View style={{ flex: 1, gap: moderateScale(2) }}>
        <AppText fontSize={24} mediumWeight>
          {strings(title)}
        </AppText>
        <AppText fontSize={14} mediumWeight color={colors.persianRose}>
          {strings('p:claims')}
        </AppText>
      </View>
      {children}
    </View>
  );
};
