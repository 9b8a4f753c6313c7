import { text, type KeyStart } from '@/config/textKeys';
import type { TranslationKey } from '@/config/texts';
import type {
  FlowAction,
  LegacyFlowLink,
  MinimumBuild,
  MultiProductGroupCard,
  MultiProvidersScreenConfig,
  ProductIntroductionScreenConfig,
  ProductLineConfig,
  ProductLineFlowConfig,
} from '@/domain/productLines';

const anyBuild: MinimumBuild = { ios: '1', android: '1' };

const tabs = {
  LIFE_INSURANCE: { icon: 'homelifeinsurance', title: text('toptab:p:life') },
  TRAVEL_INSURANCE: { icon: 'travelinsurance', title: text('toptab:p:travel') },
  PROPERTY_INSURANCE: { icon: 'propertyinsurance', title: text('toptab:p:property') },
  MOBILITY_INSURANCE: { icon: 'mobilityinsurance', title: text('toptab:p:mobility') },
} satisfies Record<ProductLineConfig['id'], object>;

/** A tab of the home screen. */
export const line = (
  id: ProductLineConfig['id'],
  product_line_flows: ProductLineFlowConfig[],
  min_build_version = anyBuild,
): ProductLineConfig => ({
  id,
  ...tabs[id],
  is_coming_soon: false,
  min_build_version,
  product_line_flows,
});

/** A tab that is only announced. */
export const lineComingSoon = (id: ProductLineConfig['id']): ProductLineConfig => ({
  id,
  ...tabs[id],
  is_coming_soon: true,
  product_line_flows: [],
});

type Introduction = Pick<ProductIntroductionScreenConfig, 'title' | 'description' | 'notes'>;

/** Most products name the three texts of their introduction alike. */
export const introduction = (
  stem: KeyStart<':p:title'> & KeyStart<':p:description'> & KeyStart<':p:notes'>,
): Introduction => ({
  title: `i18n:${stem}:p:title`,
  description: `i18n:${stem}:p:description`,
  notes: `i18n:${stem}:p:notes`,
});

/** A product of an insurer, and the configured screen where buying it begins, if it has one. */
export const product = (provider: string, group: string, screen_name?: string): FlowAction => ({
  next_screen: {
    ...(screen_name && { screen_name }),
    params: { 'provider-id': provider, 'product-group-id': group },
  },
});

type FlowRow = {
  id: string;
  icon: string;
  title: TranslationKey;
  introduction: Introduction;
  /** Flows with several products ask which one instead. */
  opens: FlowAction | MultiProvidersScreenConfig;
  legacy_v2?: LegacyFlowLink;
  min_build_version?: MinimumBuild;
};

export const flow = ({
  title,
  introduction: texts,
  opens,
  min_build_version = anyBuild,
  ...row
}: FlowRow): ProductLineFlowConfig => {
  const choice = 'components' in opens ? opens : undefined;
  const action = 'components' in opens ? screen('multi_providers_screen') : opens;
  return {
    ...row,
    title: text(title),
    is_hidden: false,
    is_eligible: true,
    min_build_version,
    screens: {
      product_introduction_screen: {
        image: row.icon,
        ...texts,
        buttom: { title: text('home:button:get_quote'), actions: [action] },
      },
      ...(choice && { multi_providers_screen: choice }),
    },
  };
};

const screen = (screen_name: string): FlowAction => ({ next_screen: { screen_name } });

/** Not on the home screen, but a link can still open its introduction. */
export const hidden = ({ min_build_version, ...config }: ProductLineFlowConfig) => ({
  ...config,
  is_hidden: true,
  is_eligible: false,
});

/** A product that the agency plans: it has no screens yet. */
export const planned = (
  id: string,
  icon: string,
  title: TranslationKey,
): ProductLineFlowConfig => ({
  id,
  icon,
  title: text(title),
  is_hidden: true,
  is_eligible: false,
});

type CardRow = {
  title: TranslationKey;
  description: TranslationKey;
  footer?: [title: TranslationKey, description: TranslationKey];
  opens: FlowAction;
  legacy_v2?: LegacyFlowLink;
  isRecommened?: boolean;
};

/** One of the products to choose from. */
export const card = ({
  title,
  description,
  footer,
  opens,
  ...row
}: CardRow): MultiProductGroupCard => ({
  ...row,
  title: text(title),
  description: text(description),
  ...(footer && {
    footer: { left: { title: text(footer[0]), description: text(footer[1]) }, right: {} },
  }),
  actions: [opens],
});
