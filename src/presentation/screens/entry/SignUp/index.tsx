import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { BottomTextWrapper } from './styles';
import { WhySignUpModal } from './WhySignUpModal';
import { EmailInput } from '@/presentation/screens/entry/EmailInput';
import { PasswordInput } from '@/presentation/screens/entry/PasswordInput';
import { BodyText, LinkText, TextWrapper } from '@/presentation/screens/entry/texts';
import { AppText } from '@/presentation/components/basics/AppText';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { PrivacyPolicyModal } from '@/presentation/shared/legal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors } from '@/presentation/theme';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { validateEmail } from '@/domain/emails';
import { validatePassword } from '@/domain/passwords';
import { beginSignIn } from '@/services/account/signIn';
import { HttpClientConfig } from '@/services/http/session';
import { UserService } from '@/services/api/userService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { openSignUpForm } from '@/state/slices/signUp';
import { updateToken } from '@/state/slices/userAppInfo';
import { showDanger } from '@/state/toast';
import { useTexts } from '@/state/translation';

export const SignUpScreen = ({ navigation }: NativeStackScreenProps<SignedOutRoutes, 'signUp'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const token = useAppSelector((state) => state.userAppInfo.token);
  const [opened, setOpened] = useState({ email, password, key: '' });
  const popup = usePopup();
  const [isPrivacyOpen, setPrivacyOpen] = useState(false);
  const openPrivacy = () => {
    popup.close();
    setPrivacyOpen(true);
  };
  const explainWhy = () =>
    popup.open(<WhySignUpModal onContinue={popup.close} onPrivacyActive={openPrivacy} />);

  const register = useSubmit(async () => {
    // After going back to this step, reuse the account just opened: a second registration would be refused.
    if (opened.key === token && opened.email === email && opened.password === password) {
      navigation.navigate('signUpName');
      return;
    }
    beginSignIn();
    const { key } = await UserService.register(email, password);
    if (!key) {
      showDanger(strings('error:modal:p:title'));
      return;
    }
    dispatch(updateToken(key));
    HttpClientConfig.setToken(key);
    dispatch(openSignUpForm({ email }));
    setOpened({ email, password, key });
    navigation.navigate('signUpName');
  });

  return (
    <FormStep
      title={strings('signup:p:title')}
      progressIndicator={stepOfFive(1)}
      isComplete={validateEmail(email) && validatePassword(password)}
      onContinue={register}
      note={
        <BottomTextWrapper>
          <Touchable hitSlop={13} onPress={explainWhy}>
            <AppText fontSize={15} mediumWeight color={colors.jungleGreen} textAlign="center">
              {strings('signup:link:why_signup')}
            </AppText>
          </Touchable>
        </BottomTextWrapper>
      }
    >
      <Spacer height={43} />
      <EmailInput text={email} onUpdate={setEmail} />
      <Spacer height={20} />
      <PasswordInput text={password} onUpdate={setPassword} />
      <AppText fontSize={11} color={colors.greyMidDarkMedium}>
        {strings('signup:p:text_password_length')}
      </AppText>
      <Spacer height={30} />
      <TextWrapper>
        <BodyText>{strings('signup:p:text_have_account')} </BodyText>
        <Touchable
          hitSlop={11}
          onPress={() => navigation.navigate('loginEmailPassword', undefined, { pop: true })}
        >
          <LinkText>{strings('signup:p:text_login')}</LinkText>
        </Touchable>
      </TextWrapper>
      {isPrivacyOpen && <PrivacyPolicyModal closeModalHandler={() => setPrivacyOpen(false)} />}
    </FormStep>
  );
};
