/*
 * Lays out the insurance catalogue for Canada as plain data: product lines hold flows, and a flow
 * opens either a product directly or a screen of cards that each open one. The small builders from
 * `rows` make the entries, so the tree below states only what differs between them. Most entries
 * also carry a link to a flow in an older set of screens, made by two helpers, one for life and
 * one for travel. All of it is evaluated once, when the module loads, and depends on neither
 * customer nor language: texts are given as keys.
 */
import { card, flow, hidden, introduction, line, lineComingSoon, planned, product } from './rows';
import { text } from '@/config/textKeys';
import type { LifeFlowType, TravelFlowType } from '@/domain/flowTypes';
import type { LegacyFlowLink, ProductLineDocument } from '@/domain/productLines';

/**
 * The stack is fixed, so an entry names only its flow: `life('kids-insurance')` gives that name as
 * `provider` with 'life-ca-stack'. Here `provider` means a flow, unlike the first argument of
 * `product`, which is an insurer's code such as 'IA'. The parameter's type rejects a travel flow
 * that isn't also a life flow. Where a flow opens a choice, the links sit on the cards, since each
 * card leads to a flow of its own: term life and group life have one each, and the entry above
 * them has none. The cancer entry has no link.
 */
const life = (provider: LifeFlowType): LegacyFlowLink => ({
  provider,
  stackScreenName: 'life-ca-stack',
});
/**
 * Does for travel what `life` does above, with its own stack and its own type of flow names, so a
 * name can't be paired with the wrong stack by a slip in an entry. For the top-up this link
 * matters most: it opens the same product as a single trip, and 'top-up' against 'single-trip' is
 * a difference that the product alone doesn't show. Cancellation and interruption carry their
 * links on the two cards. The entries for visitors and the super visa have none, so code that
 * reads `legacy_v2` must cope with its absence.
 */
const travel = (provider: TravelFlowType): LegacyFlowLink => ({
  provider,
  stackScreenName: 'travel-ca-stack',
});

/**
 * Ids are made of provider and product, joined by "+" where a flow offers two: 'IA-ci', or
 * 'TEACHERS_LIFE-term_life+IA-life'. Don't derive the product from the id, though:
 * 'TUGO-single_trip_topup' opens `single_trip`. Icon names say nothing about availability either,
 * as the two that end in "disabled" belong to flows that open a product; `hidden`, `planned` and
 * `lineComingSoon` mark the exceptions. In the cancellation card the empty footer must stay after
 * the spread, or the one from `card` would replace it. The minimum builds for visitors are
 * strings, one per platform.
 */
