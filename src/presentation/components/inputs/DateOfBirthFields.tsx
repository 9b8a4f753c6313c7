import { useRef } from 'react';
import { View, type TextInput } from 'react-native';
import { OutlinedInput } from './OutlinedInput';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors, moderateScale } from '@/presentation/theme';
import {
  isFilled,
  readBirthday,
  typeBirthday,
  withLeadingZeros,
  type BirthdayFields,
  type BirthdayReading,
} from '@/domain/birthdayFields';
import { useTexts } from '@/state/translation';

const fields = [
  { name: 'month', label: 'p:month', placeholder: 'p:month_short', length: 2, width: 60 },
  { name: 'day', label: 'p:day', placeholder: 'p:day_short', length: 2, width: 60 },
  { name: 'year', label: 'p:year', placeholder: 'p:year_short', length: 4, width: 100 },
] as const;

/** A finished field hands the cursor to the next one. */
const isFinished = {
  month: ({ month }: BirthdayReading, text: string) => text.length === 2 && month.isValid,
  day: (_: BirthdayReading, text: string) => text.length === 2 && Number(text) >= 1,
  year: () => false,
};

/** Every field is filled, but nobody was born on that day. */
const isImpossible = (typed: BirthdayFields, { age }: BirthdayReading) =>
  isFilled(withLeadingZeros(typed)) && !(age >= 0);

const errorRow = {
  flexDirection: 'row',
  gap: moderateScale(6),
  marginTop: moderateScale(10),
  minHeight: moderateScale(40),
} as const;

type DateOfBirthFieldsProps = {
  value: BirthdayFields;
  /** Called on every keystroke; `readBirthday` parses the value. */
  onChange: (value: BirthdayFields) => void;
  /** Called when any of the three fields loses focus. */
  onBlur?: () => void;
  /** Shown beside the fields, once the screen accepts it. */
  age?: number;
  /** Under the age, where that isn't always in years. */
  ageUnit?: string;
  /** Marks the month "00" as wrong; otherwise it has no mark. */
  marksZeroMonth?: boolean;
  /** Why the screen doesn't accept the age. What is wrong with the date itself is told here. */
  errors?: readonly (string | false | undefined)[];
  errorSize?: number;
  /** Puts a small warning icon before each error. */
  hasErrorIcon?: boolean;
  /** Earlier years are marked as typing mistakes; 100 years ago by default. */
  earliestYear?: number;
};

/** A date of birth, month first. What the date must be is up to the screen. */
export const DateOfBirthFields = ({
  value,
  onChange,
  onBlur,
  age,
  ageUnit,
  marksZeroMonth = false,
  errors = [],
  errorSize = 12,
  hasErrorIcon,
  earliestYear,
}: DateOfBirthFieldsProps) => {
  const { strings } = useTexts();
  const inputs = useRef<(TextInput | null)[]>([]);
  const birthday = readBirthday(value, earliestYear);
  const reasons = [
    ...errors,
    !birthday.hasOnlyDigits && strings('birthday:p:only_numbers_accepted'),
  ].filter((error) => typeof error === 'string');
  const shownErrors =
    reasons.length === 0 && isImpossible(value, birthday)
      ? [strings('birthday:p:impossible_date')]
      : reasons;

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
            accessibilityHint={shownErrors.join(' ')}
            {...birthday[name]}
            isInvalid={birthday[name].isInvalid || (marksZeroMonth && value[name] === '00')}
            onRef={(input) => {
              inputs.current[index] = input;
            }}
            onBlur={onBlur}
            onUpdate={(text) => {
              const typed = typeBirthday(value, name, text);
              onChange(typed);
              if (isFinished[name](readBirthday(typed), text)) inputs.current[index + 1]?.focus();
            }}
            style={{ width: moderateScale(width) }}
          />
        ))}
        {(age !== undefined || ageUnit !== undefined) && (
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
              {age ?? ' '}
            </AppText>
            {ageUnit && (
              <AppText fontSize={10} color={colors.greyMidDarkMedium}>
                {ageUnit}
              </AppText>
            )}
          </View>
        )}
      </View>
      {shownErrors.map((error) => (
        <View key={error} style={errorRow}>
          {hasErrorIcon && <Icon name="errortext" width={12} height={12} resizeMode="contain" />}
          <AppText
            role="alert"
            fontSize={errorSize}
            mediumWeight
            color={colors.torchRed}
            style={{ flex: 1 }}
          >
            {error}
          </AppText>
        </View>
      ))}
    </>
  );
};
