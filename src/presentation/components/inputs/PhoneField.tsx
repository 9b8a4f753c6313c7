import {
  LabeledTextInput,
  type LabeledTextInputProps,
} from '@/presentation/components/inputs/LabeledTextInput';
import {
  formatPhoneNumber,
  isTooLongForPhone,
  isWholePhone,
  readPhone,
} from '@/domain/phoneNumbers';
import { useTexts } from '@/state/translation';

type PhoneFieldProps = Pick<LabeledTextInputProps, 'label' | 'autoFocus' | 'hasValidation'> & {
  text: string;
  /** Gets digits alone. */
  onUpdate: (phone: string) => void;
};

/** A North American phone number, typed or pasted in any form. */
export const PhoneField = ({ text, ...rest }: PhoneFieldProps) => {
  const { strings } = useTexts();
  return (
    <LabeledTextInput
      {...rest}
      text={formatPhoneNumber(text)}
      read={readPhone}
      keyboardType="phone-pad"
      isUnfinished={!isWholePhone(text)}
      isInvalid={isTooLongForPhone(text)}
      errorMessage={strings('phone:p:ten_digits')}
    />
  );
};