export const productLineConfigCanada: ProductLineDocument = {
  product_line: [
    line('LIFE_INSURANCE', [
      flow({
        id: 'TEACHERS_LIFE-term_life+IA-life',
        icon: 'lifeinsurance',
        title: 'life_insurance:p:title',
        introduction: introduction('life_insurance'),
        opens: {
          title: text('ca:termlife_insurance:sub_introduction:p:title'),
          components: [
            card({
              title: 'ca:termlife_insurance:sub_introduction:p:sub_title',
              description: 'ca:termlife_insurance:sub_introduction:p:description',
              footer: [
                'p:coverage_upto',
                'ca:termlife_insurance:sub_introduction:p:coverage_amount',
              ],
              opens: product('TEACHERS_LIFE', 'term_life'),
              legacy_v2: life('term-life-insurance'),
              isRecommened: true,
            }),
            card({
              title: 'ca:grouplife_insurance:sub_introduction:p:sub_title',
              description: 'ca:grouplife_insurance:sub_introduction:p:description',
              footer: [
                'p:coverage_upto',
                'ca:grouplife_insurance:sub_introduction:p:coverage_amount',
              ],
              opens: product('IA', 'life'),
              legacy_v2: life('group-life-insurance'),
            }),
          ],
        },
      }),
      flow({
        id: 'IA-ci',
        icon: 'criticalillness',
        title: 'ca:life_home:button:critical_illness_insurance',
        introduction: introduction('critical_illness_insurance'),
        opens: product('IA', 'ci'),
        legacy_v2: life('critical-illness-insurance'),
      }),
      flow({
        id: 'IA-add',
        icon: 'accidentinsurance',
        title: 'accident_insurance:p:title',
        introduction: introduction('accident_insurance'),
        opens: product('IA', 'add'),
        legacy_v2: life('accident-insurance'),
      }),
      flow({
        id: 'MSH_KIDS_CANADA-kids',
        icon: 'kidinsurance',
        title: 'ca:life_home:button:kids_insurance',
        introduction: introduction('ca:kids_insurance:introduction'),
        opens: product('MSH_KIDS_CANADA', 'kids'),
        legacy_v2: life('kids-insurance'),
      }),
      flow({
        id: 'AIG_CANADA-income_protection',
        icon: 'incomeprotectiondisabled',
        title: 'ca:life_home:button:income_protection_insurance',
        introduction: introduction('ca:incomeprotection_insurance:introduction'),
        opens: product('AIG_CANADA', 'income_protection'),
        legacy_v2: life('income-protection-insurance'),
      }),
      flow({
        id: 'AIG_CANADA-hospital_cash',
        icon: 'hospitalcashdisabled',
        title: 'ca:life_home:button:hospital_cash_insurance',
        introduction: introduction('ca:hospitalcash_insurance:introduction'),
        opens: product('AIG_CANADA', 'hospital_cash'),
        legacy_v2: life('hospital-cash-insurance'),
      }),
      hidden(
        flow({
          id: 'IA-cancer',
          icon: 'cancerinsurance',
          title: 'ca:life_home:button:cancer_insurance',
          introduction: introduction('cancer_insurance'),
          opens: product('IA', 'cancer'),
        }),
      ),
    ]),
    line('TRAVEL_INSURANCE', [
      flow({
        id: 'TUGO-single_trip',
        icon: 'singletripv2',
        title: 'home:button:single_trip',
        introduction: introduction('singletrip_medical_insurance'),
        opens: product('TUGO', 'single_trip'),
        legacy_v2: travel('single-trip'),
      }),
      flow({
        id: 'TUGO-multi_trip',
        icon: 'multitripv2',
        title: 'home:button:multi_trip',
        introduction: introduction('multitrip_medical_insurance'),
        opens: product('TUGO', 'multi_trip'),
        legacy_v2: travel('multi-trip'),
      }),
      flow({
        id: 'MSH_CANADA-pandemic',
        icon: 'covid',
        title: 'covid_coverage:p:title',
        introduction: introduction('covid_insurance'),
        opens: product('MSH_CANADA', 'pandemic'),
        legacy_v2: travel('covid-insurance'),
      }),
      flow({
        id: 'TUGO-single_trip_cancellation_interruption+TUGO-single_trip_interruption',
        icon: 'tripcantv2',
        title: 'home:button:trip_can_int',
        introduction: introduction('trip_cancellation'),
        opens: {
          title: text('select_travellers:p:title'),
          components: [
            {
              ...card({
                title: 'ca:travel_trip_can_int:p:title',
                description: 'ca:travel_trip_can_int:p:text_canint',
                opens: product('TUGO', 'single_trip_cancellation_interruption'),
                legacy_v2: travel('tripcanint'),
              }),
              footer: {},
            },
            card({
              title: 'ca:travel_trip_can_int:p:title_int',
              description: 'ca:travel_trip_can_int:p:text_int',
              opens: product('TUGO', 'single_trip_interruption'),
              legacy_v2: travel('tripint'),
            }),
          ],
        },
      }),
      flow({
        id: 'TUGO-single_trip_topup',
        icon: 'topupv2',
        title: 'home:button:top_up',
        introduction: introduction('singletrip_top_up'),
        // The same product as a single trip: what is handed over tells them apart.
        opens: product('TUGO', 'single_trip'),
        legacy_v2: travel('top-up'),
      }),
      flow({
        id: 'LLOYDS_VTC-visitors_to_canada+LLOYDS_SUPER_VISA-super_visa',
        icon: 'vtcinsurance',
        title: 'vtc:title',
        introduction: {
          title: text('vtc:title'),
          description: text('vtc:introduction:description'),
          notes: text('vtc:introduction:notes'),
        },
        min_build_version: { ios: '1660', android: '1394' },
        opens: {
          title: text('vtc:multi_providers:title'),
          components: [
            card({
              title: 'visitors_insurance:title',
              description: 'visitors_insurance:multi_providers:description',
              footer: [
                'vtc:multi_providers:who_is_for',
                'visitors_insurance:multi_providers:footer:description',
              ],
              opens: product('LLOYDS_VTC', 'visitors_to_canada', 'insured_selection'),
            }),
            card({
              title: 'super_visa:title',
              description: 'super_visa:multi_providers:description',
              footer: [
                'vtc:multi_providers:who_is_for',
                'super_visa:multi_providers:footer:description',
              ],
              opens: product('LLOYDS_SUPER_VISA', 'super_visa', 'insured_selection'),
            }),
          ],
        },
      }),
      planned('passport_protect', 'passport', 'home:button:passport_protect'),
    ]),
    lineComingSoon('PROPERTY_INSURANCE'),
    lineComingSoon('MOBILITY_INSURANCE'),
  ],
};
