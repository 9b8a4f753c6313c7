import { View } from 'react-native';
import { AppText } from './AppText';
import { splitCents, useCurrency } from '@/presentation/hooks/useCurrency';
import { colors, moderateScale } from '@/presentation/theme';
import type { CurrencyValue } from '@/domain/money';

type TextPriceProps = { currency: CurrencyValue; font?: { size?: number; color?: string } };

/** An amount with large dollars and small cents. */
export const TextPrice = ({
  currency,
  font: { size = 27, color = colors.white } = {},
}: TextPriceProps) => {
  const Currency = useCurrency();
  const [dollars, cents] = splitCents(
    Currency.format({ currency, locale: currency.locale || undefined }),
  );
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <AppText lightWeight fontSize={size} color={color}>
        {dollars}
      </AppText>
      <View style={{ marginBottom: moderateScale(-7) }}>
        <AppText lightWeight fontSize={0.6 * size} color={color}>
          {cents}
        </AppText>
      </View>
    </View>
  );
};
