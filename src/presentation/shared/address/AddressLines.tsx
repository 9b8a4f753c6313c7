import { View } from 'react-native';
import { addressLinesOf } from '@/domain/addresses';
import { AppText, type AppTextProps } from '@/presentation/components/basics/AppText';

type AddressLinesProps = Pick<AppTextProps, 'fontSize' | 'lineHeight' | 'color'> & {
  address: Parameters<typeof addressLinesOf>[0];
  /** Between the apartment and the street; ", " by default. */
  afterUnit?: string;
};

/** An address in three lines: street, city and province, postal code. */
export const AddressLines = ({ address, afterUnit, ...look }: AddressLinesProps) => (
  <View>
    {addressLinesOf(address, afterUnit).map((line, index) => (
      <AppText key={index} fontSize={14} lineHeight={22} {...look}>
        {line}
      </AppText>
    ))}
  </View>
);
