import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Checklist, type ChecklistProps } from './Checklist';
import { questionFrame, type QuestionFrame } from './questionFrame';
import { useFirstPress } from './useFirstPress';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { HeaderTitle } from '@/presentation/components/layouts/classic/headings';
import { moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

export type ChecklistPageProps = QuestionFrame &
  ChecklistProps & {
    title?: string;
    /** Draws the title as a `HeaderTitle` instead of a `ScreenTitle`. */
    semiboldTitle?: boolean;
    /** By default, as soon as something is ticked. */
    canContinue?: boolean;
    /** Stays above Continue while the rows scroll. */
    footer?: ReactNode;
    onContinue: () => unknown;
  };

/** A question that is answered by ticking rows and pressing Continue. Products list theirs with `questionScreens`. */
export const ChecklistPage = ({
  onBack,
  onClose,
  progress,
  caption,
  hasLogo,
  title,
  semiboldTitle,
  canContinue,
  footer,
  onContinue,
  onRetry,
  ...checklist
}: ChecklistPageProps) => {
  const { strings } = useTexts();
  const { press } = useFirstPress();
  const Title = semiboldTitle ? HeaderTitle : ScreenTitle;
  return (
    <ClassicScreenLayout
      {...questionFrame({ onBack, onClose, progress, caption, hasLogo })}
      headerFill
      noHeaderShadow
      contentWrap
      noVerticalPadding
      headerContent={
        <View style={{ gap: moderateScale(20), paddingBottom: moderateScale(20) }}>
          {Boolean(title) && <Title aria-level={1}>{title}</Title>}
          <Checklist {...checklist} />
        </View>
      }
      aboveButton={footer}
      fixedButtonText={strings(onRetry ? 'p:try_again' : 'button:continue')}
      fixedButtonDisabled={!onRetry && !(canContinue ?? checklist.ticked.length > 0)}
      fixedButtonAction={() => press(onRetry ?? onContinue)}
    />
  );
};
