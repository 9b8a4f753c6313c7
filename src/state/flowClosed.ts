import { resetAnswers } from './slices/answers';
import { resetApiResponse } from './slices/apiResponse';
import { resetNewPolicy } from './slices/newPolicy';
import { resetShoppingCart, resetSuccessfulPayment, resetTotalPrice } from './slices/payment';
import { updatePolicyDetails } from './slices/policies';
import { resetCrossSellList, resetCrossSellPurchaseList } from './slices/policy';
import { updateProductLineFlowSelected, updateProductSelected } from './slices/products';
import {
  resetIncomeProtectionQuestionnaire,
  resetLifeQuestionnaire,
  resetPandemicQuestionnaire,
  resetTravellerId,
  resetTravelQuestionnaire,
} from './slices/questionnaire';
import { resetStackNavigator } from './slices/ui';
import { store } from './store';

/** What the customer chose and answered for one quote. */
const quoteResets = [
  resetNewPolicy,
  resetLifeQuestionnaire,
  resetIncomeProtectionQuestionnaire,
  resetTravelQuestionnaire,
  resetPandemicQuestionnaire,
  resetTravellerId,
  resetShoppingCart,
  resetCrossSellList,
  resetCrossSellPurchaseList,
  resetStackNavigator,
  resetAnswers,
  resetSuccessfulPayment,
  resetTotalPrice,
];

/** A flow that begins again must not buy what was left in the cart before. The product stays chosen. */
export const resetQuote = () => {
  for (const reset of quoteResets) store.dispatch(reset());
};

/** However a customer leaves a flow, nothing of it may reach the next: it would be bought along with it. */
export const flowClosed = () => {
  resetQuote();
  store.dispatch(resetApiResponse());
  store.dispatch(updatePolicyDetails({}));
  store.dispatch(updateProductLineFlowSelected(null));
  store.dispatch(updateProductSelected(null));
};
