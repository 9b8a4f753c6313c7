import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Footnote } from './styles';
import { BirthdayEntry } from '../signUpParts/BirthdayEntry';
import { FormStep } from '../signUpParts/FormStep';
import { Spacer } from '../../../components/Spacer';
import { SubtitleText } from '../../../components/SubtitleText';
import { dismissKeyboard } from '../../../theme/device';
import type { SignedOutRoutes } from '../../../navigation/routes';
import { isAccountHolderAge, readBirthday, type BirthdayFields } from '@/domain/birthdayFields';
import { useAppDispatch } from '@/state/hooks';
import { updateBirthday } from '@/state/slices/signUp';
import { useTexts } from '@/state/translation';

export const SignUpBirthdayScreen = ({
  navigation,
}: NativeStackScreenProps<SignedOutRoutes, 'signUpBirthday'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [fields, setFields] = useState<BirthdayFields>({ month: '', day: '', year: '' });
  const isAccepted = isAccountHolderAge(readBirthday(fields).age);

  const change = (typed: BirthdayFields) => {
    setFields(typed);
    dispatch(updateBirthday(readBirthday(typed).date));
  };
  const goOn = async () => {
    await dismissKeyboard();
    navigation.navigate('signUpPhoneNumber');
  };

  return (
    <FormStep
      title={strings('signup:p:title_birthday')}
      step={4}
      isComplete={isAccepted}
      onContinue={goOn}
      note={<Footnote>{strings('signup:p:footnotes')}</Footnote>}
    >
      <Spacer height={15} />
      <SubtitleText>{strings('signup:p:subtitle_birthday')}</SubtitleText>
      <Spacer height={30} />
      <BirthdayEntry value={fields} onChange={change} showsAge={isAccepted} />
    </FormStep>
  );
};
