import type { ReactNode } from 'react';
import { Band, Card } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { shadow } from '@/presentation/components/basics/shadow';
import { colors, moderateScale } from '@/presentation/theme';

type PopOutCardProps = {
  title?: string;
  subTitle?: string;
  noPadding?: boolean;
  children?: ReactNode;
};

/** The white card of most popups, with a pink band when it has a title. */
export const PopOutCard = ({ title, subTitle, noPadding = false, children }: PopOutCardProps) => (
  <Card $hasPadding={!noPadding} style={shadow(3, 0.26, moderateScale(8), colors.greyDark)}>
    {(title || subTitle) && (
      <Band $hasPadding={!noPadding}>
        {title && (
          <AppText role="heading" fontSize={18} mediumWeight color={colors.white}>
            {title}
          </AppText>
        )}
        {subTitle && (
          <AppText fontSize={13} color={colors.black}>
            {subTitle}
          </AppText>
        )}
      </Band>
    )}
    {children}
  </Card>
);
