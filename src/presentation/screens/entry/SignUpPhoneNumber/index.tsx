import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PhoneNumberInput } from './PhoneNumberInput';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { isWholePhone } from '@/domain/phoneNumbers';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updatePhoneNumber } from '@/state/slices/signUp';
import { useTexts } from '@/state/translation';

export const SignUpPhoneNumberScreen = ({
  navigation,
}: NativeStackScreenProps<SignedOutRoutes, 'signUpPhoneNumber'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const digits = useAppSelector((state) => state.signUp.phoneNumber);

  return (
    <FormStep
      title={strings('signup:p:title_phone')}
      progressIndicator={stepOfFive(5)}
      isComplete={isWholePhone(digits)}
      onContinue={() => navigation.navigate('signupConfirm')}
    >
      <Spacer height={40} />
      <PhoneNumberInput text={digits} onUpdate={(phone) => dispatch(updatePhoneNumber(phone))} />
    </FormStep>
  );
};
