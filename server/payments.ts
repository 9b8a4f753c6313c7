import type { CreditCard } from '../src/domain/payments';
import { dayjs } from '../src/domain/dates';
import { cents } from '../src/domain/money';
import { keep, listOf, newId, type Account } from './accounts';
import type { Fault } from './faults';
import { providers } from './products';
import type { Quote } from './quotes';

/** What was charged for a policy, and to which card: none is needed where the customer's credits pay it all. */
export type Payment = {
  id: number;
  policy_id: number;
  amount: number;
  credits: number;
  day: string;
  card?: CreditCard;
};

export const paymentsOf = (account: Account) => listOf<Payment>(account, 'payments');

const instalments = 10;
const instalmentFee = 3;

type PaymentPlan = { due: number; monthly?: number; instalments?: number; instalmentFee?: number };

/** What is due at the purchase, and what every month after it, where there are months to pay. */
export const planOf = (quote: Quote): PaymentPlan => {
  const total = cents(quote.premium + quote.tax_amount);
  if (quote.billing === 'RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE') {
    const share = cents(total / (instalments + 2));
    return {
      due: cents(total - share * instalments),
      monthly: cents(share + instalmentFee),
      instalments,
      instalmentFee,
    };
  }
  return { due: total, monthly: providers[quote.provider]?.monthly ? total : undefined };
};

export const nextPayment = (account: Account, quote: Quote) => {
  const { monthly } = planOf(quote);
  const last = paymentsOf(account)
    .filter(({ policy_id }) => policy_id === quote.id)
    .at(-1);
  if (!monthly || !last) return undefined;
  return { amount: monthly, day: dayjs(last.day).add(1, 'month').format('YYYY-MM-DD') };
};

/** How much of an amount the customer's credits pay. */
export const creditsFor = ({ user }: Account, due: number) => Math.min(user.credit_balance, due);

/** The card that payment services keep for trying out a refusal ends so. */
export const isRefused = (card?: CreditCard) => card?.last4 === '0002';

const refusalOf = (card: CreditCard | undefined, { provider }: Quote, fault?: Fault) => {
  if (fault?.kind === 'refusePayment' && (fault.provider ?? provider) === provider) {
    return fault.text ?? 'Your card was declined.';
  }
  if (!card) return 'Please choose how you want to pay.';
  return isRefused(card) ? 'Your card was declined.' : undefined;
};

/** Charges what is due for one policy. Gives the payment, or the reason why there is none. */
export const charge = (account: Account, quote: Quote, card?: CreditCard, fault?: Fault) => {
  const { due } = planOf(quote);
  const credits = creditsFor(account, due);
  const amount = cents(due - credits);
  const error = amount > 0 ? refusalOf(card, quote, fault) : undefined;
  quote.payment_failure = error !== undefined;
  if (error !== undefined) return { error };
  account.user.credit_balance = cents(account.user.credit_balance - credits);
  const payment: Payment = {
    id: newId(),
    policy_id: quote.id,
    amount,
    credits,
    day: dayjs().format('YYYY-MM-DD'),
    card,
  };
  return { payment: keep(account, 'payments', payment) };
};
