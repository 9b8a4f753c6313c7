import { text, type KeyEnd } from '../textKeys';
import type { TranslationKey } from '../texts';
import type {
  ComponentDescriptor,
  ProductGroupConfig,
  ProductGroupScreens,
} from '@/domain/providers';

export const space = (height = 5): ComponentDescriptor => ({ type: 'spacer', height });

/** Points of a contract whose keys begin alike, each with room below it. */
export const terms = <Start extends string>(start: Start, ...ends: KeyEnd<Start>[]) =>
  ends.flatMap((end): ComponentDescriptor[] => [
    { type: 'text', value: `i18n:${start}${end}`, bullet: 'dot' },
    space(),
  ]);

type ProductRow = {
  name: TranslationKey;
  icon: string;
  /** Product line, "#" and flow: where to buy it again. */
  route?: string;
};

/** A product that comes up in carts but has neither terms nor a banner of its own. */
export const bareProduct = ({ name, icon, route }: ProductRow): ProductGroupConfig => ({
  product_group_name: text(name),
  icon_name: icon,
  ...(route && { route_name: route }),
});

export const product = ({
  terms: components,
  screens,
  ...row
}: ProductRow & {
  terms?: ComponentDescriptor[];
  /** Of a flow that configuration drives. */
  screens?: ProductGroupScreens;
}): ProductGroupConfig => ({
  ...bareProduct(row),
  screen: {
    ...screens,
    quote_summary: {
      terms_and_conditions: { title: text(row.name), ...(components && { components }) },
    },
    finished_purchase: {
      banner: {
        title: text('policy_invite:p:life_invite_text'),
        footer_text: text('policy_invite:p:finetext'),
      },
    },
  },
});
