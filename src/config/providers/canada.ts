/*
 * Builds the provider document for customers in Canada: for each insurer its description and its
 * product groups, with name, icon, terms, banner and the route for buying again. Terms and routes
 * that several products need are made once at the top, and the document is put together from them
 * when the module loads. The same arrays and objects therefore appear in several products, so
 * whoever reads them must not change them in place. Most products only describe their summary and
 * banner, while the two for visitors also bring the screens of their whole flow from
 * `visitorScreens`.
 */
import { bareProduct, numberedTerms, product, terms } from './rows';
import { visitorScreens } from './visitors';
import { documents } from '@/config/documents';
import { text } from '@/config/textKeys';
import type { ProviderConfig } from '@/domain/providers';

/**
 * Each point is a text followed by a spacer, so seven points give 14 items. The slice drops the
 * spacer after the last one and leaves 13, ending on a text.
 */
const groupLifeTerms = numberedTerms('life:purchase_term:p:bullet_', 7).slice(0, -1);

/**
 * Keep this a literal: `terms` infers its start from it and types the allowed endings by that.
 * Annotated as a plain string, it would lose this tie.
 */
const travel = 'quote_terms:modal:p:content_';
/**
 * Six items: points 1 to 3, each with its spacer. They are separate from the rest because the
 * spacer after point 3 is wanted in one list and not in the other. `travelTerms` drops it, so that
 * point 4 follows point 3 directly, while the product for trip cancellation and interruption joins
 * both parts whole.
 */
const firstTravelTerms = terms(travel, '1', '2', '3');
/**
 * 61, 62 and 63 are endings of single keys and not a count, so `numberedTerms` could not produce
 * this run. Seven points give 14 items, which makes 19 in `travelTerms` and 20 in the full list.
 */
const otherTravelTerms = terms(travel, '4', '5', '61', '62', '63', '7', '8');
/** The fourth point belongs to the third. */
const travelTerms = [...firstTravelTerms.slice(0, -1), ...otherTravelTerms];

/**
 * Eight points with their spacers, shared by visitors to Canada and super visa.
 */
const visitorTerms = numberedTerms('text:terms:lloyd-vtc:point-', 8);

/**
 * A route is the id of a product line, "#" and the id of a flow, and must match the Canadian
 * product lines to the letter. This flow offers two products, whose ids are joined by "+" in its
 * own id, so IA life and Teachers Life both lead back to it. If the flow is renamed or stops being
 * eligible, the "buy it again" test fails.
 */
const lifeFlow = 'LIFE_INSURANCE#TEACHERS_LIFE-term_life+IA-life';
/**
 * The flow is named after two products, but five TUGO products point to it, among them baggage and
 * the multi-trip ones. Buying any of these again starts at the same introduction.
 */
const cancellationFlow =
  'TRAVEL_INSURANCE#TUGO-single_trip_cancellation_interruption+TUGO-single_trip_interruption';
/**
 * Visitors to Canada and super visa are sold through one flow, though they belong to different
 * providers here.
 */
const visitorsFlow = 'TRAVEL_INSURANCE#LLOYDS_VTC-visitors_to_canada+LLOYDS_SUPER_VISA-super_visa';

/**
 * The keys under `provider` and `product_group` are the ids that flows pass on as provider-id and
 * product-group-id, so renaming one here means renaming it in the product lines too. Entries made
 * by `bareProduct` have no screen and cannot stand behind a visible flow without failing the
 * tests. The two visitor products differ in their calendar: one asks for a start and an end within
 * a range from 1 to 365, the other for a single date. Only super visa passes a payment plan, so
 * its quote leads there before the summary.
 */
