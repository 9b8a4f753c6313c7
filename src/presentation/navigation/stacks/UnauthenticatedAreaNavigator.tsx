import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { TrackedNavigation } from '@/presentation/navigation/TrackedNavigation';

const Stack = createFlowStack<SignedOutRoutes>({
  home: () =>
    (
      require('@/presentation/screens/entry/Welcome') as typeof import('@/presentation/screens/entry/Welcome')
    ).WelcomeScreen,
  loginEmailPassword: () =>
    (
      require('@/presentation/screens/entry/LoginEmailPassword') as typeof import('@/presentation/screens/entry/LoginEmailPassword')
    ).LoginEmailPasswordScreen,
  forgotlPassword: () =>
    (
      require('@/presentation/screens/entry/ForgotPassword') as typeof import('@/presentation/screens/entry/ForgotPassword')
    ).ForgotPasswordScreen,
  signUp: () =>
    (
      require('@/presentation/screens/entry/SignUp') as typeof import('@/presentation/screens/entry/SignUp')
    ).SignUpScreen,
  signUpName: () =>
    (
      require('@/presentation/screens/entry/SignUpName') as typeof import('@/presentation/screens/entry/SignUpName')
    ).SignUpNameScreen,
  'edit-address-screen': () =>
    (require('@/presentation/shared/address') as typeof import('@/presentation/shared/address'))
      .EditAddressScreen,
  signUpPhoneNumber: () =>
    (
      require('@/presentation/screens/entry/SignUpPhoneNumber') as typeof import('@/presentation/screens/entry/SignUpPhoneNumber')
    ).SignUpPhoneNumberScreen,
  signupConfirm: () =>
    (
      require('@/presentation/screens/entry/SignUpConfirm') as typeof import('@/presentation/screens/entry/SignUpConfirm')
    ).SignUpConfirmScreen,
  signUpBirthday: () =>
    (
      require('@/presentation/screens/entry/SignUpBirthday') as typeof import('@/presentation/screens/entry/SignUpBirthday')
    ).SignUpBirthdayScreen,
});

export const UnauthenticatedAreaNavigator = () => (
  <TrackedNavigation>
    <Stack />
  </TrackedNavigation>
);
