import type { I18nText, LocalizedText } from './texts';

/** An amount as the agency's server sends it. */
export type CurrencyValue = {
  value?: number | string | null;
  suffix?: I18nText;
  currency_code?: string | null;
  locale?: string | null;
  hidden_decimal?: boolean | null;
};

export type AmountOptions = {
  minimumFractionDigits?: number;
  maximumFractionDigits?: number;
  noDollarSign?: boolean;
};

/** To the whole cent: 45.1 less 30.05 would be 15.050000000000004. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;

/** Canadian dollars for the Canadian locales, otherwise US dollars. */
export const currencyOf = (locale: string) => (locale.endsWith('-CA') ? 'CAD' : 'USD');

const formatters = new Map<string, Intl.NumberFormat>();

/** Cached, because creating an `Intl.NumberFormat` is slow and a price list formats dozens of amounts. */
export const currencyFormatter = (
  locale: string | undefined,
  currency: string,
  minimumDigits?: number,
  maximumDigits?: number,
) => {
  const name = [locale, currency, minimumDigits, maximumDigits].join();
  const formatter =
    formatters.get(name) ??
    new Intl.NumberFormat(locale, {
      style: 'currency',
      currency,
      minimumFractionDigits: minimumDigits,
      maximumFractionDigits: maximumDigits,
    });
  formatters.set(name, formatter);
  return formatter;
};

/** "$1,234.50", or "1 234,50 $" in French. An amount that is a text already stays as it is. */
export const currencyText = (
  amount: number | string,
  locale: string,
  { minimumFractionDigits = 2, maximumFractionDigits = 2, noDollarSign }: AmountOptions = {},
) => {
  const text =
    typeof amount === 'string'
      ? amount
      : currencyFormatter(
          locale,
          currencyOf(locale),
          Math.min(minimumFractionDigits, maximumFractionDigits),
          maximumFractionDigits,
        ).format(amount);
  return noDollarSign ? text.replace('$', '') : text;
};

/** Matches each digit that a thousands comma should follow. */
export const REGEX_US_CURRENCY = /\d(?=(\d{3})+\.)/g;

/** Formats US dollars whatever the language, adding thousands commas where the platform left none. */
export const formatToCurrency = (amount: number) =>
  currencyText(amount, 'en-US').replace(REGEX_US_CURRENCY, '$&,');

/** Price bars draw dollars large and cents small: the two sides of the first decimal sign or blank. */
export const splitAmount = (text: string, language: keyof LocalizedText) => {
  const [base = '', decimals] = text.split(language === 'fr' ? ',' : /[.\s]/);
  return { base, separator: language === 'fr' ? ',' : '.', decimals };
};
