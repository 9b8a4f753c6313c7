import { useState } from 'react';
import { ContentWrapper } from './styles';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import {
  LabeledTextInput,
  type LabeledTextInputProps,
} from '@/presentation/components/inputs/LabeledTextInput';
import { PopupFrame } from '@/presentation/components/overlays/PopupFrame';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { TranslationKey } from '@/config/texts';
import { fieldsOfBirthday, isAccountHolderAge, readBirthday } from '@/domain/birthdayFields';
import { validateEmail } from '@/domain/emails';
import type { SignUpForm } from '@/domain/people';
import { digitsOf, formatPhoneNumber } from '@/domain/phoneNumbers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  updateBirthday,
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
  /** What the field shows, and what it makes of the typing. */
  show?: (text: string) => string;
  read?: (typed: string) => string;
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
    accepts: (digits) => digits.length === 10,
    input: { keyboardType: 'phone-pad' },
    show: formatPhoneNumber,
    read: digitsOf,
  },
} satisfies Record<string, TextRow>;

export type EditableField = keyof typeof texts | 'birthday';

type EditProps = { form: SignUpForm; close: () => void };

const TextEdit = ({ row, form, close }: EditProps & { row: TextRow }) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { label, field, store, accepts, input, show = String, read = String } = row;
  const [text, setText] = useState(form[field]);
  return (
    <>
      <Spacer height={45} />
      <LabeledTextInput
        {...input}
        autoFocus
        label={strings(label, true)}
        validationTest={accepts}
        text={show(text)}
        onUpdate={(typed) => setText(read(typed))}
      />
      <AppButton
        text={strings('button:done')}
        disabled={!accepts(text)}
        onClick={() => {
          dispatch(store(text));
          close();
        }}
      />
    </>
  );
};

/** Here the oldest customer is a year younger than on the birthday's own page. */
const oldest = 98;

const BirthdayEdit = ({ form, close }: EditProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const before = fieldsOfBirthday(form.birthday);
  const [fields, setFields] = useState(before);
  const [isChanged, setChanged] = useState(false);
  const { age, date } = readBirthday(fields);
  return (
    <>
      <Spacer height={30} />
      <ScreenTitle>{strings('confirm:p:birthday_title')}</ScreenTitle>
      <Spacer height={30} />
      <DateOfBirthFields
        value={fields}
        errorSize={11}
        errors={[age < 18 && strings('signup:p:birthday_error')]}
        onChange={(typed) => {
          setFields(typed);
          setChanged(true);
        }}
      />
      <Spacer height={20} />
      <AppButton
        text={strings('button:done')}
        disabled={!isChanged || !isAccountHolderAge(age, oldest)}
        onClick={() => {
          dispatch(updateBirthday(date));
          close();
        }}
      />
    </>
  );
};

type ConfirmFieldEditModalProps = { title: EditableField; close: () => void };

/** Changes one field of the form. The close button leaves it as it was. */
export const ConfirmFieldEditModal = ({ title, close }: ConfirmFieldEditModalProps) => {
  const form = useAppSelector((state) => state.signUp);
  const edit = { form, close };
  return (
    <PopupFrame modalWrapsContent keyboardAvoid onClose={close}>
      <ContentWrapper>
        {title === 'birthday' ? (
          <BirthdayEdit {...edit} />
        ) : (
          <TextEdit {...edit} row={texts[title]} />
        )}
      </ContentWrapper>
    </PopupFrame>
  );
};
