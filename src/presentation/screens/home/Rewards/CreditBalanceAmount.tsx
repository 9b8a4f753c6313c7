import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';

type CreditBalanceAmountProps = {
  balance?: number;
  isFrench: boolean;
};

/** Dollars large, cents smaller. Screen readers read them as one amount. */
export const CreditBalanceAmount = ({ balance, isFrench }: CreditBalanceAmountProps) => {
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
    <View
      accessible
      aria-label={isFrench ? `${dollars},${cents} $` : `$${dollars}.${cents}`}
      style={{ flexDirection: 'row', alignItems: 'baseline' }}
    >
      {!isFrench && sign}
      <AppText fontSize={45} lightWeight>
        {dollars}
        {isFrench ? ',' : '.'}
      </AppText>
      <AppText fontSize={38} lightWeight>
        {cents}
      </AppText>
      {isFrench && sign}
    </View>
  );
};
