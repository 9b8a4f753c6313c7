import { without } from './entries';
import { namedSlice } from '@/state/slice';
import type { CreditCard, ShoppingCart } from '@/domain/payments';

/** `totalPrice` until a screen sets it. Not 0: the price bar of a flow hides for a price of 0. */
export const noTotalPrice = 0.001;

const slice = namedSlice('payment', {
  shoppingCart: { id: 0, items: [] } as ShoppingCart,
  cardSelectedForPayment: null as CreditCard | null,
  paymentMethod: {} as { paymentCardId?: number },
  creditCards: [] as CreditCard[],
  inputCard: '',
  inputExpiry: '',
  inputCvc: '',
  totalPrice: noTotalPrice,
  /** The phone's wallet was asked to pay: the checkout must read what came of it. */
  successfulPayment: false,
});

export const updateShoppingCart = slice.set('updateShoppingCart', 'shoppingCart');
export const resetShoppingCart = slice.reset('resetShoppingCart', 'shoppingCart');
export const updateCardSelectedForPayment = slice.set(
  'updateCardSelectedForPayment',
  'cardSelectedForPayment',
);
export const updatePaymentCreditCards = slice.set('updatePaymentCreditCards', 'creditCards');
export const updateAllCreditCards = slice.set('updateAllCreditCards', 'creditCards');
export const deletePaymentCreditCard = slice.on(
  'deletePaymentCreditCard',
  (payment, { id }: Pick<CreditCard, 'id'>) => {
    payment.creditCards = without(payment.creditCards, id);
    if (payment.cardSelectedForPayment?.id === id) payment.cardSelectedForPayment = null;
  },
);
export const resetCreditCard = slice.reset('resetCreditCard', 'creditCards');
export const updateInputCard = slice.set('updateInputCard', 'inputCard');
export const updateInputExpiry = slice.set('updateInputExpiry', 'inputExpiry');
export const updateInputCvc = slice.set('updateInputCvc', 'inputCvc');
export const resetCardInputs = slice.reset(
  'resetCardInputs',
  'inputCard',
  'inputExpiry',
  'inputCvc',
);
export const updateTotalPrice = slice.set('updateTotalPrice', 'totalPrice');
export const resetTotalPrice = slice.reset('resetTotalPrice', 'totalPrice');
export const updateSuccessfulPayment = slice.set('updateSuccessfulPayment', 'successfulPayment');
export const resetSuccessfulPayment = slice.reset('resetSuccessfulPayment', 'successfulPayment');

export default slice.reducer;
