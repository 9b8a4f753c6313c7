import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { PasswordResetNotice } from './PasswordResetNotice';
import { EmailInput } from '@/presentation/screens/entry/EmailInput';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { SubtitleText } from '@/presentation/components/basics/SubtitleText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { validateEmail } from '@/domain/emails';
import { PasswordService } from '@/services/api/passwordService';
import { useTexts } from '@/state/translation';

type ForgotPasswordProps = NativeStackScreenProps<SignedOutRoutes, 'forgotlPassword'>;

export const ForgotPasswordScreen = ({ navigation }: ForgotPasswordProps) => {
  const { strings } = useTexts();
  const [email, setEmail] = useState('');
  const popup = usePopup();
  const backToLogin = () => navigation.popTo('loginEmailPassword');
  const send = useSubmit(async () => {
    await PasswordService.resetPassword(email);
    popup.open(<PasswordResetNotice closeModal={backToLogin} />, { onDismiss: backToLogin });
  });

  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      keyboardAvoid
      hasContentAnimated
      onPressBackButton={navigation.goBack}
      fixedButtonText={strings('signup:button:send_email')}
      fixedButtonAction={send}
      fixedButtonDisabled={!validateEmail(email)}
    >
      <Spacer height={15} />
      <ScreenTitle aria-level={1}>{strings('signup:p:forgot_password')}</ScreenTitle>
      <Spacer height={15} />
      <SubtitleText>{strings('signup:p:forgot_password_subtext')}</SubtitleText>
      <Spacer height={30} />
      <EmailInput text={email} onUpdate={setEmail} />
    </ScreenLayout>
  );
};
