import { useRef } from 'react';
import { View, type TextInput } from 'react-native';
import { AppText } from '../../../components/AppText';
import { OutlinedInput } from '../../../components/OutlinedInput';
import { colors, moderateScale } from '../../../theme';
import { readBirthday, type BirthdayFields, type BirthdayReading } from '@/domain/birthdayFields';
import { useTexts } from '@/state/translation';

const fields = [
  { name: 'month', label: 'p:month', placeholder: 'p:month_short', length: 2, width: 60 },
  { name: 'day', label: 'p:day', placeholder: 'p:day_short', length: 2, width: 60 },
  { name: 'year', label: 'p:year', placeholder: 'p:year_short', length: 4, width: 100 },
] as const;

/** A finished field hands the cursor to the next one. */
const isFinished = {
  month: ({ month }: BirthdayReading) => month.isValid,
  day: (_: BirthdayReading, text: string) => text.length === 2 && Number(text) >= 1,
  year: () => false,
};

type BirthdayEntryProps = {
  value: BirthdayFields;
  onChange: (value: BirthdayFields) => void;
  /** Shows the age beside the fields. */
  showsAge?: boolean;
  /** Size of what is said about a birthday that won't do. */
  errorSize?: number;
};

/** A date of birth in three fields, month first. */
export const BirthdayEntry = ({
  value,
  onChange,
  showsAge = false,
  errorSize = 12,
}: BirthdayEntryProps) => {
  const { strings } = useTexts();
  const inputs = useRef<(TextInput | null)[]>([]);
  const birthday = readBirthday(value);

  const errors = [
    birthday.age < 18 && strings('signup:p:birthday_error'),
    !birthday.hasOnlyDigits && strings('birthday:p:only_numbers_accepted'),
  ].filter((error) => error !== false);

  return (
    <>
      <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: moderateScale(10) }}>
        {fields.map(({ name, label, placeholder, length, width }, index) => (
          <OutlinedInput
            key={name}
            text={value[name]}
            label={strings(label, true)}
            placeholder={strings(placeholder)}
            keyboardType="number-pad"
            textAlign="center"
            maxLength={length}
            {...birthday[name]}
            onRef={(input) => {
              inputs.current[index] = input;
            }}
            onUpdate={(text) => {
              const typed = { ...value, [name]: text };
              onChange(typed);
              if (isFinished[name](readBirthday(typed), text)) inputs.current[index + 1]?.focus();
            }}
            style={{ width: moderateScale(width) }}
          />
        ))}
        {showsAge && (
          <View>
            <AppText
              fontSize={12}
              mediumWeight
              color={colors.greyMidDarkMedium}
              style={{ marginBottom: moderateScale(15) }}
            >
              {strings('p:age', true)}
            </AppText>
            <AppText fontSize={26} color={colors.greyMidDarkMedium} style={{ letterSpacing: 2 }}>
              {birthday.age}
            </AppText>
          </View>
        )}
      </View>
      {errors.map((error) => (
        <AppText
          key={error}
          role="alert"
          fontSize={errorSize}
          mediumWeight
          color={colors.torchRed}
          style={{ marginTop: moderateScale(10), minHeight: moderateScale(40) }}
        >
          {error}
        </AppText>
      ))}
    </>
  );
};
