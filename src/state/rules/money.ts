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

/** For components: new functions for each language, so that amounts are drawn again when it changes. */
export const useMoney = () =>
  moneyIn(useAppSelector((state) => state.internationalization.languages.activeLanguage));

/** For everything that isn't drawn. */
export const convertToCurrency = (amount: number | string, options?: AmountOptions) =>
  moneyIn(getCurrentLocale()).convertToCurrency(amount, options);
