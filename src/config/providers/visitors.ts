/*
 * Describes, as plain data, the screens of a flow that configuration drives: who is insured, a
 * health questionnaire, the calendar and the quote. Control passes through the main button of each
 * screen, which names the next one. The quote ends at 'quote-summary', or at the payment plan if
 * the caller supplies one, and that plan's own button must then lead on. `product` in `rows`
 * merges the result with the summary and the banner, so neither is set here. The list of benefits
 * is built once at load and is the same for each plan.
 */
import { space } from './rows';
import { text, type KeyEnd } from '@/config/textKeys';
import type { TranslationKey } from '@/config/texts';
import type { FlowAction } from '@/domain/productLines';
import type { ComponentDescriptor, ProductGroupScreens } from '@/domain/providers';
import type { LocalizedText } from '@/domain/texts';

/** What a plan covers and up to which amount. */
const benefits = (
  [
    ['emergency_medical', 'up_to_sum_insured'],
    ['hospital_accommodation', 'included'],
    ['medical_services', 'included'],
    ['diagnostic_services', 'included'],
    ['prescriptions', '30_days_up_to_500'],
    ['private_duty_nurse', 'up_to_5000'],
    ['paramedical_services', '300_per_insured'],
    ['accidental_dental', 'up_to_2500'],
    ['non-injury_dental_pain', 'up_to_300'],
    ['medical_appliances', 'up_to_5000'],
    ['emergency_transportation', 'included'],
    ['repatriation_of_remains', 'up_to_7500'],
    ['cremation_and_or_burial', 'up_to_3000'],
    ['hospital_allowance', 'up_to_50_per_day'],
    ['follow_up_visits', 'up_to_3_visits'],
    ['return_and_escort_of_children', 'included'],
    ['excess_baggage_return', 'up_to_250'],
    ['accidental_death_dismemberment', 'up_to_25000'],
  ] satisfies [KeyEnd<'text:'>, KeyEnd<'text:'>][]
).map(([benefit, limit]) => ({
  texLeft: `i18n:text:${benefit}`,
  textRight: `i18n:text:${limit}`,
}));

/**
 * One object stands at four places in the quote, so a change to it shows at all of them.
 */
const divider: ComponentDescriptor = {
  type: 'lineHorizontal',
  variant: 'large',
  marginVertical: 15,
};

/**
 * Only the title, the subtitle and the wording differ between products. Coverage choice, benefits
 * and exclusions are fixed here, so an edit to them reaches each product that uses
 * `visitorScreens`.
 */
const quote = (
  title: TranslationKey,
  subTitle: TranslationKey,
  wording: LocalizedText,
): ComponentDescriptor[] => {
  // The wording is linked twice, once inside the full list of coverages and once as a component of
  // its own under the exclusions, with different labels. `as const` keeps the type a literal,
  // without which the object would not fit as a component.
  const wordingLink = (label: TranslationKey) => ({
    type: 'modalPdf' as const,
    text: text(label),
    extraDocName: 'policy_wordings',
    url: wording,
  });
  // The tabs hold component lists of their own, made of the same kind of descriptors as the outer
  // list, so spacers and texts can be used at both levels.
  return [
    { type: 'header', title: text(title), subTitle: text(subTitle) },
    divider,
    {
      type: 'coverageSelectionWithRadio',
      title: text('text:select_coverage'),
      popup: {
        title: text('p:coverage_amount'),
        description: text('vtc:selection_coverage:details'),
      },
      recommendedCoverage: { text: text('text:recommended'), coverageIndex: 1 },
    },
    divider,
    { type: 'insuredList', title: text('policy:p:insured') },
    divider,
    {
      type: 'tabs',
      leftTabTitle: text('text:benefits'),
      rightTabTitle: text('text:exclusions'),
      leftTabContent: {
        components: [
          {
            type: 'scrollCardList',
            content: [
              { title: text('text:medical_service'), newIcon: 'accidentalMedica' },
              { title: text('text:prescription_drugs'), newIcon: 'prescriptionDrugs' },
              { title: text('text:accidental_dental2'), newIcon: 'planAccidentalDental' },
              {
                title: text('text:emergency_transportation2'),
                newIcon: 'planemergencytransportation',
              },
            ],
          },
          space(15),
          {
            type: 'fullListOfCoverages',
            title: text('text:coverage_highlights'),
            subTitle: text('visitors_insurance:title'),
            benefits,
            modalPdf: wordingLink('text:for_complete_details_please_refer_to_policy_wording'),
          },
        ],
      },
      rightTabContent: {
        components: [
          space(2),
          {
            type: 'text',
            value: text('vtc:text:exclusions'),
            fontSize: 12,
            lineHeight: 18,
            color: '#14162C',
          },
          space(12),
          wordingLink('text:open_modal:pdf:policy_wordings'),
        ],
      },
    },
    divider,
  ];
};

/**
 * Leaves out `params` altogether when there are none: open('calendar') gives a next_screen with
 * nothing but its screen_name.
 */
const open = (screen_name: string, params?: { cache_id: string }): FlowAction => ({
  next_screen: { screen_name, ...(params && { params }) },
});

/** Buying goes from who is insured over health questions and dates to a quote. */
export const visitorScreens = ({
  provider,
  questionnaire,
  title,
  description,
  wording,
  calendar,
  choose_your_payment_plan,
}: {
  /**
   * Becomes part of the request for the questions: LLOYDS_VTC with vtc_health asks for
   * provider/questionnaire/LLOYDS_VTC/vtc_health.
   */
  provider: string;
  /**
   * Used in four places that have to agree: the end of the request path, the cache id under which
   * the answer is stored, the cache id handed to the questionnaire screen, and the key under
   * questionnaire_id. That is why it is passed once and not written out at each of them.
   */
  questionnaire: string;
  title: TranslationKey;
  description: TranslationKey;
  /**
   * Both links to the policy wording in the quote open this document.
   */
  wording: LocalizedText;
  /**
   * The main button is left out of the type because it is added after the caller's values are
   * spread, and it leads to the quote for each product.
   */
  calendar: Omit<NonNullable<ProductGroupScreens['calendar']>, 'main_button'>;
  /** Only where customers may pay in instalments. */
  choose_your_payment_plan?: ProductGroupScreens['choose_your_payment_plan'];
}): ProductGroupScreens => ({
  insured_selection: {
    show_button_add_visitor: true,
    actions: [
      {
        api_request: [
          {
            uri: `provider/questionnaire/${provider}/${questionnaire}`,
            method: 'GET',
            cache_id: questionnaire,
          },
        ],
      },
    ],
    main_button: { actions: [open('questionnaire', { cache_id: questionnaire })] },
  },
  questionnaire: {
    questionnaire_id: { [questionnaire]: { main_button: { actions: [open('calendar')] } } },
  },
  calendar: { ...calendar, main_button: { actions: [open('quote')] } },
  quote: {
    content: { monthlyCoverage: false, components: quote(title, description, wording) },
    main_button: {
      actions: [
        { loading: { show: true } },
        { policy: { generatePolicy: true } },
        { delay: { time: 800 } },
        open(choose_your_payment_plan ? 'choose_your_payment_plan' : 'quote-summary'),
      ],
    },
  },
  ...(choose_your_payment_plan && { choose_your_payment_plan }),
  binding_stop: {
    title: text('screen:binding_stop:title'),
    description: text('screen:binding_stop:description'),
  },
});
