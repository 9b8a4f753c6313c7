import { text, type KeyEnd, type KeyStart } from '@/config/textKeys';
import type { TranslationKey } from '@/config/texts';
import type {
  ComponentDescriptor,
  ProductGroupConfig,
  ProductGroupScreens,
} from '@/domain/providers';

export const space = (height = 5): ComponentDescriptor => ({ type: 'spacer', height });

const point = (value: string): ComponentDescriptor[] => [
  { type: 'text', value, bullet: 'dot' },
  space(),
];

/** Points of a contract whose keys begin alike, each with room below it. */
export const terms = <Start extends string>(start: Start, ...ends: KeyEnd<Start>[]) =>
  ends.flatMap((end) => point(`i18n:${start}${end}`));

/** The same for keys that end in numbers from 1 on. */
export const numberedTerms = (start: KeyStart<'1'>, last: number) =>
  Array.from({ length: last }, (_, index) => point(`i18n:${start}${index + 1}`)).flat();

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
