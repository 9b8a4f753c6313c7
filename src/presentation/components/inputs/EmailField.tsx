import {
  LabeledTextInput,
  type LabeledTextInputProps,
} from '@/presentation/components/inputs/LabeledTextInput';
import { validateEmail } from '@/domain/emails';

/** An e-mail address. Keyboards end what they complete with a blank, which nobody would see, so blanks are dropped. */
export const EmailField = (
  props: Omit<LabeledTextInputProps, 'read' | 'keyboardType' | 'validationTest'>,
) => (
  <LabeledTextInput
    keyboardType="email-address"
    autoCapitalize="none"
    hasValidation
    validationTest={validateEmail}
    read={(typed) => typed.trim()}
    {...props}
  />
);
