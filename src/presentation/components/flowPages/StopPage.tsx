import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ReadFirst } from './ReadFirst';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { NoThanksLink } from '@/presentation/components/buttons/NoThanksLink';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { colors, moderateScale } from '@/presentation/theme';

type Action = { label: string; onPress: () => void };

export type StopBlock = {
  title?: string;
  titleColor?: string;
  /** One paragraph or several. */
  text?: string | readonly string[];
  link?: Action;
};

export type StopPageProps = {
  blocks: readonly StopBlock[];
  /** Shown under the blocks, such as a picture. */
  children?: ReactNode;
  /** The fixed bottom button. */
  button?: Action;
  onClose: () => void;
  /** Most stop pages have no way back. */
  onBack?: () => void;
  /** `ClassicScreenLayout` (the default), `PricedFlowLayout` or `ScreenLayout`. */
  layout?: 'classic' | 'flow' | 'screen';
};

const Block = ({ title, titleColor, text = [], link }: StopBlock) => (
  <View style={{ gap: moderateScale(10) }}>
    {Boolean(title) && (
      <ScreenTitle style={titleColor ? { color: titleColor } : undefined}>{title}</ScreenTitle>
    )}
    {[text].flat().map((paragraph, place) => (
      <AppText key={place} fontSize={14} lineHeight={22} color={colors.greyMidDarkMedium}>
        {paragraph}
      </AppText>
    ))}
    {link && (
      <NoThanksLink
        text={link.label}
        onClick={link.onPress}
        style={{ alignSelf: 'flex-end', minHeight: 44, paddingHorizontal: 15 }}
      />
    )}
  </View>
);

/** Tells the customer why the purchase can't go on, and what they can do instead. See also `useContactBlock`. */
export const StopPage = ({
  blocks,
  children,
  button,
  onClose,
  onBack,
  layout = 'classic',
}: StopPageProps) => {
  const content = (
    <View style={{ gap: moderateScale(36), paddingVertical: moderateScale(10) }}>
      {blocks.map((block, place) => (
        <Block key={place} {...block} />
      ))}
      {children}
    </View>
  );
  const bottom = { fixedButtonText: button?.label, fixedButtonAction: button?.onPress };
  const bars = { ...bottom, navBackAction: onBack, navCloseAction: onClose };
  return (
    <ReadFirst style={{ flex: 1 }}>
      {layout === 'classic' && (
        <ClassicScreenLayout
          {...bars}
          navStyle="back-close"
          headerFill
          noHeaderShadow
          contentWrap
          noVerticalPadding
          headerContent={content}
        />
      )}
      {layout === 'flow' && (
        <PricedFlowLayout {...bars} contentScrolls>
          {content}
        </PricedFlowLayout>
      )}
      {layout === 'screen' && (
        <ScreenLayout
          {...bottom}
          hasLogo
          contentScrolls
          hasContentAnimated
          onPressBackButton={onBack}
          onPressCloseButton={onClose}
        >
          {content}
        </ScreenLayout>
      )}
    </ReadFirst>
  );
};
