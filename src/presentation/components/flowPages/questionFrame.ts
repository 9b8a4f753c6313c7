import type { ClassicScreenLayoutProps } from '@/presentation/components/layouts/classic/ClassicScreenLayout';

/** `step` counts from 1: that many steps are lit. Dots unless `look` says otherwise. */
export type Progress = { step: number; of: number; look?: 'dots' | 'bars' | 'slider' };

/** What surrounds the question on a page. */
export type QuestionFrame = {
  /** Without it there is no back arrow. */
  onBack?: () => void;
  /** Without it there is no close button. */
  onClose?: () => void;
  progress?: Progress;
  /** Whom the question is about; shown under the progress. */
  caption?: string;
  hasLogo?: boolean;
  /** Requests the insurer's question again. Given while it is missing: the page's only button is then "Try Again". */
  onRetry?: () => unknown;
};

/** The `ClassicScreenLayout` props for that bar; also for question pages of other kinds, such as typed answers. */
export const questionFrame = ({ onBack, onClose, progress, caption, hasLogo }: QuestionFrame) =>
  ({
    navStyle: 'back-close',
    navBackAction: onBack,
    navCloseAction: onClose,
    navNoLogo: !hasLogo,
    title: caption,
    dotSwiper: Boolean(progress),
    dotSwiperLength: progress?.of,
    dotSwiperActiveItem: progress && progress.step - 1,
    isSlider: progress?.look === 'slider',
    isBar: progress?.look === 'bars',
    headerType: 'content',
  }) satisfies ClassicScreenLayoutProps;
