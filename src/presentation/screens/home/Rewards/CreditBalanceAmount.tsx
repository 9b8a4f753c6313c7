import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';

type CreditBalanceAmountProps = {
  balance?: number;
  /** French writes the sign after the amount. */
  isDollarLast: boolean;
};

/** Dollars large, cents smaller. */
export const CreditBalanceAmount = ({ balance, isDollarLast }: CreditBalanceAmountProps) => {
  // Some replies have the amount as a text.
  const [dollars, cents] = Number(balance || 0)
    .toFixed(2)
    .split('.');
  const sign = (
    <AppText fontSize={45} lightWeight style={{ marginLeft: 5 }}>
      $
    </AppText>
  );
  return (
    <View style={{ flexDirection: 'row', alignItems: 'baseline' }}>
      {!isDollarLast && sign}
      <AppText fontSize={45} lightWeight>
        {dollars}.
      </AppText>
      <AppText fontSize={38} lightWeight>
        {cents}
      </AppText>
      {isDollarLast && sign}
    </View>
  );
};
