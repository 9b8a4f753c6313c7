import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { moderateScale } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';

type BulletTextProps = {
  /** An icon in place of the dot. */
  mark?: IconName;
  markSize?: { width: number; height: number };
  /** A number in place of the dot. */
  number?: number;
  fontSize?: number;
  lineHeight?: number;
  children?: ReactNode;
};

/** One point of a list; long content goes on beside the mark. */
export const BulletText = ({
  mark,
  markSize = { width: 17, height: 17 },
  number,
  fontSize = 12,
  lineHeight = 20,
  children,
}: BulletTextProps) => (
  <View style={{ flexDirection: 'row', gap: moderateScale(10), marginBottom: moderateScale(4) }}>
    {mark ? (
      <Icon name={mark} {...markSize} resizeMode="contain" style={{ marginTop: 2 }} />
    ) : (
      <AppText fontSize={fontSize} lineHeight={lineHeight} style={{ opacity: 0.75 }} aria-hidden>
        {number === undefined ? '•' : `${number}.`}
      </AppText>
    )}
    <View style={{ flex: 1 }}>
      {typeof children === 'string' ? (
        <AppText fontSize={fontSize} lineHeight={lineHeight} style={{ opacity: 0.75 }}>
          {children}
        </AppText>
      ) : (
        children
      )}
    </View>
  </View>
);
