import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AnswerButtons, type AnswerButtonsProps } from './AnswerButtons';
import { questionFrame, type QuestionFrame } from './questionFrame';
import { QuestionPicture, type QuestionPictureProps } from './QuestionPicture';
import { Html } from '@/presentation/components/basics/Html';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { HeaderTitle } from '@/presentation/components/layouts/classic/headings';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

export type TwoAnswerPageProps = QuestionFrame &
  AnswerButtonsProps & {
    /** Without a title or text there is no question, and so there are no buttons. */
    title?: string;
    /** Draws the title as a `HeaderTitle` instead of a `ScreenTitle`. */
    semiboldTitle?: boolean;
    /** Marked-up text under the title. */
    text?: string;
    picture?: QuestionPictureProps;
    /** Further content under the text, such as a `QuestionText`. */
    children?: ReactNode;
  };

/** A question that is answered with one press, on a button or a picture. Products list theirs with `questionScreens`. */
export const TwoAnswerPage = ({
  title,
  semiboldTitle,
  text,
  picture,
  children,
  answers,
  plainButtons,
  ...frame
}: TwoAnswerPageProps) => (
  <ClassicScreenLayout
    {...questionFrame(frame)}
    headerFill
    contentWrap
    headerContent={
      <>
        {picture?.above && <QuestionPicture {...picture} />}
        <View style={{ gap: moderateScale(15) }}>
          {Boolean(title) &&
            (semiboldTitle ? (
              <HeaderTitle aria-level={1}>{title}</HeaderTitle>
            ) : (
              <ScreenTitle>{title}</ScreenTitle>
            ))}
          {Boolean(text) && (
            <Html text={text} fontSize={16} lineHeight={22} color={LegacyColors.greyMedium} />
          )}
          {children}
        </View>
        {picture && !picture.above && <QuestionPicture {...picture} />}
      </>
    }
  >
    {Boolean(title || text) && (
      // The key makes the buttons of a question that has just loaded ignore taps at first.
      <AnswerButtons key={title} answers={answers} plainButtons={plainButtons} />
    )}
  </ClassicScreenLayout>
);
