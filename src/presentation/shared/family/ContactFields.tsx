import { EmailField } from '@/presentation/components/inputs/EmailField';
import { PhoneField } from '@/presentation/components/inputs/PhoneField';
import type { TranslationKey } from '@/config/texts';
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
      <EmailField
        label={labelOf('profile:p:email', optional.email)}
        text={person.email}
        onUpdate={(email) => onChange({ email })}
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
