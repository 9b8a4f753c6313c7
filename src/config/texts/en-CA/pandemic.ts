/**
 * Holds the en-CA wording for the COVID-19 insurance screens as one flat map from key to display
 * string, in roughly the order a buyer meets it: introduction, who is insured, eligibility, plan,
 * limits, renewal. Nothing is computed and no placeholder is filled in, so each string is complete
 * as written. Some strings carry inline tags such as checkicon, bold and sup, which have to be
 * interpreted by whatever displays them. Others are fragments that make a sentence only when shown
 * in order, for example the exclusion note that ends in "please refer to the" and the separate
 * "Policy Wording" entry.
 */
const texts = {
  // The product's introduction
  'covid_insurance:p:title': 'COVID-19 Insurance',
  'covid_insurance:p:description':
    'Covers you if you get COVID-19 while you travel. It adds to your travel medical insurance and doesn’t replace it. Our single and multi-trip plans already include COVID-19 medical emergencies.',
  'covid_insurance:p:notes':
    '<checkicon>Up to $500,000 of emergency medical coverage for COVID-19</checkicon>\r\n<checkicon>Unlimited trips of 30 days or less for a year</checkicon>\r\n<checkicon>Up to $2,500 for trip cancellation and interruption</checkicon>\r\n<checkicon>Coverage worldwide, including within Canada</checkicon>\r\n<checkicon>For people up to 75 years old</checkicon>',

  // Who is insured, and the family plan
  'covid_insurance:select_travellerss:p:title': 'Who is this coverage for?',
  'covid_family:modal:p:title': 'Are you a family?',
  'covid_family:modal:p:text_1':
    'A family plan covers at least 3 travellers: up to 2 adults and at least 1 child.',
  'covid_family:modal:p:text_2': 'Learn more',
  'covid:family_definition:p:title': 'Family Plan',
  'covid:family_definition:p:text_1':
    'You may qualify for the Family Plan rate if you meet our definition of family:',
  'covid:family_definition:p:text_2': 'You have a minimum of 3 travellers;',
  'covid:family_definition:p:text_3':
    'of which up to 2 members are adults between the ages of 18 and 59;',
  'covid:family_definition:p:text_4':
    'and at least one member must be a child between the ages of 15 days to 20 years.',
  'covid:family_definition:p:text_5': 'All family members must be cohabitating.',

  // Health questions
  'covid_insurance:questionnaires:p:family_plan': 'Family Plan',
  'covid_insurance:questionnaires:p:smoking_text':
    'Have you smoked or used tobacco in the last 12 months?',

  // Not eligible
  'covid:bind_stop:p:title_1': 'Unfortunately…',
  'covid:bind_stop:p:text_1': 'At this time, you are not eligible for COVID-19 coverage.',
  'covid:bind_stop:p:title_2': 'However,',
  'covid:bind_stop:p:text_2':
    'You may still be eligible to purchase travel insurance that will provide emergency medical coverage relating to COVID-19. See policy wordings for more details or contact us.',
  'covid:bind_stop:p:title_3': 'Contact us:',
  'covid:bind_stop:p:text_3':
    'For further assistance, get in touch with one of our licensed agents.',

  // The plan
  'covid_coverage:p:title': 'COVID-19 Insurance',
  'covid_coverage:p:text_500K':
    'Up to <bold>$500,000</bold><sup>1</sup> of coverage for emergency travel medical expenses relating to the COVID-19 pandemic when travelling worldwide, including within Canada! Unlimited trips of 30 days<sup>2</sup> or less per year. This policy also includes up to $2,500 of Trip Cancellation and Interruption benefits.',
  'covid_coverage:p:insured_title': 'Insured',
  'covid_coverage:p:benefit_title': 'What’s covered',
  'covid_plan:p:worldwide_coverage': 'Worldwide Coverage',
  'covid_plan_us:p:worldwide_coverage': 'Worldwide Coverage',
  'covid_plan:p:unlimited_trips': 'Unlimited Trips',
  'covid_plan:p:trip_cancellation': 'Trip Cancellation',
  'covid_plan:p:ambulance_service': 'Ambulance Services',
  'covid_plan:p:repatriation_benefit': 'Repatriation Benefit',
  'covid_plan:p:return_children': 'RETURN OF CHILDREN, PETS',
  'covid_coverage:p:see_full_list': 'See full list of coverages',
  'covid_coverage:p:exclusions_title': 'What’s not covered',
  'covid_coverage:p:exclusion_1':
    'Any medical treatment for Non-Pandemic related illness or injury.',
  'covid_coverage:p:exclusion_2': 'Any Pre-Existing conditions.',
  'covid_coverage:p:exclusion_3': 'Acts of war & terrorism.',
  'covid_coverage:p:exclusion_4': 'Ongoing pregnancy care.',
  'covid_coverage:p:exclusion_5': 'Abuse of alcohol or any drugs.',
  'covid_coverage:p:exclusion_6': 'Non-emergency treatment.',
  'covid_coverage:p:exclusion_7': 'Ongoing care, rehabilitation, or check-ups.',
  'covid_coverage:p:exclusion_8': 'Travel to sanctioned countries.',
  'covid_coverage:p:exclusion_note': 'For a complete list of coverage details, please refer to the',
  'covid_coverage:p:exclusion_wording': 'Policy Wording',
  'covid_coverage:link:see_notes': 'See Reference Notes',
  'covid_coverage:link:hide_notes': 'Hide Reference Notes',
  'covid_coverage:p:notes':
    '(1) Does not cover pre-existing medical conditions. Additional limitations and exclusions may apply.\r\n(1B) Coverage will be in effect when you travel either a) 200km or more from your principal residence, or b) outside your home province, or c) outside Canada.\r\n(1C) This policy does not replace your underlying emergency travel medical insurance.\r\n\r\n(2) Additional 150 days extensions may be available. Contact Velko for more info.',

  // Coverage highlights
  'covid_coverage_detail:p:title': 'Coverage Highlights',
  'covid_coverage_detail:p:sub_title': 'COVID-19 Insurance',
  'covid_coverage_detail:p:column_heading_1': 'Benefits<SUP>1</SUP>',
  'covid_coverage_detail:p:column_heading_2': 'LIMITS',
  'covid_coverage_detail:p:row1_column_1': 'Pandemic Coverage',
  'covid_coverage_detail:p:row1_column_2': 'Up to $500,000',
  'covid_coverage_detail:p:row2_column_1': 'Trip Length',
  'covid_coverage_detail:p:row2_column_2': 'Up to 30 days',
  'covid_coverage_detail:p:row3_column_1': 'Number of Trips per year',
  'covid_coverage_detail:p:row3_column_2': 'Unlimited',
  'covid_coverage_detail:p:row4_column_1': 'Trip Cancellation and Interruption',
  'covid_coverage_detail:p:row4_column_2': 'Up to $2,500',
  'covid_coverage_detail:p:row5_column_1': 'Hospital Services',
  'covid_coverage_detail:p:row5_column_2': 'Up to sum insured',
  'covid_coverage_detail:p:row6_column_1': 'Medical Services',
  'covid_coverage_detail:p:row6_column_2': 'Up to  sum insured',
  'covid_coverage_detail:p:row7_column_1': 'Air Transportation',
  'covid_coverage_detail:p:row7_column_2': 'Up to $50,000',
  'covid_coverage_detail:p:row8_column_1': 'Meals and Accomodations',
  'covid_coverage_detail:p:row8_column_2': 'Up to $2,800',
  'covid_coverage_detail:p:row9_column_1': 'Hospital Cash',
  'covid_coverage_detail:p:row9_column_2': 'Up to $500',
  'covid_coverage_detail:p:notes_1':
    '(1) All benefits must be pre-arranged with MSH Assistance. For complete details please refer to',
  'covid_coverage_detail:p:notes_wording': 'Policy Wording',

  // Automatic renewal
  'covid_auto_renewal:modal:p:title': 'Auto Renewal',
  'covid_auto_renewal:modal:p:text':
    'When you choose auto-renew, you agree that we renew your policy when it expires and charge a payment card on your account. We’ll send you an e-mail at least 30 days before your policy expires.',
};

/**
 * Importers receive this very object, not a copy, and it isn't frozen, so a write through one
 * import would show up in the others. Its values are typed as plain strings: the compiler checks
 * that a key exists when the object is accessed with a literal key, but it can't notice that a tag
 * or a footnote number has gone missing from a text.
 */
export default texts;
