import { resetAnswers } from '@/state/slices/answers';
import { resetApiResponse } from '@/state/slices/apiResponse';
import { resetNewPolicy } from '@/state/slices/newPolicy';
import { resetShoppingCart, resetSuccessfulPayment, resetTotalPrice } from '@/state/slices/payment';
import { updatePolicyDetails } from '@/state/slices/policies';
import { resetCrossSellList, resetCrossSellPurchaseList } from '@/state/slices/policy';
import { updateProductLineFlowSelected, updateProductSelected } from '@/state/slices/products';
import { resetLifeQuestionnaire } from '@/state/slices/questionnaire';
import { resetStackNavigator } from '@/state/slices/ui';
import { store } from '@/state/store';

/** However a customer leaves a quote, nothing of it may reach the next: it would be bought along with it. */
export const resetFlow = () => {
  for (const action of [
    resetLifeQuestionnaire(),
    resetNewPolicy(),
    updatePolicyDetails({}),
    updateProductLineFlowSelected(null),
    updateProductSelected(null),
    resetShoppingCart(),
    resetCrossSellList(),
    resetCrossSellPurchaseList(),
    resetStackNavigator(),
    resetAnswers(),
    resetApiResponse(),
    resetSuccessfulPayment(),
    resetTotalPrice(),
  ]) {
    store.dispatch(action);
  }
};
