import { useState } from 'react';
import { useWizard, type FamilyStepProps } from './wizard';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { SubtitleText } from '@/presentation/components/basics/SubtitleText';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import { fieldsOfBirthday, isFilled, readBirthday } from '@/domain/birthdayFields';
import { ageErrors, isAllowedAge, isPossibleAge } from '@/domain/travellers/familyMember';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateInputBirthday } from '@/state/slices/travellers';
import { useTexts } from '@/state/translation';

export const FamilyMemberBirthday = ({ navigation }: FamilyStepProps<'familyMemberBirthday'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { close, limits } = useWizard();
  const { first_name, birthday } = useAppSelector((state) => state.travellers.inputTraveller);
  const [fields, setFields] = useState(() => fieldsOfBirthday(birthday));
  // The confirmation page may have corrected the date meanwhile.
  useOnFocus(() => setFields(fieldsOfBirthday(birthday)));
  const { age, date } = readBirthday(fields);

  return (
    <FormStep
      title={strings('traveller:p:birthday_title', false, { firstName: first_name })}
      progressIndicator={stepOfFive(3)}
      onPressCloseButton={close}
      isComplete={isAllowedAge(age, limits)}
      onContinue={() => {
        dispatch(updateInputBirthday(date));
        navigation.navigate('edit-address-screen');
      }}
    >
      <Spacer height={15} />
      <SubtitleText>{strings('signup:p:subtitle_birthday')}</SubtitleText>
      <Spacer height={30} />
      <DateOfBirthFields
        value={fields}
        age={isPossibleAge(age) ? age : undefined}
        errors={ageErrors(age, limits)}
        onChange={(typed) => {
          setFields(typed);
          const read = readBirthday(typed);
          if (isFilled(typed) && isPossibleAge(read.age)) dispatch(updateInputBirthday(read.date));
        }}
      />
    </FormStep>
  );
};
