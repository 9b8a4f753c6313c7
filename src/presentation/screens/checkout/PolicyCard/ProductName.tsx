import { View } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { moderateScale } from '@/presentation/theme';
import { productNameOf } from '@/domain/checkout/products';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const mainName = { role: 'heading', 'aria-level': 2, mediumWeight: true, fontSize: 18 } as const;

type ProductNameProps = { providerId: string; productGroupsId: string[] };

/** The policy's main product, and below it what comes with it. */
export const ProductName = ({ providerId, productGroupsId }: ProductNameProps) => {
  const { i18n } = useTexts();
  const providers = useAppSelector((state) => state.provider.provider);
  return (
    <View style={{ rowGap: moderateScale(5) }}>
      {productGroupsId.map((groupId, place) => (
        <AppText key={groupId} {...(place ? { fontSize: 12 } : mainName)}>
          {i18n(productNameOf(providers, providerId, groupId))}
        </AppText>
      ))}
    </View>
  );
};
