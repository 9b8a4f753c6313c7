import type { PersonPricing, PriceItem } from '../../src/domain/pricing';
import type { Customer } from './journey';

/** What the reply has in place of a price's own fields. Null is how the server leaves a value out. */
type Damage = { [Field in keyof PriceItem]?: PriceItem[Field] | null };

/** Changes the agency's next prices for "travel", "travel/msh" or another product. Account holders are 0. */
export const damagePrices = (
  { fault }: Pick<Customer, 'fault'>,
  product: string,
  damage: (item: PriceItem, personId: number) => Damage,
) =>
  fault(`/policies/${product}/pricing/quote`, 'odd', {
    reply: (prices: PersonPricing[]) =>
      prices.map(({ pricing, ...entry }) => ({
        ...entry,
        pricing: pricing.map((item) => ({ ...item, ...damage(item, Number(entry.personId)) })),
      })),
  });
