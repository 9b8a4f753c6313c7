import { EmailField } from '@/presentation/components/inputs/EmailField';
import { useTexts } from '@/state/translation';

type EmailInputProps = { text: string; onUpdate: (text: string) => void };

/** The address that an account is known by. */
export const EmailInput = ({ text, onUpdate }: EmailInputProps) => {
  const { strings } = useTexts();
  return (
    <EmailField
      label={strings('signup:p:label_email', true)}
      text={text}
      onUpdate={onUpdate}
      textContentType="emailAddress"
      autoCompleteType="email"
    />
  );
};
