import { useState } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { SubtitleText } from '@/presentation/components/basics/SubtitleText';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { useSubmitAndClose } from '@/presentation/screens/profile/parts/useSubmitAndClose';
import { colors } from '@/presentation/theme';
import { validatePassword } from '@/domain/passwords';
import { PasswordService } from '@/services/api/passwordService';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const passwordField = {
  secureText: true,
  hasValidation: true,
  autoCapitalize: 'none',
  autoCompleteType: 'new-password',
} as const;

type ChangePasswordProps = { closeModalPassword: () => void; closeModalProfile: () => void };

export const ChangePassword = ({ closeModalPassword, closeModalProfile }: ChangePasswordProps) => {
  const { strings } = useTexts();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const confirms = (text: string) => validatePassword(text) && text === password;

  const save = useSubmitAndClose(async () => {
    await PasswordService.changePassword(password, confirmation);
    showSuccess(strings('profile:p:password_updated'));
  }, closeModalProfile);

  return (
    <ScreenLayout
      hasLogo
      contentScrolls
      keyboardAvoid
      hasContentAnimated
      onPressCloseButton={closeModalPassword}
      fixedButtonText={strings('profile:p:change_password')}
      fixedButtonAction={save}
      fixedButtonDisabled={!confirms(confirmation)}
    >
      <Spacer height={10} />
      <ScreenTitle>{strings('profile:p:change_your_password')}</ScreenTitle>
      <Spacer height={15} />
      <SubtitleText>{strings('profile:p:change_password_text')}</SubtitleText>
      <Spacer height={30} />
      <LabeledTextInput
        {...passwordField}
        label={strings('profile:p:new_password', true)}
        text={password}
        validationTest={validatePassword}
        onUpdate={setPassword}
      />
      <LabeledTextInput
        {...passwordField}
        label={strings('profile:p:confirm_new_password', true)}
        text={confirmation}
        validationTest={confirms}
        onUpdate={setConfirmation}
      />
      <AppText fontSize={12} lineHeight={18} color={colors.greyDark}>
        {strings('signup:p:text_password_length')}
      </AppText>
    </ScreenLayout>
  );
};
