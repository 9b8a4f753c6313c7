import { Icon } from '@/presentation/components/basics/Icon';
import { Image } from '@/presentation/components/basics/Image';
import type { ImageName } from '@/presentation/assets/images';

/** `badge` is the small framed logo, `black` the plain one, `major` the framed one of the three big brands only. */
type Logos = { badge: ImageName; black?: ImageName; major?: ImageName };

/** By the brand's name in lower case. */
const brands: Partial<Record<string, Logos>> = {
  visa: { badge: 'paymentvisa', major: 'paymentvisa', black: 'visalogo' },
  mastercard: { badge: 'paymentmastercard', major: 'paymentmastercard', black: 'mastercardlogo' },
  'american express': {
    badge: 'paymentamericanexpress',
    major: 'paymentamericanexpress',
    black: 'amexlogo',
  },
  'diners club': { badge: 'paymentdinersclub' },
  discover: { badge: 'paymentdiscover' },
};

type CardBrandLogoProps = {
  brand?: string;
  variant?: keyof Logos;
  width: number;
  height: number;
  /** Tints the generic card icon. */
  color?: string;
  /** Renders nothing in place of the generic card icon. */
  hideGeneric?: boolean;
};

/** The logo of a card's brand, or a generic card icon if the brand has none in this variant. */
export const CardBrandLogo = ({
  brand,
  variant = 'badge',
  color,
  hideGeneric,
  ...size
}: CardBrandLogoProps) => {
  const logo = brands[brand?.toLowerCase() ?? '']?.[variant];
  if (!logo && hideGeneric) return null;
  return logo ? (
    <Image name={logo} {...size} resizeMode="contain" aria-label={brand} />
  ) : (
    <Icon name="creditcard" {...size} resizeMode="contain" color={color} aria-label={brand} />
  );
};
