import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import type { TranslationKey } from '@/config/texts';
import { validateEmail } from '@/domain/emails';
import { digitsOf, formatPhoneNumber } from '@/domain/phoneNumbers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateInputEmail, updateMobile } from '@/state/slices/travellers';
import { useTexts } from '@/state/translation';

/** "(416) 555-0123". */
const longestPhone = 14;

/** How to reach the person; both can stay empty. */
export const ContactFields = ({ emailLabel }: { emailLabel?: TranslationKey }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { email, mobile } = useAppSelector((state) => state.travellers.inputTraveller);
  const optional = (label: TranslationKey) =>
    `${strings(label, true)} (${strings('p:optional', true)})`;
  return (
    <>
      <LabeledTextInput
        label={emailLabel ? strings(emailLabel, true) : optional('profile:p:email')}
        text={email}
        keyboardType="email-address"
        autoCapitalize="none"
        hasValidation
        validationTest={validateEmail}
        onUpdate={(text) => dispatch(updateInputEmail(text.trim()))}
      />
      <LabeledTextInput
        label={optional('profile:p:phone')}
        text={formatPhoneNumber(mobile)}
        keyboardType="phone-pad"
        maxLength={longestPhone}
        hasValidation
        validationTest={(text) => digitsOf(text).length === 10}
        onUpdate={(text) => dispatch(updateMobile(digitsOf(text)))}
      />
    </>
  );
};
