import type { EditAddressParams } from '../components/EditAddress';

/** The signed-out area, in the order of its navigator. Names are also what analytics calls the screens. */
export type SignedOutRoutes = {
  home: undefined;
  loginEmailPassword: undefined;
  forgotlPassword: undefined;
  signUp: undefined;
  signUpName: { isNavigationGoBackResetSignUp?: boolean } | undefined;
  'edit-address-screen': EditAddressParams;
  signUpPhoneNumber: undefined;
  signupConfirm: undefined;
  signUpBirthday: undefined;
};

/** The signed-in area's tabs. */
export type TabRoutes = {
  'tab-home': undefined;
  'tab-claims': undefined;
  'tab-my-policies': undefined;
  'tab-contact': undefined;
  'tab-profile': undefined;
};

export type HomeRoutes = { products: undefined };
