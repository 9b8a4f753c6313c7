/*
 * Builds the provider document for customers outside Canada, with the same helpers as the Canadian
 * one. The ids used as keys must match those that the flows in the USA product lines pass on. No
 * product here names a route, so none of them says where to buy it again.
 */
import { numberedTerms, product, space, terms } from './rows';
import { text } from '@/config/textKeys';
import type { ComponentDescriptor, ProviderConfig } from '@/domain/providers';

const international = 'quote_terms_international:modal:p:content_';
/**
 * Pairs of key endings, first the heading of a section and then its one point. `as const` keeps
 * them literal, so that `terms` and `text` can check the keys built from them.
 */
const travelSections = [
  ['3', '4'],
  ['5', '6'],
  ['7', '8'],
  ['9', '10'],
  ['11', '12'],
] as const;

/**
 * Spacers are cut from the ends of the lists and set by hand, so that the gap before a heading is
 * 20 and not 5 plus 20. The parts add up to 2 items for the opening text, 3 for points 1 and 2, 4
 * for each of five sections and a closing spacer, 26 in all. Both IMG products share the list.
 */
const travelTerms = [
  ...terms('quote_terms_usa:modal:p:', 'text'),
  ...terms(international, '1', '2').slice(0, -1),
  ...travelSections.flatMap(([heading, point]): ComponentDescriptor[] => [
    space(20),
    { type: 'text', value: text(`${international}${heading}`), fontSize: 12 },
    space(),
    ...terms(international, point).slice(0, -1),
  ]),
  space(),
];

/**
 * Term life takes endings 1 to 7 in order. The accident product puts add_4 between 3 and 4, so it
 * has to spell out its endings.
 */
const life = 'us:term_life:purchase_term:p:bullet_';

export const providerConfigUsa: ProviderConfig = {
  version: 2,
  provider: {
    IMG: {
      description: text('provider:description:img'),
      product_group: {
        domestic: product({
          name: 'quote_summary_usa:p:destination_international',
          icon: 'singletripv2',
          terms: travelTerms,
        }),
        international: product({
          name: 'travel_medical:p:international_title',
          icon: 'singletripv2',
          terms: travelTerms,
        }),
      },
    },
    MSI: {
      description: text('provider:description:msi'),
      product_group: {
        renter: product({
          name: 'property_home:button:renters_insurance',
          icon: 'rentersinsurance',
          terms: numberedTerms('msi_quote_terms_usa:text:', 10),
        }),
      },
    },
    AIG_USA: {
      description: text('provider:description:aig_usa'),
      product_group: {
        add: product({
          name: 'accident_insurance:p:title',
          icon: 'accidentinsurance',
          terms: terms(life, '1', '2', '3', 'add_4', '4', '5', '6', '7'),
        }),
      },
    },
    MSH_USA: {
      description: text('provider:description:msh_usa'),
      product_group: {
        pandemic: product({
          name: 'covid_coverage:p:title',
          icon: 'covid',
          terms: numberedTerms('covid_quote_terms:modal:p:content_', 9),
        }),
      },
    },
    OCCIDENTAL_LIFE: {
      description: text('provider:description:occidental_life'),
      product_group: {
        term_life: product({
          name: 'life_insurance:p:title',
          icon: 'lifeinsurance',
          terms: numberedTerms(life, 7),
        }),
      },
    },
  },
};
