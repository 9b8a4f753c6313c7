import { useState } from 'react';
import { View } from 'react-native';
import { PopupFrame } from './PopupFrame';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { moderateScale } from '@/presentation/theme';
import { fieldsOfBirthday, isFilled, readBirthday } from '@/domain/birthdayFields';
import { isPossibleAge } from '@/domain/travellers/familyMember';
import { useTexts } from '@/state/translation';

type BirthdayEntryModalProps = {
  /** The field being edited. The popup renders only for "birthday". */
  title?: string;
  birthday: string;
  /** Called during typing with each accepted date whose digits are all there, as "YYYY-MM-DD". */
  updateBirthday?: (birthday: string) => void;
  /** The error messages for this age; none if it is accepted. */
  errorsOf?: (age: number) => readonly string[];
  marksZeroMonth?: boolean;
  /** Called on Done, with the date as "YYYY-MM-DD". */
  onConfirm: (birthday: string) => void;
  onClose: () => void;
};

const Entry = ({
  birthday,
  updateBirthday,
  errorsOf,
  marksZeroMonth,
  onConfirm,
  onClose,
}: BirthdayEntryModalProps) => {
  const { strings } = useTexts();
  const [fields, setFields] = useState(() => fieldsOfBirthday(birthday));
  const [isChanged, setChanged] = useState(false);
  const { age, date } = readBirthday(fields);
  const isAccepted = (years: number) => isPossibleAge(years) && !errorsOf?.(years).length;
  return (
    <PopupFrame modalWrapsContent keyboardAvoid onClose={onClose}>
      <View style={{ padding: moderateScale(20) }}>
        <Spacer height={30} />
        <ScreenTitle>{strings('confirm:p:birthday_title')}</ScreenTitle>
        <Spacer height={30} />
        <DateOfBirthFields
          value={fields}
          marksZeroMonth={marksZeroMonth}
          errors={errorsOf?.(age)}
          onChange={(typed) => {
            setFields(typed);
            setChanged(true);
            const read = readBirthday(typed);
            if (isFilled(typed) && isAccepted(read.age)) updateBirthday?.(read.date);
          }}
        />
        <Spacer height={20} />
        <AppButton
          text={strings('button:done')}
          disabled={!isChanged || !isAccepted(age)}
          onClick={() => onConfirm(date)}
        />
      </View>
    </PopupFrame>
  );
};

/** Changes a date of birth in place. */
export const BirthdayEntryModal = (props: BirthdayEntryModalProps) =>
  props.title === 'birthday' ? <Entry {...props} /> : null;
