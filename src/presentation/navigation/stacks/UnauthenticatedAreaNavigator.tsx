import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { TrackedNavigation } from '@/presentation/navigation/TrackedNavigation';

const Stack = createNativeStackNavigator<SignedOutRoutes>();

/** The first is where the area starts. */
const screens: Record<keyof SignedOutRoutes, () => ComponentType> = {
  home: () => require('@/presentation/screens/entry/Welcome').WelcomeScreen,
  loginEmailPassword: () =>
    require('@/presentation/screens/entry/LoginEmailPassword').LoginEmailPasswordScreen,
  forgotlPassword: () =>
    require('@/presentation/screens/entry/ForgotPassword').ForgotPasswordScreen,
  signUp: () => require('@/presentation/screens/entry/SignUp').SignUpScreen,
  signUpName: () => require('@/presentation/screens/entry/SignUpName').SignUpNameScreen,
  'edit-address-screen': () => require('@/presentation/shared/address').EditAddressScreen,
  signUpPhoneNumber: () =>
    require('@/presentation/screens/entry/SignUpPhoneNumber').SignUpPhoneNumberScreen,
  signupConfirm: () => require('@/presentation/screens/entry/SignUpConfirm').SignUpConfirmScreen,
  signUpBirthday: () => require('@/presentation/screens/entry/SignUpBirthday').SignUpBirthdayScreen,
};

const names = Object.keys(screens) as (keyof SignedOutRoutes)[];

export const UnauthenticatedAreaNavigator = () => (
  <TrackedNavigation>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} getComponent={screens[name]} />
      ))}
    </Stack.Navigator>
  </TrackedNavigation>
);
