import { useAppSelector } from '@/state/hooks';
import { getCurrentLocale } from '@/state/translation';
import { currencyOf, currencyText, splitAmount, type AmountOptions } from '@/domain/money';
import type { LocalizedText } from '@/domain/texts';

const moneyIn = (locale: string) => {
  const split = (text: string) => splitAmount(text, locale.slice(0, 2) as keyof LocalizedText);
  return {
    convertToCurrency: (amount: number | string, options?: AmountOptions) =>
      currencyText(amount, locale, options),
    getDefaultCurrency: () => currencyOf(locale),
    getCurrencyBasePortion: (text: string) => split(text).base,
    getDecimalSeparator: () => split('').separator,
    getCurrencyDecimalPortion: (text: string) => split(text).decimals,
  };
};

/** Money formatting for components. Re-renders when the language changes. */
export const useMoney = () =>
  moneyIn(useAppSelector((state) => state.internationalization.languages.activeLanguage));

/** Formats an amount in the active locale, outside components. */
export const convertToCurrency = (amount: number | string, options?: AmountOptions) =>
  moneyIn(getCurrentLocale()).convertToCurrency(amount, options);
