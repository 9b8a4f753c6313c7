import { useState } from 'react';
import { Animated } from 'react-native';
import {
  Arrow,
  FullContainer,
  InnerContainer,
  labelSize,
  LanguageIcon,
  RadioItem,
  SubMenuItems,
  tickSize,
} from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { colors } from '@/presentation/theme';
import { builtInTranslations } from '@/config/texts';
import { useAppSelector } from '@/state/hooks';
import { switchLanguage, useTexts } from '@/state/translation';

/** Canadians choose here before they have an account; afterwards the profile has a place for it. */
export const LanguageSelector = () => {
  const { strings, i18n } = useTexts();
  const { activeLanguage, translations } = useAppSelector(
    (state) => state.internationalization.languages,
  );
  const languages = Object.entries({ ...builtInTranslations, ...translations }).filter(
    ([locale]) => locale !== 'en-US',
  );
  const [isOpen, setOpen] = useState(false);
  const turn = useAnimatedValue(0);

  const show = (isShown: boolean) =>
    requestAnimationFrame(() => {
      glide(turn, isShown ? 1 : 0, 100).start();
      setOpen(isShown);
    });
  const choose = (locale: string) => {
    show(false);
    switchLanguage(locale);
  };

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <FullContainer>
      {isOpen && (
        <SubMenuItems>
          {languages.map(([locale, { name }]) => (
            <RadioItem
              key={locale}
              iconSize={tickSize}
              isChecked={locale === activeLanguage}
              onClickCheck={() => choose(locale)}
              onClickUncheck={() => show(false)}
            >
              <AppText fontSize={14} mediumWeight color={colors.white}>
                {i18n(`i18n:p:${name.toLowerCase()}`) || name}
              </AppText>
            </RadioItem>
          ))}
        </SubMenuItems>
      )}
      <InnerContainer aria-expanded={isOpen} onPress={() => show(!isOpen)}>
        <LanguageIcon />
        <AppText {...labelSize} color={colors.greyXXDark}>
          {strings(activeLanguage === 'fr-CA' ? 'p:french' : 'p:english')}
        </AppText>
        <Animated.View style={{ transform: [{ rotate }] }}>
          <Arrow />
        </Animated.View>
      </InnerContainer>
    </FullContainer>
  );
};
