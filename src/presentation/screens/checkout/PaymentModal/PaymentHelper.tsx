import { Icon } from '../../../components/Icon';
import { Image } from '../../../components/Image';
import { colors } from '../../../theme';
import type { ImageName } from '../../../assets/images';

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
