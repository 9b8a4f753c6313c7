import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { SignedOutRoutes } from './routes';
import { TrackedNavigation } from './TrackedNavigation';

const Stack = createNativeStackNavigator<SignedOutRoutes>();

/** The first is where the area starts. */
const screens: Record<keyof SignedOutRoutes, () => ComponentType> = {
  home: () => require('../screens/entry/Welcome').WelcomeScreen,
  loginEmailPassword: () => require('../screens/entry/LoginEmailPassword').LoginEmailPasswordScreen,
  forgotlPassword: () => require('../screens/entry/ForgotPassword').ForgotPasswordScreen,
  signUp: () => require('../screens/entry/SignUp').SignUpScreen,
  signUpName: () => require('../screens/entry/SignUpName').SignUpNameScreen,
  'edit-address-screen': () => require('../components/EditAddress').EditAddressScreen,
  signUpPhoneNumber: () => require('../screens/entry/SignUpPhoneNumber').SignUpPhoneNumberScreen,
  signupConfirm: () => require('../screens/entry/SignUpConfirm').SignUpConfirmScreen,
  signUpBirthday: () => require('../screens/entry/SignUpBirthday').SignUpBirthdayScreen,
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
