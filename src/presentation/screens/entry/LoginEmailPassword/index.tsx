import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { CenterContent, ForgotPassButton, TextWrapper } from './styles';
import { EmailInput } from '../EmailInput';
import { BodyText, LinkText, SmallSubtitleText } from '../texts';
import { AppText } from '../../../components/AppText';
import { LabeledTextInput } from '../../../components/LabeledTextInput';
import { ScreenLayout } from '../../../components/ScreenLayout';
import { ScreenTitle } from '../../../components/ScreenTitle';
import { Spacer } from '../../../components/Spacer';
import { Touchable } from '../../../components/Touchable';
import { useSubmit } from '../../../components/useSubmit';
import type { SignedOutRoutes } from '../../../navigation/routes';
import { validateEmail } from '@/domain/emails';
import { signInByEmail } from '@/services/signIn';
import { useTexts } from '@/state/translation';

const isLongEnough = (password: string) => password.length > 7;

type LoginProps = NativeStackScreenProps<SignedOutRoutes, 'loginEmailPassword'>;

export const LoginEmailPasswordScreen = ({ navigation }: LoginProps) => {
  const { strings } = useTexts();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const login = useSubmit(async () => {
    if ((await signInByEmail(email, password)) === 'profileUnfinished') {
      navigation.replace('signUpName', { isNavigationGoBackResetSignUp: true });
    }
  });

  const title = strings('signup:p:text_login');
  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      keyboardAvoid
      hasContentAnimated
      onPressBackButton={navigation.goBack}
      fixedButtonText={title}
      fixedButtonAction={login}
      fixedButtonDisabled={!validateEmail(email) || !isLongEnough(password)}
    >
      <Spacer height={10} />
      <ScreenTitle aria-level={1}>{title}</ScreenTitle>
      <Spacer height={43} />
      <EmailInput text={email} onUpdate={setEmail} />
      <Spacer height={20} />
      <LabeledTextInput
        label={strings('signup:p:label_login_password', true)}
        text={password}
        onUpdate={setPassword}
        autoCapitalize="none"
        secureText
        hasValidation
        validationTest={isLongEnough}
      />
      <TextWrapper>
        <ForgotPassButton onPress={() => navigation.navigate('forgotlPassword')}>
          <AppText fontSize={14}>{strings('signup:p:login_forgot_password')}</AppText>
        </ForgotPassButton>
      </TextWrapper>
      <Spacer height={15} />
      <CenterContent>
        <SmallSubtitleText>{strings('p:or')}</SmallSubtitleText>
      </CenterContent>
      <Spacer height={15} />
      <TextWrapper>
        <BodyText>{strings('signup:p:donot_have_account')} </BodyText>
        <Touchable hitSlop={10} onPress={() => navigation.navigate('signUp')}>
          <LinkText>{strings('signup:p:login_signup')}</LinkText>
        </Touchable>
      </TextWrapper>
    </ScreenLayout>
  );
};
