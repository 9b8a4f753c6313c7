import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { BottomTextWrapper, TextWrapper } from './styles';
import { WhySignUpModal } from './WhySignUpModal';
import { EmailInput } from '../EmailInput';
import { FormStep } from '../signUpParts/FormStep';
import { BodyText, LinkText } from '../texts';
import { AppText } from '../../../components/AppText';
import { LabeledTextInput } from '../../../components/LabeledTextInput';
import { PrivacyPolicyModal } from '../../../components/LegalDocuments';
import { Spacer } from '../../../components/Spacer';
import { Touchable } from '../../../components/Touchable';
import { useBackButton } from '../../../components/useBackButton';
import { useSubmit } from '../../../components/useSubmit';
import { colors } from '../../../theme';
import type { SignedOutRoutes } from '../../../navigation/routes';
import { validateEmail } from '@/domain/emails';
import { HttpClientConfig } from '@/services/session';
import { UserService } from '@/services/userService';
import { useAppDispatch } from '@/state/hooks';
import { updateEmail } from '@/state/slices/signUp';
import { updateToken } from '@/state/slices/userAppInfo';
import { showDanger } from '@/state/toast';
import { useTexts } from '@/state/translation';

const isLongEnough = (password: string) => password.length > 7;

export const SignUpScreen = ({ navigation }: NativeStackScreenProps<SignedOutRoutes, 'signUp'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [open, setOpen] = useState<'why' | 'privacy'>();
  const close = () => setOpen(undefined);
  useBackButton(open === 'why', close);

  const register = useSubmit(async () => {
    const { key } = await UserService.register(email, password);
    if (!key) {
      showDanger(strings('error:modal:p:title'));
      return;
    }
    dispatch(updateToken(key));
    HttpClientConfig.setToken(key);
    dispatch(updateEmail(email));
    navigation.navigate('signUpName');
  });

  return (
    <FormStep
      title={strings('signup:p:title')}
      step={1}
      isComplete={validateEmail(email) && isLongEnough(password)}
      onContinue={register}
      note={
        <BottomTextWrapper>
          <Touchable hitSlop={13} onPress={() => setOpen('why')}>
            <AppText fontSize={15} mediumWeight color={colors.jungleGreen} textAlign="center">
              {strings('signup:link:why_signup')}
            </AppText>
          </Touchable>
        </BottomTextWrapper>
      }
      popup={
        open === 'why' && (
          <WhySignUpModal onContinue={close} onPrivacyActive={() => setOpen('privacy')} />
        )
      }
    >
      <Spacer height={43} />
      <EmailInput text={email} onUpdate={setEmail} />
      <Spacer height={20} />
      <LabeledTextInput
        label={strings('signup:p:label_login_password', true)}
        autoCapitalize="none"
        secureText
        hasValidation
        validationTest={isLongEnough}
        text={password}
        onUpdate={setPassword}
      />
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
      {open === 'privacy' && <PrivacyPolicyModal closeModalHandler={close} />}
    </FormStep>
  );
};
