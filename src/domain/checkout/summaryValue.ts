import type { SummaryValue } from './quoteSummary';
import type { CurrencyValue } from '@/domain/money';
import type { I18nText } from '@/domain/texts';

type Words = { i18n: (text: I18nText) => string; money: (amount: CurrencyValue) => string };

/** A value as the customer reads it. Nothing and zero aren't worth a row: they give an empty text. */
export const summaryValueText = (value: SummaryValue, { i18n, money }: Words): string => {
  if (typeof value === 'string') return i18n(value);
  if (typeof value === 'number') return value ? String(value) : '';
  const amount = Number(value?.value);
  // A word such as "Included" can have a currency too.
  if (typeof value?.value !== 'string' || (value.currency_code && !Number.isNaN(amount))) {
    return value && amount ? money(value) : '';
  }
  return [i18n(value.value), i18n(value.suffix)].filter(Boolean).join(' ');
};
