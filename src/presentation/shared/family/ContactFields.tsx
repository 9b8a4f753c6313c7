import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { PhoneField } from '@/presentation/components/inputs/PhoneField';
import type { TranslationKey } from '@/config/texts';
import { validateEmail } from '@/domain/emails';
import type { Traveller } from '@/domain/people';
import { useTexts } from '@/state/translation';

type Contact = Partial<Pick<Traveller, 'email' | 'mobile'>>;

type ContactFieldsProps = {
  person: Contact;
  onChange: (fields: Contact) => void;
  /** Which labels say "(optional)". */
  optional: { email?: boolean; mobile?: boolean };
};

/** How to reach the person; both can stay empty. */
export const ContactFields = ({ person, onChange, optional }: ContactFieldsProps) => {
  const { strings } = useTexts();
  const labelOf = (key: TranslationKey, isOptional?: boolean) =>
    strings(key, true) + (isOptional ? ` (${strings('p:optional', true)})` : '');
  return (
    <>
      <LabeledTextInput
        label={labelOf('profile:p:email', optional.email)}
        text={person.email}
        keyboardType="email-address"
        autoCapitalize="none"
        hasValidation
        validationTest={validateEmail}
        onUpdate={(text) => onChange({ email: text.trim() })}
      />
      <PhoneField
        label={labelOf('profile:p:phone', optional.mobile)}
        text={person.mobile ?? ''}
        hasValidation
        onUpdate={(mobile) => onChange({ mobile })}
      />
    </>
  );
};