export const providerConfigCanada: ProviderConfig = {
  version: 2,
  provider: {
    IA: {
      description: text('provider:description:ia'),
      product_group: {
        ci: product({
          name: 'ca:life_home:button:critical_illness_insurance',
          icon: 'criticalillness',
          route: 'LIFE_INSURANCE#IA-ci',
          terms: groupLifeTerms,
        }),
        add: product({
          name: 'accident_insurance:p:title',
          icon: 'accidentinsurance',
          route: 'LIFE_INSURANCE#IA-add',
          terms: groupLifeTerms,
        }),
        life: product({
          name: 'life_insurance:p:title',
          icon: 'lifeinsurance',
          route: lifeFlow,
          terms: groupLifeTerms,
        }),
        cancer: product({
          name: 'ca:life_home:button:cancer_insurance',
          icon: 'cancerinsurance',
          terms: groupLifeTerms,
        }),
      },
    },
    MSI: {
      description: text('provider:description:test'),
      product_group: {
        renter: bareProduct({
          name: 'property_home:button:renters_insurance',
          icon: 'rentersinsurance',
        }),
      },
    },
    TUGO: {
      description: text('provider:description:tugo'),
      product_group: {
        covid: product({
          name: 'product:p:covid_insurance',
          icon: 'covid',
          route: 'TRAVEL_INSURANCE#MSH_CANADA-pandemic',
        }),
        multi_trip: product({
          name: 'home:button:multi_trip',
          icon: 'multitripv2',
          route: 'TRAVEL_INSURANCE#TUGO-multi_trip',
          terms: travelTerms,
        }),
        single_trip: product({
          name: 'home:button:single_trip',
          icon: 'singletripv2',
          route: 'TRAVEL_INSURANCE#TUGO-single_trip',
          terms: travelTerms,
        }),
        single_trip_baggage: bareProduct({
          name: 'ca:travel_baggage:p:title',
          icon: 'singletripv2',
          route: cancellationFlow,
        }),
        multi_trip_interruption: product({
          name: 'product:p:multi_trip_annual',
          icon: 'tripcantv2',
          route: cancellationFlow,
          terms: travelTerms,
        }),
        single_trip_interruption: product({
          name: 'ca:travel_trip_int:p:title',
          icon: 'tripcantv2',
          route: cancellationFlow,
          terms: travelTerms,
        }),
        multi_trip_cancellation_interruption: bareProduct({
          name: 'travel_can_int:modal:p:notes_title_1',
          icon: 'tripcantv2',
          route: cancellationFlow,
        }),
        single_trip_cancellation_interruption: product({
          name: 'home:button:trip_can_int',
          icon: 'tripcantv2',
          route: cancellationFlow,
          terms: [...firstTravelTerms, ...otherTravelTerms],
        }),
      },
    },
    AIG_CANADA: {
      description: text('provider:description:aig_canada'),
      product_group: {
        hospital_cash: product({
          name: 'ca:life_home:button:hospital_cash_insurance',
          icon: 'hospitalcashdisabled',
          route: 'LIFE_INSURANCE#AIG_CANADA-hospital_cash',
          terms: numberedTerms('ca:life:hospitalcash:purchase_term:bullet_', 6),
        }),
        income_protection: product({
          name: 'ca:life_home:button:income_protection_insurance',
          icon: 'incomeprotectiondisabled',
          route: 'LIFE_INSURANCE#AIG_CANADA-income_protection',
          terms: numberedTerms('ca:life:incomeprotection:purchase_term:bullet_', 6),
        }),
      },
    },
    LLOYDS_VTC: {
      description: text('visitors_insurance:description'),
      product_group: {
        visitors_to_canada: product({
          name: 'visitors_insurance:title',
          icon: 'vtcinsurance',
          route: visitorsFlow,
          terms: visitorTerms,
          screens: visitorScreens({
            provider: 'LLOYDS_VTC',
            questionnaire: 'vtc_health',
            title: 'vtc:title',
            description: 'visitors_insurance:quote:description',
            wording: documents.visitorsWording,
            calendar: {
              startDateTextHeader: text('p:coverage_start_date'),
              endDateTextHeader: text('p:coverage_end_date'),
              rangeStartDate: 1,
              rangeEndDate: 365,
              isUniqueSelectDate: false,
            },
          }),
        }),
      },
    },
    MSH_CANADA: {
      description: text('provider:description:msh_canada'),
      product_group: {
        pandemic: product({
          name: 'product:p:covid_insurance',
          icon: 'covid',
          terms: numberedTerms('covid_quote_terms:modal:p:content_', 9),
        }),
      },
    },
    TEACHERS_LIFE: {
      description: text('provider:description:teachers_life'),
      product_group: {
        term_life: product({
          name: 'life_coverage:p:title',
          icon: 'lifeinsurance',
          route: lifeFlow,
          terms: numberedTerms('ca:term_life:purchase_term:p:bullet_', 7),
        }),
      },
    },
    MSH_KIDS_CANADA: {
      description: text('provider:description:msh_kids_canada'),
      product_group: {
        kids: product({
          name: 'ca:life_home:button:kids_insurance',
          icon: 'kidinsurance',
          route: 'LIFE_INSURANCE#MSH_KIDS_CANADA-kids',
          terms: numberedTerms('ca:kids_insurance_terms:modal:p:content_', 8),
        }),
      },
    },
    LLOYDS_SUPER_VISA: {
      description: text('super_visa:description'),
      product_group: {
        super_visa: product({
          name: 'super_visa:title',
          icon: 'vtcinsurance',
          route: visitorsFlow,
          terms: visitorTerms,
          screens: visitorScreens({
            provider: 'LLOYDS_SUPER_VISA',
            questionnaire: 'super_visa_health',
            title: 'super_visa:title',
            description: 'super_visa:quote:description',
            wording: documents.superVisaWording,
            calendar: {
              startDateTextHeader: text('p:coverage_start_date'),
              rangeStartDate: 1,
              isUniqueSelectDate: true,
              endDateForUniqueSelectDate: null,
            },
            choose_your_payment_plan: {
              billingOptions: {
                ONE_TIME: text('screen:choose_your_payment_plan:text:one_time'),
                RECURRING_INSTALMENTS_DOWN_PAYMENT_FEE: text(
                  'screen:choose_your_payment_plan:text:all_attributes',
                ),
              },
              recommended: { text: text('text:recommended'), index: 0 },
              main_button: { actions: [{ next_screen: { screen_name: 'quote-summary' } }] },
            },
          }),
        }),
      },
    },
  },
};
