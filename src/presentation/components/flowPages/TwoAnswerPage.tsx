import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AnswerButtons, type AnswerButtonsProps } from './AnswerButtons';
import { questionFrame, type QuestionFrame } from './questionFrame';
import type { ImageName } from '@/presentation/assets/images';
import { Html } from '@/presentation/components/basics/Html';
import { Image } from '@/presentation/components/basics/Image';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { HeaderTitle } from '@/presentation/components/layouts/classic/headings';
import { moderateScale } from '@/presentation/theme';
import { LegacyColors } from '@/presentation/theme/legacyColors';

export type QuestionPicture = {
  name: ImageName;
  /** 125 by default; the height defaults to the width. */
  width?: number;
  height?: number;
  /** Above the title instead of below the texts. */
  above?: boolean;
  /** Space between the picture and the texts; 50 by default. */
  gap?: number;
};

export type TwoAnswerPageProps = QuestionFrame &
  AnswerButtonsProps & {
    /** Without a title or text there is no question, and so there are no buttons. */
    title?: string;
    /** Draws the title as a `HeaderTitle` instead of a `ScreenTitle`. */
    semiboldTitle?: boolean;
    /** Marked-up text under the title. */
    text?: string;
    picture?: QuestionPicture;
    /** Further content under the text, such as a `QuestionText`. */
    children?: ReactNode;
  };

const Picture = ({ name, width = 125, height = width, above, gap = 50 }: QuestionPicture) => (
  <Image
    name={name}
    width={width}
    height={height}
    resizeMode="contain"
    style={{ alignSelf: 'center', [above ? 'marginBottom' : 'marginTop']: moderateScale(gap) }}
  />
);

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
        {picture?.above && <Picture {...picture} />}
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
        {picture && !picture.above && <Picture {...picture} />}
      </>
    }
  >
    {Boolean(title || text) && <AnswerButtons answers={answers} plainButtons={plainButtons} />}
  </ClassicScreenLayout>
);
