import { useState } from 'react';
import { ContentWrapper } from './styles';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import {
  LabeledTextInput,
  type LabeledTextInputProps,
} from '@/presentation/components/inputs/LabeledTextInput';
import { PhoneField } from '@/presentation/components/inputs/PhoneField';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { TranslationKey } from '@/config/texts';
import { validateEmail } from '@/domain/emails';
import { isWholePhone } from '@/domain/phoneNumbers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  updateEmail,
  updateFirstName,
  updateLastName,
  updatePhoneNumber,
} from '@/state/slices/signUp';
import { useTexts } from '@/state/translation';

type TextRow = {
  label: TranslationKey;
  field: 'firstName' | 'lastName' | 'email' | 'phoneNumber';
  store: typeof updateFirstName;
  accepts: (text: string) => boolean;
  input?: Pick<LabeledTextInputProps, 'keyboardType' | 'autoCapitalize' | 'hasValidation'>;
};

const isFilled = (text: string) => text !== '';

const texts = {
  'first-name': {
    label: 'signup_confirmation:p:first_name',
    field: 'firstName',
    store: updateFirstName,
    accepts: isFilled,
    input: { hasValidation: true },
  },
  'last-name': {
    label: 'signup_confirmation:p:last_name',
    field: 'lastName',
    store: updateLastName,
    accepts: isFilled,
    input: { hasValidation: true },
  },
  email: {
    label: 'signup_confirmation:p:email',
    field: 'email',
    store: updateEmail,
    accepts: validateEmail,
    input: { hasValidation: true, keyboardType: 'email-address', autoCapitalize: 'none' },
  },
  phone: {
    label: 'policy:p:phone_number',
    field: 'phoneNumber',
    store: updatePhoneNumber,
    accepts: isWholePhone,
  },
} satisfies Record<string, TextRow>;

export type EditableField = keyof typeof texts;

type ConfirmFieldEditModalProps = { title: EditableField; close: () => void };

/** Changes one text of the form. The close button leaves it as it was. */
export const ConfirmFieldEditModal = ({ title, close }: ConfirmFieldEditModalProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const row: TextRow = texts[title];
  const { label, field, store, accepts, input } = row;
  const stored = useAppSelector((state) => state.signUp[field]);
  const [text, setText] = useState(stored);
  const shared = { autoFocus: true, label: strings(label, true), text, onUpdate: setText };
  return (
    <PopupFrame modalWrapsContent keyboardAvoid onClose={close}>
      <ContentWrapper>
        <Spacer height={45} />
        {title === 'phone' ? (
          <PhoneField {...shared} />
        ) : (
          <LabeledTextInput {...shared} {...input} validationTest={accepts} />
        )}
        <AppButton
          text={strings('button:done')}
          disabled={!accepts(text)}
          onClick={() => {
            dispatch(store(text));
            close();
          }}
        />
      </ContentWrapper>
    </PopupFrame>
  );
};
