import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CountryResidence } from './CountryResidence';
import { LanguageSelector } from './LanguageSelector';
import { SignIn } from './SignIn';
import {
  BottomView,
  FlagWrapper,
  GradientBackground,
  Header,
  HeadingText,
  Houses,
  LegalLink,
  LegalLinkText,
  Logo,
  Page,
  Separator,
  TermsAndPrivacyPolicyWrapper,
  Wrapper,
} from './styles';
import { VersionLine } from './VersionLine';
import { Icon } from '@/presentation/components/basics/Icon';
import { FinePrint, PrivacyPolicyModal, TermsOfServiceModal } from '@/presentation/shared/legal';
import { shadow } from '@/presentation/components/basics/shadow';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';
import { colors } from '@/presentation/theme';

/** Asks for the country first, because texts, documents and products depend on it, then offers the ways to sign in. */
export const WelcomeScreen = () => {
  const { strings } = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const country = useAppSelector((state) => state.settings.countryResidence);
  const [isLoginScreen, setIsLoginScreen] = useState(Boolean(country));
  const [openDocument, setOpenDocument] = useState<'terms' | 'privacy'>();
  const closeDocument = () => setOpenDocument(undefined);

  return (
    <Wrapper>
      <GradientBackground style={shadow(5, 0.13, 10, colors.black)}>
        <Houses />
      </GradientBackground>
      <Page>
        {isLoginScreen && (
          <FlagWrapper
            aria-label={strings('signup_country_residence:p:title')}
            onPress={() => setIsLoginScreen(false)}
            $inset={top}
            style={shadow(1, 0.2, 3, colors.black)}
          >
            <Icon
              name={country === 'CA' ? 'flagca' : 'flagus'}
              width={35}
              height={25}
              resizeMode="contain"
            />
          </FlagWrapper>
        )}
        <Header $isLow={!isLoginScreen}>
          <Logo $inset={top} />
          <HeadingText aria-level={1}>{strings('intro:p:title', true)}</HeadingText>
        </Header>
        {isLoginScreen ? <SignIn /> : <CountryResidence setIsLoginScreen={setIsLoginScreen} />}
        <BottomView $inset={bottom}>
          {isLoginScreen && country === 'CA' && <LanguageSelector />}
          {isLoginScreen && (
            <TermsAndPrivacyPolicyWrapper>
              <LegalLink onPress={() => setOpenDocument('terms')}>
                <LegalLinkText>{strings('intro:p:terms_service')}</LegalLinkText>
              </LegalLink>
              <Separator aria-hidden>|</Separator>
              <LegalLink onPress={() => setOpenDocument('privacy')}>
                <LegalLinkText>{strings('intro:p:privacy_policy')}</LegalLinkText>
              </LegalLink>
            </TermsAndPrivacyPolicyWrapper>
          )}
          <FinePrint />
          <VersionLine />
        </BottomView>
      </Page>
      {openDocument === 'terms' && <TermsOfServiceModal closeModalHandler={closeDocument} />}
      {openDocument === 'privacy' && <PrivacyPolicyModal closeModalHandler={closeDocument} />}
    </Wrapper>
  );
};
