import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useAddressStep } from '@/presentation/screens/entry/useAddressStep';
import { FormStep, stepOfFive } from '@/presentation/components/layouts/FormStep';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { capitalized } from '@/domain/texts';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetSignUp, updateFirstName, updateLastName } from '@/state/slices/signUp';
import { useTexts } from '@/state/translation';

export const SignUpNameScreen = ({
  navigation,
  route,
}: NativeStackScreenProps<SignedOutRoutes, 'signUpName'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const { firstName, lastName } = useAppSelector((state) => state.signUp);
  const askAddress = useAddressStep(navigation, 'signUpBirthday');

  // After a sign-in, going back in any way clears that account's data from the form.
  const isFromSignIn = route.params?.isNavigationGoBackResetSignUp;
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (isFromSignIn) dispatch(resetSignUp());
      }),
    [navigation, isFromSignIn, dispatch],
  );

  return (
    <FormStep
      title={strings('signup_name:p:title')}
      progressIndicator={stepOfFive(2)}
      isComplete={Boolean(firstName && lastName)}
      onContinue={askAddress}
    >
      <Spacer height={43} />
      <LabeledTextInput
        label={strings('signup_confirmation:p:first_name', true)}
        autoCapitalize="none"
        text={firstName}
        onUpdate={(name) => dispatch(updateFirstName(capitalized(name)))}
      />
      <LabeledTextInput
        label={strings('signup_name:p:label_lastname', true)}
        autoCapitalize="none"
        text={lastName}
        onUpdate={(name) => dispatch(updateLastName(capitalized(name)))}
      />
    </FormStep>
  );
};
