import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Footnote } from './styles';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { SubtitleText } from '@/presentation/components/basics/SubtitleText';
import { useOnFocus } from '@/presentation/hooks/useOnFocus';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import {
  fieldsOfBirthday,
  isAccountHolderAge,
  isFilled,
  readBirthday,
} from '@/domain/birthdayFields';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateBirthday } from '@/state/slices/signUp';
import { useTexts } from '@/state/translation';

export const SignUpBirthdayScreen = ({
  navigation,
}: NativeStackScreenProps<SignedOutRoutes, 'signUpBirthday'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const birthday = useAppSelector((state) => state.signUp.birthday);
  const [fields, setFields] = useState(() => fieldsOfBirthday(birthday));
  // The confirmation page may have corrected the date meanwhile.
  useOnFocus(() => setFields(fieldsOfBirthday(birthday)));
  const { age, date } = readBirthday(fields);
  const footnote = strings('signup:p:footnotes');
  const isAccepted = isAccountHolderAge(age);

  return (
    <FormStep
      title={strings('signup:p:title_birthday')}
      progressIndicator={stepOfFive(4)}
      isComplete={isAccepted}
      onContinue={() => {
        dispatch(updateBirthday(date));
        navigation.navigate('signUpPhoneNumber');
      }}
      note={footnote ? <Footnote>{footnote}</Footnote> : undefined}
    >
      <Spacer height={15} />
      <SubtitleText>{strings('signup:p:subtitle_birthday')}</SubtitleText>
      <Spacer height={30} />
      <DateOfBirthFields
        value={fields}
        onChange={(typed) => {
          setFields(typed);
          dispatch(updateBirthday(isFilled(typed) ? readBirthday(typed).date : ''));
        }}
        age={isAccepted ? age : undefined}
        errors={[age < 18 && strings('signup:p:birthday_error')]}
      />
    </FormStep>
  );
};
