/**
 * Supplies the wording for travel medical insurance and trip protection: introductions, questions
 * about travelers, destination and trip cost, then plans, deductibles and coverage tables. The
 * strings are in plain quotes, so in ${{value}} the dollar sign is ordinary text and {{value}} is
 * a slot for the importing code to fill. A value of 5,000 gives $5,000, which means it must come
 * without a dollar sign and with its commas already in place. Do not turn these strings into
 * backtick templates: JavaScript would then evaluate the braces as an expression while the module
 * loads, and the slot would be lost.
 */
const texts = {
  // Travel medical insurance: introduction
  'travel_medical_insurance:p:title': 'Travel Medical Insurance',
  'travel_medical_insurance:p:description':
    'Emergency medical coverage for trips outside your home state, in the USA or abroad. Benefits depend on where you’re going, your age and the state you live in.',
  'travel_medical_insurance:p:notes':
    '<checkicon>Up to $5,000,000 of medical coverage for each traveler outside the USA</checkicon>\r\n<checkicon>Emergency evacuation and repatriation</checkicon>\r\n<checkicon>For trips outside the USA, a choice of deductibles from $0 to $1,000</checkicon>\r\n<checkicon>For trips within the USA, trip cancellation and interruption included</checkicon>',

  // Trip protection: introduction
  'trip_protection_insurance:p:title': 'Trip Protection',
  'trip_protection_insurance:p:description':
    'Get your money back if you have to cancel your trip or cut it short, and be covered if you get sick or hurt along the way. Some benefits vary by state. Travel medical insurance for a trip within the USA already includes this plan.',
  'trip_protection_insurance:p:notes':
    '<checkicon>Up to 100% of your trip cost if you have to cancel</checkicon>\r\n<checkicon>Up to 150% of your trip cost if your trip is interrupted (100% in FL, KS, MO, VA and WA)</checkicon>\r\n<checkicon>Up to $250,000 for an accident or illness ($20,000 in those states)</checkicon>',

  // Who is traveling
  'select_travellers_usa:p:hi_text': 'Hi {{firstName}},',
  'select_travellers_usa:p:warning_18_text':
    'You can only have two travelers that are age 18 or over on a policy. Please buy a separate policy for additional travelers.',
  'select_travellers_usa:p:warning_text':
    'Travelers over age 65 need a policy of their own. Please buy a separate policy for each of them.',

  // Whether the trip leaves the USA
  'outside_usa:p:title': 'Will you leave the USA on this trip?',
  'outside_usa:p:text':
    'Choose <bold>Yes</bold> if any part of your trip is outside the United States. You’re then covered <bold>outside the USA only</bold>.',

  // Whether the trip has begun
  'travelling_left_state:p:title': 'Have you already left your home state for this trip?',

  // Trip cost
  'total_cost:p:title': 'What’s the total cost of your trip?',
  'total_cost:p:text':
    'Add up what the travelers you chose pay in advance and can’t get back, such as <bold>flights, hotels and tours</bold>, up to $50,000. Leave out anyone who gets a policy of their own. If you leave $1, the cost of your trip isn’t insured.',
  'total_cost:button:edit': 'Change the trip cost',
  'total_cost:p:warning_text': 'If you have no trip cost, please enter $1.',

  // Travel medical plan
  'travel_medical_usa:p:under_65_text':
    'Up to <bold>$5,000,000</bold> coverage per traveller for eligible emergency travel medical expenses incurred outside of the United States.',
  'travel_medical_usa:p:between_66_69_text':
    'Up to <bold>$3,000,000</bold> coverage per traveller for eligible emergency travel medical expenses incurred outside of the United States, including COVID-19 related medical emergencies.',
  'travel_medical_usa:p:between_70_79_text':
    'Up to <bold>$500,000</bold> coverage per traveler for eligible emergency travel medical expenses incurred outside of the United States, including COVID-19 related medical emergencies.',
  'travel_medical_usa:p:usa_plus_text':
    'Up to <bold>${{value}}</bold><sup>1</sup> of emergency medical coverage per traveler when you travel outside your home state. This plan also includes trip cancellation and interruption. If you’re leaving the USA, contact us before you buy.',
  'travel_medical_usa:p:notes_1':
    '(1) Benefits and limits depend on the state you live in. Conditions, limitations and exclusions may apply.',
  'travel_medical_usa:p:notes_2':
    '(2) The trip cancellation benefit is determined by the amount of your trip you elect to protect, up to the maximum benefit stated above.',
  'travel_medical_plan:p:travel_medical': 'Travel Medical',
  'travel_medical_plan:p:travel_medical_international': 'Travel Medical',
  'travel_medical_plan:p:emergency_evacuation': 'Emergency Evacuation',
  'travel_medical_plan:p:emergency_evacuation_international': 'Emergency Evacuation',
  'travel_medical_plan:p:repatriation': 'Repatriation',
  'travel_medical_plan:p:accidental_death': 'Accidental Death',
  'travel_medical_plan:p:trip_cancellation': 'TRIP CANCELLATION<sup>2</sup>',
  'travel_medical_plan:p:trip_interruption': 'Trip Interruption',
  'travel_medical_plan:p:prescription_drug': 'Prescription Drugs',
  'travel_medical_plan:p:ambulance_service': 'Ambulance Services',
  'travel_medical_plan:p:return_children': 'Return of Children',
  'travel_medical_plan:p:emergency_reunion': 'Emergency Reunion',

  // Deductible
  'travel_medical_usa:p:deductible_title': 'Deductible',
  'travel_medical_usa:p:deductible_text':
    'A higher deductible lowers your price. <bold>What’s a deductible?</bold>',
  'deductible_usa:modal:p:what_deductible_title': 'Deductible',
  'deductible_usa:modal:p:what_deductible_text':
    '‘Deductible’ means the portion of eligible expenses you must pay from your own pocket when a claim occurs (in addition to any applicable co-insurance). Choosing a higher deductible means your policy will cost less when you buy it.',
  'coverage_detail_usa:p:deductible_international_note':
    'Deductible (${{deductible}}) applies to all travellers.',

  // Names of the priced plans
  'pricing_usa:p:travel_medical_insurance': 'Travel Medical Insurance',
  'pricing_usa:p:deductible_0': 'Travel Medical Insurance ($0 deductible)',
  'pricing_usa:p:deductible_250': 'Travel Medical Insurance ($250 deductible)',
  'pricing_usa:p:deductible_500': 'Travel Medical Insurance ($500 deductible)',
  'pricing_usa:p:deductible_1000': 'Travel Medical Insurance ($1,000 deductible)',

  // Coverage table for trips outside the USA: medical benefits
  'coverage_detail_usa:p:title': 'Coverage Highlights',
  'coverage_detail_usa:p:sub_title': 'Travel Medical Outside the USA',
  'coverage_detail_usa:p:section1_column_heading_1': 'Medical Benefits<sup>1</sup>',
  'coverage_detail_usa:p:column_heading_2': 'Limits<sup>2</sup>',
  'coverage_detail_usa:p:section1_row1_text_1': 'Maximum Limit',
  'coverage_detail_usa:p:section1_row1_text_2': '${{value}}',
  'coverage_detail_usa:p:section1_row2_text_11': 'Maximum, under Age 65',
  'coverage_detail_usa:p:section1_row2_text_21': '$5,000,000',
  'coverage_detail_usa:p:section1_row2_text_12': 'Maximum, Ages 65 to 69',
  'coverage_detail_usa:p:section1_row2_text_22': '$3,000,000',
  'coverage_detail_usa:p:section1_row3_text_1': 'After Your Deductible',
  'coverage_detail_usa:p:section1_row3_text_2': '100% covered',
  'coverage_detail_usa:p:section1_row4_text_1': 'Hospital Room and Board',
  'coverage_detail_usa:p:section1_row4_text_2': '${{value}}',
  'coverage_detail_usa:p:section1_row5_text_1': 'Medical Expenses',
  'coverage_detail_usa:p:section1_row5_text_2': '${{value}}',
  'coverage_detail_usa:p:section1_row6_text_1': 'Out-Patient Medical',
  'coverage_detail_usa:p:section1_row6_text_2': '${{value}}',
  'coverage_detail_usa:p:section1_row7_text_1': 'Local Ambulance',
  'coverage_detail_usa:p:section1_row7_text_2': '${{value}}',
  'coverage_detail_usa:p:section1_row8_text_1': 'Prescription Drugs',
  'coverage_detail_usa:p:section1_row8_text_2': '${{value}}<sup>3</sup>',
  'coverage_detail_usa:p:section1_row9_text_1': 'Intensive Care',
  'coverage_detail_usa:p:section1_row9_text_2': '${{value}}',
  'coverage_detail_usa:p:section1_row10_text_1': 'Dental Care after an Accident',
  'coverage_detail_usa:p:section1_row10_text_2': '$2,500',
  'coverage_detail_usa:p:section1_notes_1':
    '(1) Subject to deductible and coinsurance when applicable.',
  'coverage_detail_usa:p:section1_notes_2':
    '(2) Per traveller. Conditions, limitations and exclusions may apply.',
  'coverage_detail_usa:p:section1_notes_wording':
    'For complete details, please refer to the <u>Policy Wording</u>.',
  'coverage_detail_usa:p:section1_notes_3': '(3) Dispensing limit per prescription 90 days.',

  // Coverage table for trips outside the USA: emergency care
  'coverage_detail_usa:p:section2_column_heading_1': 'International Emergency Care<sup>4</sup>',
  'coverage_detail_usa:p:section2_row1_text_1': 'Emergency Evacuation',
  'coverage_detail_usa:p:section2_row1_text_2': '${{value}}',
  'coverage_detail_usa:p:section2_row2_text_1': 'Emergency Reunion<sup>5</sup>',
  'coverage_detail_usa:p:section2_row2_text_2': '$50,000',
  'coverage_detail_usa:p:section2_row3_text_1': 'Return of Children',
  'coverage_detail_usa:p:section2_row3_text_2': '$50,000',
  'coverage_detail_usa:p:section2_row4_text_1': 'Transfer between Hospitals',
  'coverage_detail_usa:p:section2_row4_text_2': '${{value}}',
  'coverage_detail_usa:p:section2_row5_text_1': 'Repatriation of Remains',
  'coverage_detail_usa:p:section2_row5_text_2': '$50,000',
  'coverage_detail_usa:p:section2_row6_text_1': 'Burial or Cremation Abroad',
  'coverage_detail_usa:p:section2_row6_text_2': '$5,000',
  'coverage_detail_usa:p:section2_row7_text_1': 'Evacuation for Political Unrest',
  'coverage_detail_usa:p:section2_row7_text_2': '$10,000<sup>6</sup>',
  'coverage_detail_usa:p:section2_row8_text_1': 'Lodging after a Natural Disaster',
  'coverage_detail_usa:p:section2_row8_text_2': '$250 a day, up to 5 days',
  'coverage_detail_usa:p:section2_notes_4':
    '(4) The assistance company must arrange these services in advance. In a life-threatening emergency, get help first and call as soon as you can.',
  'coverage_detail_usa:p:section2_notes_5': '(5) Hospitalized in an intensive care unit',

  // Coverage table for trips outside the USA: additional benefits
  'coverage_detail_usa:p:section3_column_heading_1': 'Additional Benefits',
  'coverage_detail_usa:p:section3_row1_text_1': 'Stable Pre-Existing Conditions',
  'coverage_detail_usa:p:section3_row1_text_2': '$20,000<sup>6</sup>',
  'coverage_detail_usa:p:section3_row2_text_1': 'Sports Injuries',
  'coverage_detail_usa:p:section3_row2_text_2': 'Included<sup>7</sup>',
  'coverage_detail_usa:p:section3_row3_text_11': 'Accidental Death',
  'coverage_detail_usa:p:section3_row3_text_21': '$25,000⁸',
  'coverage_detail_usa:p:section3_row3_text_12': 'Loss of Two Limbs',
  'coverage_detail_usa:p:section3_row3_text_22': '$25,000',
  'coverage_detail_usa:p:section3_row3_text_13': 'Loss of One Limb',
  'coverage_detail_usa:p:section3_row3_text_23': '$12,500',
  'coverage_detail_usa:p:section3_row3_text_14': 'Loss of Sight in One Eye',
  'coverage_detail_usa:p:section3_row3_text_24': '$12,500',
  'coverage_detail_usa:p:section3_row4_text_1': 'Accidental Death on Public Transportation',
  'coverage_detail_usa:p:section3_row4_text_2': '$50,000',
  'coverage_detail_usa:p:section3_row5_text_1': 'Lost or Stolen Passport',
  'coverage_detail_usa:p:section3_row5_text_2': '$100<sup>9</sup>',
  'coverage_detail_usa:p:section3_row6_text_1': 'Cash for Nights in the Hospital',
  'coverage_detail_usa:p:section3_row6_text_2': '$100 a night, up to 10 nights',
  'coverage_detail_usa:p:section3_row7_text_1': 'Trip Home after a Death in the Family',
  'coverage_detail_usa:p:section3_row7_text_2': '$5,000<sup>9</sup>',
  'coverage_detail_usa:p:section3_row8_text_1': 'Emergency Eye Exam',
  'coverage_detail_usa:p:section3_row8_text_2': '$150<sup>10</sup>',
  'coverage_detail_usa:p:section3_row9_text_1': 'Lost Checked Luggage',
  'coverage_detail_usa:p:section3_row9_text_2': '$500<sup>11</sup>',
  'coverage_detail_usa:p:section3_row10_text_1': '24-Hour Travel Assistance',
  'coverage_detail_usa:p:section3_row10_text_2': 'Included',
  'coverage_detail_usa:p:section3_notes_6': '(6) Lifetime maximum',
  'coverage_detail_usa:p:section3_notes_7': '(7) Up to the maximum limit for basic sports',
  'coverage_detail_usa:p:section3_notes_8': '(8) Principle sum',
  'coverage_detail_usa:p:section3_notes_9': '(9) Per period of coverage',
  'coverage_detail_usa:p:section3_notes_10': '(10) $50 deductible per occurence',
  'coverage_detail_usa:p:section3_notes_11': '(11) Up to $50 for each item',

  // Coverage table for trips within the USA and for trip protection
  'coverage_detail_usa_plus:p:column_heading_1': 'Benefits',
  'coverage_detail_usa_plus:p:column_heading_2': 'Limits<sup>1</sup>',
  'coverage_detail_usa_plus:p:notes_1':
    '(1) Per traveler, for residents of your state. Conditions, limitations and exclusions may apply.',
  'coverage_detail_usa_plus:p:notes_wording':
    'For complete details, please refer to the <u>Policy Wording</u>.',
  'coverage_detail_usa_plus:p:notes_2':
    'Trip cancellation and interruption benefits are based on the trip cost you entered.',

  // Trip protection plan
  'trip_protection_plan:p:title': 'Trip Protection Plan',
  'trip_protection_plan:p:text':
    'This plan includes <bold>trip cancellation and interruption<sup>1</sup></bold> as well as <bold>emergency medical<sup>2</sup></bold> coverage when travelling outside of your home state or outside of the USA.',
  'trip_protection_plan:p:total_trip_cost':
    'The total trip cost you have entered: <bold>${{tripCost}}</bold>',
  'trip_protection_plan:p:trip_cancellation': 'Trip Cancellation',
  'trip_protection_plan:p:trip_interruption': 'Trip Interruption',
  'trip_protection_plan:p:accident_sickness': 'Accident & Illness',
  'trip_protection_plan:p:emergency_evacuation': 'Emergency Evacuation',
  'trip_protection_plan:p:baggage_protect': 'Baggage Protection',
  'trip_protection_plan:p:notes_1':
    '(1) The trip cancellation benefit is determined by the amount of your trip you elect to protect, up to the maximum benefit stated above. The trip interruption benefit is maxed to 150% of the Trip Cost, and to 100% for residents of FL, KS, MO, VA and WA.',
  'trip_protection_plan:p:notes_2':
    '(2) For residents of FL, KS, MO, VA, and WA some benefits may vary.',
};

/**
 * In the coverage_detail_usa rows, text_1 is the label and text_2 the limit. Where a row holds
 * several lines, the last digit is the line: text_13, Loss of One Limb, goes with text_23,
 * $12,500. Footnotes 1 to 11 run on through the three sections, and section 2 already uses note 6,
 * which is worded in section 3, so adding a note means renumbering across sections. Mark 8 is a
 * superscript character and not a sup tag, so a search for tags misses it. Trip interruption pays
 * up to 150% of trip cost, or $3,000 on $2,000, but $2,000 in the five listed states.
 */
export default texts;
