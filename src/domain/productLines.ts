import type { FlowType } from './flowTypes';
import type { I18nText } from './texts';

/** One step of a configured list, such as what a screen's main button does. */
export type FlowAction = {
  next_screen?: {
    screen_name?: string;
    params?: { 'provider-id'?: string; 'product-group-id'?: string; cache_id?: string };
  };
  /** All are sent at once. */
  api_request?: ApiRequestItem[];
  loading?: { show: boolean };
  /** In milliseconds. */
  delay?: { time: number };
  /** Quotes what was chosen and puts it into the cart. */
  policy?: { generatePolicy: boolean };
};

export type ApiRequestItem = {
  uri: string;
  method: string;
  body?: unknown;
  /** Later screens find the reply under this name. */
  cache_id?: string;
};

/** The lowest build of the app that may open something. */
export type MinimumBuild = { ios?: string; android?: string };

/** The stacks of products that aren't driven by configuration. */
export type ProductStack = `${'life' | 'travel'}-${'ca' | 'us'}-stack` | 'property-us-stack';

/** Hands a flow over to the screens of such a product. */
export type LegacyFlowLink = { provider: FlowType; stackScreenName: ProductStack };

export type ProductIntroductionScreenConfig = {
  image: string;
  title: I18nText;
  description: I18nText;
  notes: I18nText;
  /** The button; the key is spelled so. */
  buttom: { title: I18nText; actions: FlowAction[] };
};

type FooterText = { title?: I18nText; description?: I18nText };

export type MultiProductGroupCard = {
  title: I18nText;
  description: I18nText;
  footer?: { left?: FooterText; right?: FooterText };
  actions: FlowAction[];
  legacy_v2?: LegacyFlowLink;
  isRecommened?: boolean;
};

export type MultiProvidersScreenConfig = { title: I18nText; components: MultiProductGroupCard[] };

export type FlowScreens = {
  product_introduction_screen: ProductIntroductionScreenConfig;
  multi_providers_screen?: MultiProvidersScreenConfig;
};

/** One product on the home screen, and how buying it begins. */
export type ProductLineFlowConfig = {
  id: string;
  icon: string;
  title: I18nText;
  /** Absent while the product is only announced. */
  screens?: FlowScreens;
  is_hidden: boolean;
  is_eligible: boolean;
  legacy_v2?: LegacyFlowLink;
  min_build_version?: MinimumBuild;
};

/** One tab of the home screen. */
export type ProductLineConfig = {
  id: 'LIFE_INSURANCE' | 'TRAVEL_INSURANCE' | 'PROPERTY_INSURANCE' | 'MOBILITY_INSURANCE';
  icon: string;
  title: I18nText;
  is_coming_soon: boolean;
  min_build_version?: MinimumBuild;
  product_line_flows: ProductLineFlowConfig[];
};

export type ProductLineDocument = { product_line: ProductLineConfig[] };
