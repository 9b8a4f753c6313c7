import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { TrackedNavigation } from '@/presentation/navigation/TrackedNavigation';
import { ForgotPasswordScreen } from '@/presentation/screens/entry/ForgotPassword';
import { LoginEmailPasswordScreen } from '@/presentation/screens/entry/LoginEmailPassword';
import { SignUpScreen } from '@/presentation/screens/entry/SignUp';
import { SignUpBirthdayScreen } from '@/presentation/screens/entry/SignUpBirthday';
import { SignUpConfirmScreen } from '@/presentation/screens/entry/SignUpConfirm';
import { SignUpNameScreen } from '@/presentation/screens/entry/SignUpName';
import { SignUpPhoneNumberScreen } from '@/presentation/screens/entry/SignUpPhoneNumber';
import { WelcomeScreen } from '@/presentation/screens/entry/Welcome';
import { EditAddressScreen } from '@/presentation/shared/address';

const Stack = createFlowStack<SignedOutRoutes>({
  home: () => WelcomeScreen,
  loginEmailPassword: () => LoginEmailPasswordScreen,
  forgotlPassword: () => ForgotPasswordScreen,
  signUp: () => SignUpScreen,
  signUpName: () => SignUpNameScreen,
  'edit-address-screen': () => EditAddressScreen,
  signUpPhoneNumber: () => SignUpPhoneNumberScreen,
  signupConfirm: () => SignUpConfirmScreen,
  signUpBirthday: () => SignUpBirthdayScreen,
});

export const UnauthenticatedAreaNavigator = () => (
  <TrackedNavigation>
    <Stack />
  </TrackedNavigation>
);
