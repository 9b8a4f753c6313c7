import {
  buyOnce,
  costOfUnread,
  hasUnreadPurchase,
  isRefused,
  readSettled,
  type Outcome,
} from './purchases';
import { QuoteSummaryService } from './quoteSummaryService';
import { loads } from '@/services/account/accountLoads';
import { PaymentService } from '@/services/api/paymentService';
import { PolicyService } from '@/services/api/policyService';
import { QuestionnaireService } from '@/services/api/questionnaireService';
import { FormatModalsJSON, whatIsNext, type Checkout } from '@/domain/checkout/chain';
import { isFinished, type FinishedPurchase } from '@/domain/checkout/finishedPurchase';
import {
  costOf,
  countUnpaid,
  coverOf,
  dueOf,
  type QuoteSummary,
} from '@/domain/checkout/quoteSummary';
import type { PersonId } from '@/domain/people';
import { readIfPossible, usable } from '@/services/http/httpClient';
import { noTotalPrice, updateTotalPrice } from '@/state/slices/payment';
import { store, type RootState } from '@/state/store';
import { showDanger } from '@/state/toast';
import { strings } from '@/state/translation';

/** The route of the checkout, and where the store keeps its summary. */
export const screenName = 'quote-summary';

export const selectCheckout = ({ ui }: Pick<RootState, 'ui'>) => ui.stackNavigator[screenName];

/** What the customer sees as due now. */
export const selectDue = (state: Pick<RootState, 'ui'>) => {
  const checkout = selectCheckout(state);
  return checkout && dueOf(checkout);
};

/** What the main button does now. */
export const selectNextAction = (state: Pick<RootState, 'ui' | 'payment'>) =>
  whatIsNext(selectCheckout(state), hasUnreadPurchase(state.payment.shoppingCart.id));

/** A purchase reports `totalPrice` as its revenue. Most flows never set it, so it becomes what the cart cost. */
export const keepRevenue = (cartId: number) => {
  const cost = costOfUnread(cartId);
  const isMissing = store.getState().payment.totalPrice === noTotalPrice;
  if (isMissing && cost !== undefined) store.dispatch(updateTotalPrice(cost));
};

/** The questions name whom they are about, and an agent may have added somebody together with the cart. */
const ensurePeople = async ({ questionnaires = [] }: QuoteSummary) => {
  const { travellersOnAccount } = store.getState().travellers;
  const isKnown = (personId?: PersonId | null) =>
    !personId || travellersOnAccount.some(({ id }) => id === personId);
  if (!questionnaires.every(({ traveller_id }) => isKnown(traveller_id))) await loads.travellers();
};

const readNow = async (cartId: number): Promise<FinishedPurchase | Checkout> => {
  const cart = await QuoteSummaryService.retreive(cartId);
  if (isFinished(cart)) return cart;
  const [questionnaires] = await Promise.all([
    Promise.all((cart.questionnaires ?? []).map(QuestionnaireService.retreive)),
    ensurePeople(cart),
  ]);
  return {
    ...cart,
    stack_navigator_name: screenName,
    main_button: { position_or_name_selected_modal: 0 },
    modals: new FormatModalsJSON(cart, questionnaires).execute(),
  };
};

/**
 * Reads a cart with everything that has to be asked before it can be bought. It begins at the first step. Gives nothing
 * while nobody can tell yet what came of a purchase.
 */
export const readCheckout = (cartId: number) => readSettled(cartId, () => readNow(cartId));

/**
 * Switches the automatic renewal of a policy in the cart, and gives what it is then. If the reply gets lost, the cart tells
 * whether it was switched.
 */
export const switchAutoRenew = async (policyId: number, isWanted: boolean) => {
  try {
    const { auto_renew = isWanted } = await PolicyService.autorenew(policyId, isWanted);
    return auto_renew;
  } catch (error) {
    if (isRefused(error)) throw error;
    const { id } = store.getState().payment.shoppingCart;
    const cart = await readIfPossible(() => QuoteSummaryService.retreive(id));
    const policy =
      cart && !isFinished(cart) && cart.policies?.find((each) => each.policyId === policyId);
    if (!policy || policy.autoRenew.status !== isWanted) throw error;
    return isWanted;
  }
};

/** An agent can change a cart while the customer looks at it, and another phone can pay for it. */
const isAsSeen = async (cartId: number, amount?: number, seen?: QuoteSummary) => {
  // Nothing is sold without a price.
  const cart = await usable(
    QuoteSummaryService.retreive(cartId),
    (reply) => isFinished(reply) || dueOf(reply) !== undefined,
  );
  if (isFinished(cart)) return false;
  const isSame = dueOf(cart) === amount && (!seen || coverOf(cart) === coverOf(seen));
  if (!isSame) showDanger(strings('quote_summary:p:price_changed'));
  return isSame;
};

/** Buys a cart for the amount that the customer has seen, or not at all. */
export const buyFor = <Reply>(
  amount: number | undefined,
  cartId: number,
  send: () => Promise<Reply>,
  outcomeOf: (reply: Reply) => Outcome,
) => {
  const seen = selectCheckout(store.getState());
  return buyOnce(cartId, {
    costBefore: seen && costOf(seen),
    isAsSeen: () => isAsSeen(cartId, amount, seen),
    send,
    outcomeOf,
  });
};

const pauseBeforeRefusal = 1000;

/** Buys everything in a cart at once. The customer hears why something was refused when the cart is in sight again. */
export const buyByCard = async (amount: number | undefined, cartId: number, card: number) => {
  const seen = selectCheckout(store.getState());
  const reply = await buyFor(
    amount,
    cartId,
    () => PaymentService.purchaseShoppingCartByCard(cartId, card),
    ({ fail }) => {
      if (!fail?.length) return { state: 'accepted' };
      const isPartly = seen && fail.length < countUnpaid(seen);
      return { state: isPartly ? 'partly accepted' : 'refused', refusals: fail.length };
    },
  );
  const [refusal] = reply?.fail ?? [];
  if (!refusal) return;
  const reason = refusal.error || strings('payment:failure');
  setTimeout(() => showDanger(reason), pauseBeforeRefusal);
};
