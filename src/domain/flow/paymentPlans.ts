import type { BillingOption } from '@/domain/payments';

/** Whether an offer says what it costs. */
export const isPayable = ({ data }: BillingOption) => data?.amount != null;

/** Puts an offer's figures into its description, each where the text names it. A sentence about one that it lacks is left out. */
export const describePlan = (
  template: string,
  { down_payment, instalments, amount, instalment_fee }: BillingOption['data'],
  money: (amount: number) => string,
) => {
  const figures = [
    ['{down_payment}', down_payment, money],
    ['{instalments}', instalments, String],
    ['{amount}', amount, money],
    ['{instalment_fee}', instalment_fee, money],
  ] as const;
  return template
    .split(/(?<=\.) /)
    .filter(
      (sentence) => !figures.some(([name, value]) => value == null && sentence.includes(name)),
    )
    .map((sentence) =>
      figures.reduce(
        // A function, since "$1" has a meaning in a replacement text.
        (text, [name, value, write]) => text.replace(name, () => write(value)),
        sentence,
      ),
    )
    .join(' ');
};
