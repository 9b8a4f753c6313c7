import { useCurrency } from '@/presentation/hooks/useCurrency';
import type { SummaryValue } from '@/domain/checkout/quoteSummary';
import { summaryValueText } from '@/domain/checkout/summaryValue';
import { useTexts } from '@/state/translation';

/** The values of a summary in the customer's language. */
export const useSummaryText = () => {
  const { i18n } = useTexts();
  const Currency = useCurrency();
  return (value: SummaryValue) =>
    summaryValueText(value, { i18n, money: (currency) => Currency.format({ currency }) });
};
