import type { EditAddressParams } from '@/presentation/shared/address';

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

/** What every screen of a flow gets: leaves the flow and forgets what was chosen in it. */
export type Closable = { closeModalHandler: () => void };

/** Buying one product, from the introduction to the confirmation. */
export type FlowRoutes = {
  introduction: Closable;
  multi_providers_screen: Closable;
  insured_selection: Closable;
  /** `cache_id` names the questionnaire among the replies, and its answers. */
  questionnaire: Closable & { cache_id?: string; current_question?: number };
  binding_stop: Closable;
  calendar: Closable;
  'custom-screen': Partial<Closable> | undefined;
  quote: Closable;
  choose_your_payment_plan: Closable;
  'quote-summary': Closable;
  'finished-purchase': Closable;
  'life-us-stack': Closable;
  'travel-us-stack': Closable;
  'life-ca-stack': Closable;
  'travel-ca-stack': Closable;
  'property-us-stack': Closable;
};

export type FlowScreenProps<Route extends keyof FlowRoutes> = {
  route: { params: NonNullable<FlowRoutes[Route]> };
};
