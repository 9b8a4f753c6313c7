import { CardBrandLogo } from '@/presentation/shared/cards/CardBrandLogo';
import { colors } from '@/presentation/theme';

export const PaymentHelper = {
  renderCreditCardBlackLogo: (brand?: string) => (
    <CardBrandLogo brand={brand} variant="black" width={42} height={20} color={colors.black} />
  ),
};
