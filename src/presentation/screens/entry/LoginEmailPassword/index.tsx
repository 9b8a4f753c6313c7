import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { CenterContent, ForgotPassButton } from './styles';
import { EmailInput } from '@/presentation/screens/entry/EmailInput';
import { PasswordInput } from '@/presentation/screens/entry/PasswordInput';
import {
  BodyText,
  LinkText,
  SmallSubtitleText,
  TextWrapper,
} from '@/presentation/screens/entry/texts';
import { AppText } from '@/presentation/components/basics/AppText';
import { FormStep } from '@/presentation/components/layouts/FormStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { validateEmail } from '@/domain/emails';
import { validatePassword } from '@/domain/passwords';
import { signInByEmail } from '@/services/account/signIn';
import { useTexts } from '@/state/translation';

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
    <FormStep
      title={title}
      buttonText={title}
      isComplete={validateEmail(email) && validatePassword(password)}
      onContinue={login}
    >
      <Spacer height={43} />
      <EmailInput text={email} onUpdate={setEmail} />
      <Spacer height={20} />
      <PasswordInput text={password} onUpdate={setPassword} />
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
        <Touchable
          hitSlop={10}
          onPress={() => navigation.navigate('signUp', undefined, { pop: true })}
        >
          <LinkText>{strings('signup:p:login_signup')}</LinkText>
        </Touchable>
      </TextWrapper>
    </FormStep>
  );
};
