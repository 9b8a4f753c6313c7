/*
 * Lays out the home screen tabs for customers whose country of residence is not 'CA'. Each tab is
 * a `line` holding its flows in order, and the helpers from `rows` fill in the parts that flows
 * share. The two ids handed to `product` travel as the params of the next screen and name an entry
 * of `providerConfigUsa`, where the terms and the banner of that product are kept. A visible flow
 * whose pair has no such entry fails the check in products.test.ts.
 */
import { flow, hidden, introduction, line, lineComingSoon, planned, product } from './rows';
import { text } from '@/config/textKeys';
import type { ProductLineDocument } from '@/domain/productLines';

/**
 * Given both to the renters flow and to its tab, because that flow is the only visible one there.
 * Flows and tabs that name no build get '1' from `rows` instead.
 */
const rentersBuild = { ios: '1611', android: '1371' };

/**
 * A visible flow needs a way on: either `legacy_v2` with its stack, or a screen name as the third
 * argument of `product`, as the renters flow has. The accident product writes out its introduction
 * because its title key does not share the stem of its other two texts, which `introduction`
 * requires. `hidden` also strips the minimum build from the pet flow.
 */
export const productLineConfigUsa: ProductLineDocument = {
  product_line: [
    line('LIFE_INSURANCE', [
      flow({
        id: 'OCCIDENTAL_LIFE-term_life',
        icon: 'lifeinsurance',
        title: 'life_insurance:p:title',
        introduction: introduction('life_insurance'),
        opens: product('OCCIDENTAL_LIFE', 'term_life'),
        legacy_v2: { provider: 'life-insurance-usa', stackScreenName: 'life-us-stack' },
      }),
      flow({
        id: 'AIG_USA-add',
        icon: 'accidentinsurance',
        title: 'accident_insurance:p:title',
        introduction: {
          title: text('us:life_home:button:accident_insurance_disabled'),
          description: text('us:accident_insurance:p:description'),
          notes: text('us:accident_insurance:p:notes'),
        },
        opens: product('AIG_USA', 'add'),
        legacy_v2: { provider: 'accident-insurance-usa', stackScreenName: 'life-us-stack' },
      }),
      planned(
        'hospital_cash_insurance',
        'hospitalcashdisabled',
        'us:life_home:button:hospital_cash_insurance_disabled',
      ),
    ]),
    line('TRAVEL_INSURANCE', [
      flow({
        id: 'IMG_International',
        icon: 'singletripv2',
        title: 'home:button:single_trip',
        introduction: introduction('travel_medical_insurance'),
        opens: product('IMG', 'international'),
        legacy_v2: { provider: 'single-trip', stackScreenName: 'travel-us-stack' },
      }),
      flow({
        id: 'MSH_USA-pandemic',
        icon: 'covid',
        title: 'covid_coverage:p:title',
        introduction: introduction('covid_insurance'),
        opens: product('MSH_USA', 'pandemic'),
        legacy_v2: { provider: 'covid-insurance', stackScreenName: 'travel-us-stack' },
      }),
      flow({
        id: 'IMG_domestic',
        icon: 'tripcantv2',
        title: 'home:button:trip_can_int',
        introduction: introduction('trip_protection_insurance'),
        opens: product('IMG', 'domestic'),
        legacy_v2: { provider: 'trip-protection', stackScreenName: 'travel-us-stack' },
      }),
    ]),
    line(
      'PROPERTY_INSURANCE',
      [
        flow({
          id: 'MSI-renter',
          icon: 'rentersinsurance',
          title: 'property_home:button:renters_insurance',
          introduction: introduction('renters_insurance'),
          min_build_version: rentersBuild,
          opens: product('MSI', 'renter', 'property-us-stack'),
        }),
        hidden(
          flow({
            id: 'BOOST_PET-accident_illness',
            icon: 'petinsurance',
            title: 'property_home:button:pet_insurance',
            introduction: introduction('pet_insurance'),
            opens: product('BOOST_PET', 'accident_illness'),
            legacy_v2: { provider: 'pet-insurance', stackScreenName: 'property-us-stack' },
          }),
        ),
        planned(
          'jewelleryinsurance',
          'jewelleryinsurance',
          'property_home:button:jewelry_insurance',
        ),
      ],
      rentersBuild,
    ),
    lineComingSoon('MOBILITY_INSURANCE'),
  ],
};
