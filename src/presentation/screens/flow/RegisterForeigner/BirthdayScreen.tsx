import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useRegistration } from './visitor';
import { VisitorStep } from './VisitorStep';
import { AppText } from '@/presentation/components/basics/AppText';
import { DateOfBirthFields } from '@/presentation/components/inputs/DateOfBirthFields';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useAnyNavigation } from '@/presentation/screens/flow/useFlowNavigator';
import { colors } from '@/presentation/theme';
import { isFilled, readBirthday, type BirthdayFields } from '@/domain/birthdayFields';
import { readVisitorAge } from '@/domain/flow/visitorAge';
import { useTexts } from '@/state/translation';

/** Any past year is read, so that a visitor who is too old gets the age message. */
const earliestYear = 1;
const judge = (fields: BirthdayFields) => readVisitorAge(readBirthday(fields, earliestYear).date);

export const BirthdayScreen = () => {
  const { strings } = useTexts();
  const navigation = useAnyNavigation();
  const { visitor, keep } = useRegistration();
  const [birthday, setBirthday] = useState(visitor.birthday);
  const { years, isAccepted, isRefused } = judge(birthday);
  return (
    <VisitorStep
      step={2}
      title={strings('birthday:input:title', false, { firstName: visitor.firstName })}
      isComplete={isAccepted}
      onContinue={() => {
        keep({ birthday });
        navigation.navigate('citizenship-screen');
      }}
    >
      <Spacer height={20} />
      <AppText fontSize={18} lineHeight={22} color={colors.waterloo}>
        {strings('birthday:input:description')}
      </AppText>
      <Spacer height={20} />
      <DateOfBirthFields
        value={birthday}
        onChange={(typed) => {
          setBirthday(typed);
          if (isFilled(typed) && judge(typed).isAccepted) Keyboard.dismiss();
        }}
        age={isAccepted ? years : undefined}
        errors={[isRefused && strings('birthday:error:message')]}
        errorSize={11}
        earliestYear={earliestYear}
      />
    </VisitorStep>
  );
};
