import { useState, type ComponentType } from 'react';
import { ContentWrapper } from './styles';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { EmailField } from '@/presentation/components/inputs/EmailField';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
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

type FieldProps = {
  autoFocus: true;
  label: string;
  text: string;
  onUpdate: (text: string) => void;
};

type TextRow = {
  label: TranslationKey;
  field: 'firstName' | 'lastName' | 'email' | 'phoneNumber';
  store: typeof updateFirstName;
  accepts: (text: string) => boolean;
  Input: ComponentType<FieldProps>;
};

const isFilled = (text: string) => text !== '';

const NameField = (props: FieldProps) => (
  <LabeledTextInput {...props} hasValidation validationTest={isFilled} />
);

const texts = {
  'first-name': {
    label: 'signup_confirmation:p:first_name',
    field: 'firstName',
    store: updateFirstName,
    accepts: isFilled,
    Input: NameField,
  },
  'last-name': {
    label: 'signup_confirmation:p:last_name',
    field: 'lastName',
    store: updateLastName,
    accepts: isFilled,
    Input: NameField,
  },
  email: {
    label: 'signup_confirmation:p:email',
    field: 'email',
    store: updateEmail,
    accepts: validateEmail,
    Input: EmailField,
  },
  phone: {
    label: 'policy:p:phone_number',
    field: 'phoneNumber',
    store: updatePhoneNumber,
    accepts: isWholePhone,
    Input: PhoneField,
  },
} satisfies Record<string, TextRow>;

export type EditableField = keyof typeof texts;

type ConfirmFieldEditModalProps = { title: EditableField; close: () => void };

/** Changes one text of the form. The close button leaves it as it was. */
export const ConfirmFieldEditModal = ({ title, close }: ConfirmFieldEditModalProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { label, field, store, accepts, Input }: TextRow = texts[title];
  const stored = useAppSelector((state) => state.signUp[field]);
  const [text, setText] = useState(stored);
  return (
    <PopupFrame modalWrapsContent keyboardAvoid onClose={close}>
      <ContentWrapper>
        <Spacer height={45} />
        <Input autoFocus label={strings(label, true)} text={text} onUpdate={setText} />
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
