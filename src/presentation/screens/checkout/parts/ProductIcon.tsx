import { Icon } from '@/presentation/components/basics/Icon';
import { moderateScale } from '@/presentation/theme';
import type { IconName } from '@/presentation/assets/icons';
import { productIconOf } from '@/domain/checkout/products';
import { useAppSelector } from '@/state/hooks';

type ProductIconProps = { providerId: string; groupId?: string };

/** Hangs over the upper left corner of a policy's card. */
export const ProductIcon = ({ providerId, groupId }: ProductIconProps) => {
  const icon = useAppSelector((state) =>
    productIconOf(state.provider.provider, providerId, groupId),
  );
  return icon ? (
    <Icon
      // Configuration names only pictures that the app has.
      name={icon as IconName}
      width={80}
      height={55}
      resizeMode="contain"
      style={{ position: 'absolute', top: moderateScale(-20), left: moderateScale(5) }}
    />
  ) : null;
};
