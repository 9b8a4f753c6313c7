import { AppText } from './AppText';
import { splitCents, useCurrency } from '@/presentation/hooks/useCurrency';
import { colors } from '@/presentation/theme';
import type { CurrencyValue } from '@/domain/money';

type TextPriceProps = { currency: CurrencyValue; font?: { size?: number; color?: string } };

/** A total with large dollars and small cents. It is one text, so that screen readers read one amount. */
export const TextPrice = ({
  currency,
  font: { size = 27, color = colors.white } = {},
}: TextPriceProps) => {
  const Currency = useCurrency();
  const [dollars, cents] = splitCents(
    Currency.format({ currency, locale: currency.locale || undefined }),
  );
  return (
    <AppText aria-live="polite" lightWeight fontSize={size} color={color}>
      {dollars}
      <AppText lightWeight fontSize={0.6 * size} color={color}>
        {cents}
      </AppText>
    </AppText>
  );
};
