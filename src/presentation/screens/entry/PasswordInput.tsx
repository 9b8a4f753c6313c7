import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { validatePassword } from '@/domain/passwords';
import { useTexts } from '@/state/translation';

type PasswordInputProps = { text: string; onUpdate: (text: string) => void };

export const PasswordInput = ({ text, onUpdate }: PasswordInputProps) => {
  const { strings } = useTexts();
  return (
    <LabeledTextInput
      label={strings('signup:p:label_login_password', true)}
      text={text}
      onUpdate={onUpdate}
      autoCapitalize="none"
      secureText
      hasValidation
      validationTest={validatePassword}
    />
  );
};
