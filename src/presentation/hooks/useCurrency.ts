import { currencyFormatter, type CurrencyValue } from '@/domain/money';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Matches the decimal separator and the cents. */
const cents = /[.,]\d{1,2}(?!\d)/;

/** Splits a formatted amount before its decimal separator: "$12.50" gives "$12" and ".50". */
export const splitCents = (text: string) => {
  const start = text.search(cents);
  return start < 0 ? [text, ''] : [text.slice(0, start), text.slice(start)];
};

/** Formats an amount as currency, in the amount's own locale if it has one. */
export const formatAmount = (
  { value, currency_code, locale: own, hidden_decimal }: CurrencyValue = {},
  locale?: string,
) => {
  const amount = Number(value || 0);
  if (Number.isNaN(amount)) return String(value);
  try {
    // The default currency follows the customer's locale, even if the amount has a locale of its own.
    const code = currency_code || (locale === 'en-US' ? 'USD' : 'CAD');
    const text = currencyFormatter(own || locale, code).format(amount);
    return hidden_decimal ? text.replace(cents, '').trim() : text;
  } catch {
    // A locale or currency that the phone doesn't know must not hide the amount.
    return String(value ?? '');
  }
};

/** Returns `format`, which formats an amount and its suffix in the active language. Re-renders when that changes. */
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
