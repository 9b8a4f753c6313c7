import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { PhoneNumberInput } from './PhoneNumberInput';
import { FormStep } from '../signUpParts/FormStep';
import { Spacer } from '../../../components/Spacer';
import { dismissKeyboard } from '../../../theme/device';
import type { SignedOutRoutes } from '../../../navigation/routes';
import { digitsOf } from '@/domain/phoneNumbers';
import { useAppDispatch } from '@/state/hooks';
import { updatePhoneNumber } from '@/state/slices/signUp';
import { useTexts } from '@/state/translation';

export const SignUpPhoneNumberScreen = ({
  navigation,
}: NativeStackScreenProps<SignedOutRoutes, 'signUpPhoneNumber'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const [digits, setDigits] = useState('');

  const goOn = async () => {
    dispatch(updatePhoneNumber(digits));
    await dismissKeyboard();
    navigation.navigate('signupConfirm');
  };

  return (
    <FormStep
      title={strings('signup:p:title_phone')}
      step={5}
      isComplete={digits.length === 10}
      onContinue={goOn}
    >
      <Spacer height={40} />
      <PhoneNumberInput
        text={digits}
        onUpdate={(typed) => {
          if (typed.length <= 10) setDigits(digitsOf(typed));
        }}
      />
    </FormStep>
  );
};
