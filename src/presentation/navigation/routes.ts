import type { RouteProp } from '@react-navigation/native';
import type { CheckoutRoutes } from './checkoutRoutes';
import type { ProductStack } from '@/domain/productLines';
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

type BuyingRoutes = CheckoutRoutes & Record<ProductStack, undefined>;

/** Buying one product, from the introduction to the confirmation. */
export type FlowRoutes = BuyingRoutes & {
  introduction: undefined;
  multi_providers_screen: undefined;
  insured_selection: undefined;
  /** `cache_id` names the questionnaire among the replies, and its answers. */
  questionnaire: { cache_id?: string; current_question?: number } | undefined;
  binding_stop: undefined;
  calendar: undefined;
  'custom-screen': undefined;
  quote: undefined;
  choose_your_payment_plan: undefined;
};

/** The routes around a product's own stack that its screens lead to. */
export type ProductExitRoutes = Pick<FlowRoutes, 'quote-summary'> & TabRoutes;

export type FlowScreenProps<Route extends keyof FlowRoutes> = {
  route: RouteProp<FlowRoutes, Route>;
};
