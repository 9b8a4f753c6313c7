import type { BillingOption } from '@/domain/payments';

/** Whether an offer says what it costs, now and each month. */
export const isPayable = ({ data }: BillingOption) =>
  data?.amount != null && (!data.is_recurring || data.down_payment != null);

/** Puts an offer's figures into its description, each where the text names it. */
export const describePlan = (
  template: string,
  { down_payment, instalments, amount, instalment_fee }: BillingOption['data'],
  money: (amount: number) => string,
) =>
  (
    [
      ['{down_payment}', down_payment, money],
      ['{instalments}', instalments, String],
      ['{amount}', amount, money],
      ['{instalment_fee}', instalment_fee, money],
    ] as const
  ).reduce(
    // A function, since "$1" has a meaning in a replacement text.
    (text, [name, value, write]) => text.replace(name, () => (value == null ? name : write(value))),
    template,
  );
