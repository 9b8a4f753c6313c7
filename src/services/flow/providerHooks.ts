import { plugInOf, type SelectedPerson } from './plugIns';
import { PaymentService } from '@/services/api/paymentService';
import { insertAnswers } from '@/state/slices/answers';
import { updateShoppingCart } from '@/state/slices/payment';
import type { SelectedProduct } from '@/state/slices/products';
import { store } from '@/state/store';

/** Quotes what was chosen and puts it into the cart. What is in the cart already changes. */
export const generatePolicy = async () => {
  const { products, payment } = store.getState();
  const product = products.productSelected;
  const plugIn = plugInOf(product);
  const { items } = payment.shoppingCart;
  if (!plugIn) return;
  const policyId = await plugIn.quote(items[0]?.policy_id);
  if (!policyId) return;
  const cart = await PaymentService.createShoppingCart([policyId]);
  // The flow may have closed meanwhile: its cart must not wait in the next one.
  if (store.getState().products.productSelected === product) {
    store.dispatch(updateShoppingCart(cart));
  }
};

/** Prices for what was chosen. Rejects for a product that nobody can price. */
export const getPricingInterceptor = async (product: SelectedProduct) => {
  const plugIn = plugInOf(product);
  if (!plugIn) throw new Error('This product has no prices.');
  return plugIn.price();
};

type Selection = SelectedProduct & { selectedInsured: readonly SelectedPerson[] };

/** Before the choice of the insured counts, some products ask about it: then the popup goes on, or doesn't. */
export const onPressMainButtonInterceptor = ({
  selectedInsured,
  modalHandler,
  ...product
}: Selection & { modalHandler: () => void }) => {
  const isFamily = plugInOf(product)?.isFamily;
  const stopMainButtonExecution = isFamily?.(selectedInsured) ?? false;
  if (stopMainButtonExecution) modalHandler();
  else if (isFamily) store.dispatch(insertAnswers({ code: 'family', answers: false }));
  return { stopMainButtonExecution };
};
