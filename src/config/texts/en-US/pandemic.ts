/**
 * Holds the US English wording for COVID-19 travel insurance as a flat map from text key to
 * string: the introduction, the family plan rule and the plan terms. Nothing is computed, so a
 * string is found by its exact key. The bold, sup and checkicon tags and the \r\n breaks are part
 * of the values, and an edit must keep them paired and in place. Figures such as $500,000, $2,500
 * and 30 days are typed separately in the introduction and in the plan text, so changing one
 * leaves the other as it was.
 */
const texts = {
  // The product's introduction
  'covid_insurance:p:description':
    'Covers you if you get COVID-19 while you travel. It adds to your travel medical insurance and doesn’t replace it.',
  'covid_insurance:p:notes':
    '<checkicon>Up to $500,000 of emergency medical coverage for COVID-19</checkicon>\r\n<checkicon>Unlimited trips of 30 days or less for a year</checkicon>\r\n<checkicon>Up to $2,500 for trip cancellation and interruption</checkicon>\r\n<checkicon>Coverage worldwide, including within the USA</checkicon>\r\n<checkicon>For people up to 75 years old</checkicon>',

  // The family plan
  'covid_family:modal:p:text_1':
    'A family plan covers at least 3 travelers: up to 2 adults and at least 1 child.',
  'covid:family_definition:p:text_2': 'You have a minimum of 3 travelers;',

  // The plan
  'covid_coverage:p:text_500K':
    'Up to <bold>$500,000</bold><sup>1</sup> of coverage for emergency travel medical expenses relating to the COVID-19 pandemic when traveling worldwide, including within the USA! Unlimited trips of 30 days<sup>2</sup> or less per year. This policy also includes up to $2,500 of Trip Cancellation and Interruption benefits.',
  'covid_coverage:p:notes':
    '(1) Does not cover pre-existing medical conditions. Additional limitations and exclusions may apply.\r\n(1B) Coverage will be in effect when you travel either a) 125 miles or more from your principal residence, or b) outside your home state, or c) outside the USA.\r\n(1C) This policy does not replace your underlying emergency travel medical insurance.\r\n\r\n(2) Additional 150 days extensions may be available. Contact Velko for more info.',
};

/**
 * The superscripts 1 and 2 in covid_coverage:p:text_500K point to the notes (1) and (2) in
 * covid_coverage:p:notes, with (1B) and (1C) carrying on from note 1. The two strings therefore
 * have to be renumbered together.
 */
export default texts;
