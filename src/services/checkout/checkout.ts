import { PaymentService } from '../paymentService';
import { QuestionnaireService } from '../questionnaireService';
import { buyOnce, forgetPurchase, hasUnreadPurchase, readSettled } from './purchases';
import { QuoteSummaryService } from './quoteSummaryService';
import { FormatModalsJSON, whatIsNext, type Checkout } from '@/domain/checkout/chain';
import type { FinishedPurchase } from '@/domain/checkout/finishedPurchase';
import type { QuoteSummary } from '@/domain/checkout/quoteSummary';
import type { RootState } from '@/state/store';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

/** The route of the checkout, and where the store keeps its summary. */
export const screenName = 'quote-summary';

export const selectCheckout = ({ ui }: Pick<RootState, 'ui'>) =>
  // Nothing else is kept under this name.
  ui.stackNavigator[screenName] as Checkout | undefined;

/** What the main button does now. */
export const selectNextAction = (state: Pick<RootState, 'ui' | 'payment'>) =>
  whatIsNext(selectCheckout(state), hasUnreadPurchase(state.payment.shoppingCart.id));

export const isFinished = (cart: FinishedPurchase | QuoteSummary): cart is FinishedPurchase =>
  'payment_sucessfull' in cart;

/** Reads a cart with everything that has to be asked before it can be bought. It begins at the first step. */
export const readCheckout = async (cartId: number): Promise<FinishedPurchase | Checkout> => {
  const cart = await readSettled(cartId, () => QuoteSummaryService.retreive(cartId), isFinished);
  if (isFinished(cart)) {
    forgetPurchase(cartId);
    return cart;
  }
  const questionnaires = await Promise.all(
    (cart.questionnaires ?? []).map(QuestionnaireService.retreive),
  );
  forgetPurchase(cartId);
  return {
    ...cart,
    stack_navigator_name: screenName,
    main_button: { position_or_name_selected_modal: 0 },
    modals: new FormatModalsJSON(cart, questionnaires).execute(),
  };
};

const pauseBeforeRefusal = 1000;

/** Buys everything in a cart at once. The customer hears why something was refused when the cart is in sight again. */
export const buyByCard = async (cartId: number, card: number) => {
  const reply = await buyOnce(cartId, () =>
    PaymentService.purchaseShoppingCartByCard(cartId, card),
  );
  const [refusal] = reply?.fail ?? [];
  if (!refusal) return;
  const reason = refusal.error || strings('payment:failure');
  setTimeout(() => showDanger(reason), pauseBeforeRefusal);
};
