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
  updateReplacementPolicyAnswer,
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
  () => updateReplacementPolicyAnswer([]),
  resetShoppingCart,
  resetCrossSellList,
  resetCrossSellPurchaseList,
  resetStackNavigator,
  resetAnswers,
  resetSuccessfulPayment,
  resetTotalPrice,
];

/** Clears the quote and the cart, so that a restarted flow can't buy leftovers. The product stays selected. */
export const resetQuote = () => {
  for (const reset of quoteResets) store.dispatch(reset());
};

/** Clears everything a flow stored, or leftovers would be bought with the next product. Home calls it on every way out. */
export const flowClosed = () => {
  resetQuote();
  store.dispatch(resetApiResponse());
  store.dispatch(updatePolicyDetails({}));
  store.dispatch(updateProductLineFlowSelected(null));
  store.dispatch(updateProductSelected(null));
};
