import type { FlowAction } from './productLines';
import type { ProductSettings } from './serverSettings';
import type { I18nText, LocalizedText } from './texts';

type DocumentLink = {
  type: 'modalPdf';
  text: I18nText;
  url?: LocalizedText;
  /** The provider's own document, where the link has none in the customer's language. */
  extraDocName?: string;
};

/** One piece of a screen that configuration describes. */
export type ComponentDescriptor =
  | {
      type: 'text';
      value: I18nText;
      bullet?: 'dot' | 'check';
      fontSize?: number;
      lineHeight?: number;
      textAlign?: 'left' | 'center' | 'right';
      color?: string;
      bold?: boolean;
    }
  | { type: 'spacer'; height: number }
  | {
      type: 'icon';
      name: string;
      height?: number;
      width?: number;
      position?: 'left' | 'center' | 'right';
      color?: string;
    }
  | {
      type: 'scrollCardList';
      content: { title: I18nText; subTitle?: I18nText; icon?: string; newIcon?: string }[];
    }
  | {
      type: 'lineHorizontal';
      variant?: 'large';
      marginHorizontal?: number;
      marginVertical?: number;
    }
  | DocumentLink
  | {
      type: 'fullListOfCoverages';
      title: I18nText;
      subTitle: I18nText;
      benefits?: { texLeft: I18nText; textRight: I18nText }[];
      modalPdf: DocumentLink;
    }
  | { type: 'header'; title: I18nText; subTitle: I18nText }
  | {
      type: 'coverageSelectionWithRadio';
      title: I18nText;
      popup: { title: I18nText; description: I18nText };
      recommendedCoverage?: { text: I18nText; coverageIndex?: number };
    }
  | { type: 'insuredList'; title: I18nText }
  | {
      type: 'tabs';
      leftTabTitle: I18nText;
      rightTabTitle: I18nText;
      leftTabContent: { components: ComponentDescriptor[] };
      rightTabContent: { components: ComponentDescriptor[] };
    };

export type MainButtonConfig = { actions: FlowAction[] };

/** What every configured screen can have. */
export type ScreenConfig = {
  /** Run when the screen shows. */
  actions?: FlowAction[];
  main_button?: MainButtonConfig;
};

/** The configured screens of a product, by route. */
export type ProductGroupScreens = {
  coverage_screen?: { renters_optional_coverage?: { title?: I18nText } };
  insured_selection?: ScreenConfig & { show_button_add_visitor?: boolean };
  questionnaire?: Pick<ScreenConfig, 'actions'> & {
    questionnaire_id: Record<string, ScreenConfig>;
  };
  calendar?: ScreenConfig & {
    startDateTextHeader: I18nText;
    endDateTextHeader?: I18nText;
    /** First and last day to choose from, in days from today. */
    rangeStartDate: number;
    rangeEndDate?: number;
    isUniqueSelectDate: boolean;
    /** Days from the one chosen date to the end; null for no end. */
    endDateForUniqueSelectDate?: number | null;
  };
  quote?: ScreenConfig & {
    content: { monthlyCoverage: boolean; components: ComponentDescriptor[] };
  };
  choose_your_payment_plan?: ScreenConfig & {
    /** Texts by the kind of plan. */
    billingOptions: Partial<Record<string, I18nText>>;
    recommended: { text: I18nText; index: number };
  };
  binding_stop?: { title: I18nText; description: I18nText };
  quote_summary?: {
    terms_and_conditions: { title: I18nText; components?: ComponentDescriptor[] };
  };
  finished_purchase?: { banner: { title: I18nText; footer_text: I18nText } };
};

/** The provider configuration as it is written. */
export type ProviderConfig = {
  version: number;
  provider: Record<string, ProviderConfigEntry>;
};
export type ProviderConfigEntry = {
  description: I18nText;
  product_group: Record<string, ProductGroupConfig>;
};
export type ProductGroupConfig = {
  product_group_name: I18nText;
  icon_name: string;
  /** Product line, "#" and flow: where to buy it again. */
  route_name?: string;
  screen?: ProductGroupScreens;
};

/** The provider configuration as screens read it. */
export type ProviderRecord = {
  description: I18nText;
  productGroup: Partial<Record<string, ProductGroupRecord>>;
  /** From the server, once a flow of this provider has opened. */
  data?: ProductSettings;
};
export type ProductGroupRecord = {
  productGroupName: I18nText;
  iconName?: string;
  routeName?: string;
  screen?: ProductGroupScreens;
};
export type ProviderRecords = Partial<Record<string, ProviderRecord>>;
