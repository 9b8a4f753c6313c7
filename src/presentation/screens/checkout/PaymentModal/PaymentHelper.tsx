import { Icon } from '@/presentation/components/basics/Icon';
import { Image } from '@/presentation/components/basics/Image';
import { colors } from '@/presentation/theme';
import type { ImageName } from '@/presentation/assets/images';

const logos: Partial<Record<string, ImageName>> = {
  Visa: 'visalogo',
  MasterCard: 'mastercardlogo',
  'American Express': 'amexlogo',
};
const size = { width: 42, height: 20 };

export const PaymentHelper = {
  renderCreditCardBlackLogo: (brand?: string) => {
    const logo = logos[brand ?? ''];
    return logo ? (
      <Image name={logo} {...size} resizeMode="contain" aria-label={brand} />
    ) : (
      <Icon
        name="creditcard"
        {...size}
        resizeMode="contain"
        color={colors.black}
        aria-label={brand}
      />
    );
  },
};
