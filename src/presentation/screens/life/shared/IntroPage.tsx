import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TranslationKey } from '@/config/texts';
import { Html } from '@/presentation/components/basics/Html';
import { Image } from '@/presentation/components/basics/Image';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { questionFrame } from '@/presentation/components/flowPages/questionFrame';
import { ClassicScreenLayout } from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type IntroPageProps = {
  title: TranslationKey;
  /** Marked up. */
  text: TranslationKey;
  button: TranslationKey;
  onPress: () => void;
  hasLogo?: boolean;
  children: ReactNode;
};

/** A page to read before the application's questions. */
export const IntroPage = ({ title, text, button, onPress, hasLogo, children }: IntroPageProps) => {
  const { strings } = useTexts();
  const onBack = useBackAction();
  const onClose = useLeaveFlow();
  return (
    <ClassicScreenLayout
      {...questionFrame({ onBack, onClose, hasLogo })}
      isWhiteBackground
      background={colors.white}
      noHeaderShadow
      contentScrolls
      fixedButtonText={strings(button)}
      fixedButtonAction={onPress}
    >
      <View style={{ gap: moderateScale(15), paddingVertical: moderateScale(15) }}>
        <ScreenTitle>{strings(title)}</ScreenTitle>
        <Html text={strings(text)} fontSize={14} lineHeight={22} color={colors.greyMidDarkMedium} />
        {children}
      </View>
    </ClassicScreenLayout>
  );
};

/** The picture of a page that starts an application. */
export const Rocket = () => (
  <Image
    name="rocket"
    width={160}
    height={160}
    resizeMode="contain"
    style={{ alignSelf: 'center', marginTop: moderateScale(30) }}
  />
);
