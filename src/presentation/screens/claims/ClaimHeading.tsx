import type { ReactNode } from 'react';
import { View } from 'react-native';
import { headingOf } from './claimTypes';
import { AppText } from '@/presentation/components/basics/AppText';
import { Gif } from '@/presentation/components/basics/Gif';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type ClaimHeadingProps = {
  claimType: string;
  pictureHeight: number;
  /** Shown at the right end. */
  children: ReactNode;
};

/** The picture and title of a claim type, on its card and on top of its contacts. */
export const ClaimHeading = ({ claimType, pictureHeight, children }: ClaimHeadingProps) => {
  const { strings } = useTexts();
  const { picture, title } = headingOf(claimType);
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) }}>
      {picture && <Gif name={picture} width={70} height={pictureHeight} resizeMode="contain" />}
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
