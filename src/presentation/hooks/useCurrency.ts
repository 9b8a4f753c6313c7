import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';
import type { CurrencyValue } from '@/domain/money';

/** Making a formatter takes longer than drawing the amount. */
const formatters = new Map<string, Intl.NumberFormat>();
const formatterOf = (locale: string | undefined, currency: string) => {
  const name = `${locale} ${currency}`;
  const formatter =
    formatters.get(name) ?? new Intl.NumberFormat(locale, { style: 'currency', currency });
  formatters.set(name, formatter);
  return formatter;
};

/** The cents of an amount, with the sign before them and what follows. */
const cents = /[.,]\d{1,2}(?!\d)/;

export const splitCents = (text: string) => {
  const start = text.search(cents);
  return start < 0 ? [text, ''] : [text.slice(0, start), text.slice(start)];
};

export const formatAmount = (
  { value, currency_code, locale: own, hidden_decimal }: CurrencyValue = {},
  locale?: string,
) => {
  const amount = Number(value || 0);
  if (Number.isNaN(amount)) return String(value);
  try {
    // The layout may follow the value's own language, but what a dollar is depends on where the customer lives.
    const code = currency_code || (locale === 'en-US' ? 'USD' : 'CAD');
    const text = formatterOf(own || locale, code).format(amount);
    return hidden_decimal ? text.replace(cents, '').trim() : text;
  } catch {
    // A locale or currency that the phone doesn't know must not hide the amount.
    return String(value ?? '');
  }
};

/** Amounts of the server as the customer reads them, drawn again when the language changes. */
export const useCurrency = () => {
  const { i18n } = useTexts();
  const activeLocale = useAppSelector(
    (state) => state.internationalization.languages.activeLanguage,
  );
  return {
    format: ({
      currency,
      locale = activeLocale,
    }: {
      currency?: CurrencyValue;
      locale?: string;
    }) => {
      const suffix = i18n(currency?.suffix);
      return formatAmount(currency, locale) + (suffix && ` ${suffix}`);
    },
  };
};
