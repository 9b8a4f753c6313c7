/*
 * Builds a flat table that maps colon-separated keys to the English wording for hospital cash,
 * income protection and kids insurance. An entry is plain data: nothing here fills the {{...}}
 * placeholders or renders the inline tags, so the strings leave this module with both still in
 * them. The exception is the kids claims address, which is spliced in from the shared contacts
 * while the module loads. That value is therefore fixed from then on, and contacts has to be ready
 * before this table is built. Several amounts and age limits appear in more than one entry and
 * must be changed together.
 */
import { contacts } from '@/config/contacts';

/**
 * Keys need quotes because they contain colons, and a duplicate would replace the earlier text.
 * Keep {{name}} spellings as they are: hospital cash uses firstYearAmount where kids insurance
 * uses firstAmount. The cross-sell text has a literal dollar sign before {{coveragePrice}}; in
 * backticks, that would start a JavaScript interpolation. Subtext columns pair up by position
 * across \r\n: in row 17 the second line, Accidental Dental, goes with the second amount, $1,000,
 * so a line added to one column needs a partner in the other. The $375 benefit is repeated in the
 * introduction, coverage text, footnote and row 18.
 */
const texts = {
  // Hospital cash: introduction
  'ca:hospitalcash_insurance:introduction:p:title': 'Hospital Cash',
  'ca:hospitalcash_insurance:introduction:p:description':
    'Get paid for each day you’re hospitalized, and spend the money on whatever you need.',
  'ca:hospitalcash_insurance:introduction:p:notes':
    '<checkicon>You choose how much you’re paid per day</checkicon>\r\n<checkicon>Use it for parking, in-room services or child and pet care</checkicon>\r\n<checkicon>For people aged 18 to 68</checkicon>\r\n<checkicon>30-day money-back guarantee</checkicon>',

  // Hospital cash: adding a spouse
  'ca:hospitalcash_insurance:add_spouse_birthday:p:birthday': 'What’s your spouse’s date of birth?',
  'ca:hospitalcash_insurance:add_spouse_birthday:p:warning':
    'Hospital Cash is for people aged 18 to 68.',

  // Hospital cash: choosing the daily benefit
  'ca:hospitalcash_insurance:coverage:p:text':
    'Get Hospital Cash coverage and get paid for each day you are hospitalized, based on the benefit amount you choose below. You could use the money to pay for in-room services, parking or to take care of children or pets when you are hospitalized.',
  'ca:hospitalcash_insurance:coverage:p:per_day': 'per day',
  'ca:hospitalcash_insurance:coverage:p:exclusions': 'Exclusions:',
  'ca:hospitalcash_insurance:coverage:p:exclusions_details':
    '• Suicide or attempt thereof\r\n• Self inflicted injury\r\n• Illegal activity\r\n• Acts of war (declared or not)\r\n• Active duty in the armed forces',
  'ca:hospitalcash_insurance:coverage:p:notes':
    'For a full list of exclusions and limitations please review the <u>Policy Wording</u>.',

  // Hospital cash: quote summary
  'ca:hospitalcash_insurance:quote_summary:p:price_note':
    'Only {{firstYearAmount}} for the first year, {{afterAmount}}/yr after.\r\nRecurring billing, cancel anytime.',
  'ca:hospitalcash_insurance:quote_summary:p:price_nocredits_note':
    'Recurring billing, cancel anytime.',
  'ca:hospitalcash_insurance:quote_summary:p:insurance_underwriter': 'Insurer',
  'ca:hospitalcash_insurance:quote_summary:p:aig_info':
    'AIG insures your Hospital Cash coverage and pays the claims.',
  'ca:hospitalcash_insurance:quote_summary:modal:cancel_protection_question':
    'Remove Hospital Cash?',
  'ca:hospitalcash_insurance:quote_summary:modal:cancel_protection_text':
    'Without this coverage, you won’t be paid for the days you’re hospitalized.',
  'ca:hospitalcash_insurance:quote_summary:button:agree_protection': 'Keep coverage',
  'ca:hospitalcash_insurance:quote_summary:button:cancel_protection': 'Remove coverage',

  // Hospital cash offered with travel insurance
  'hospitalcash_cross_sell:p:text':
    'Add Hospital Cash coverage<sup>1</sup> and get paid <bold>${{coveragePrice}} per day</bold> when the insured person is hospitalized. You could use the money to pay for in-room services, parking or to take care of children or pets.',
  'hospcash_ref_notes:p:text':
    '(1) Exclusions:\r\n• Suicide or attempt thereof\r\n• Self-inflicted injury\r\n• Illegal activity\r\n• Acts of war (declared or not)\r\n• Active duty in the armed forces',

  // Income protection: introduction
  'ca:incomeprotection_insurance:introduction:p:title': 'Income Protection',
  'ca:incomeprotection_insurance:introduction:p:description':
    'Get a weekly benefit if an accident keeps you from working.',
  'ca:incomeprotection_insurance:introduction:p:notes':
    '<checkicon>$375 per week for up to 26 weeks</checkicon>\r\n<checkicon>Up to $100,000 for accidental death and dismemberment</checkicon>\r\n<checkicon>For working people aged 18 to 65</checkicon>\r\n<checkicon>30-day money-back guarantee</checkicon>',

  // Income protection: adding a spouse
  'ca:incomeprotection_insurance:add_spouse_birthday:p:birthday':
    'What’s your spouse’s date of birth?',
  'ca:incomeprotection_insurance:add_spouse_birthday:p:warning':
    'Income Protection is for people aged 18 to 65.',

  // Income protection: questions on work and salary
  'ca:incomeprotection_insurance:questionnaire_employed:p:title': 'Are you currently employed?',
  'ca:incomeprotection_insurance:questionnaire_employed:p:text':
    'Income Protection replaces part of what you earn, so it’s for people who are working.',
  'ca:incomeprotection_insurance:questionnaire_salary:p:title': 'How much do you earn?',
  'ca:incomeprotection_insurance:questionnaire_salary:p:text':
    'Choose the range that matches your yearly income from work, before tax.',

  // Income protection: decline
  'ca:incomeprotection_insurance:bind_stop:p:text_1':
    'Based on your responses, we’re unable to offer you Income Protection coverage at this time.',
  'ca:incomeprotection_insurance:bind_stop:p:text_2':
    "You're eligible for Accidental Death & Dismemberment coverage up to $250,000!",

  // Income protection: coverage
  'ca:incomeprotection_insurance:coverage:p:text':
    "Congratulations! You’re eligible for Income Protection Insurance of <bold>$375 per week<sup>1</sup></bold> for up to 26 weeks when you're unable to work due to an accident. This coverage also includes up to $100,000 in Accidental Death and Dismemberment insurance.",
  'ca:incomeprotection_insurance:coverage:p:per_week': 'per week',
  'ca:incomeprotection_plan:income_replacement': 'INCOME REPLACEMENT',
  'ca:incomeprotection_plan:accidental_death': 'ACCIDENTAL DEATH',
  'ca:incomeprotection_plan:permanent_disability': 'PERMANENT DISABILITY',
  'ca:incomeprotection_plan:accidental_medical': 'ACCIDENTAL MEDICAL',
  'ca:incomeprotection_insurance:coverage:p:exclusions': 'Exclusions:',
  'ca:incomeprotection_insurance:coverage:p:exclusions_details':
    '• Natural Causes\r\n• Suicide or attempt thereof\r\n• Self inflicted injury\r\n• Acts of war (declared or undeclared)\r\n• Mental incapacity\r\n• Aircraft pilots and crew members\r\n• Any flight unless it is a commercial airline',
  'ca:incomeprotection_insurance:coverage:p:notes':
    'For a full list of exclusions and limitations please review the <u>Policy Wording</u>.',
  'ca:incomeprotection_insurance:coverage:p:foot_notes':
    '(1) The weekly accident indemnity of $375 is an all-source maximum. All your income together, this benefit included, can’t be more than 80% of your regular net income before the disability.',

  // Income protection: table of benefits
  'ca:incomeprotection_insurance:coverage_detail:p:row1_column_1':
    'Accidental Death & Dismemberment',
  'ca:incomeprotection_insurance:coverage_detail:p:row1_column_2': 'Up to $100,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row2_column_1': 'Rehabilitation',
  'ca:incomeprotection_insurance:coverage_detail:p:row2_column_2': 'Up to $15,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row3_column_1':
    'Home Alteration and Vehicle Modification',
  'ca:incomeprotection_insurance:coverage_detail:p:row3_column_2': 'Up to $15,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row4_column_1':
    'Workplace Modification and Accommodation',
  'ca:incomeprotection_insurance:coverage_detail:p:row4_column_2': 'Up to $5,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row5_column_1': 'Psychological Therapy',
  'ca:incomeprotection_insurance:coverage_detail:p:row5_column_2': 'Up to $5,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row6_column_1': 'Family Transportation',
  'ca:incomeprotection_insurance:coverage_detail:p:row6_column_2': 'Up to $15,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row7_column_1': 'Repatriation Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row7_column_2': 'Up to $15,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row8_column_1': 'Day Care',
  'ca:incomeprotection_insurance:coverage_detail:p:row8_column_2': 'Up to $5,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row9_column_1':
    'Dependent Child Educational Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row9_column_2': 'Up to $5,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row10_column_1': 'Spousal Educational Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row10_column_2': 'Up to $15,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row11_column_1': 'Funeral Expense',
  'ca:incomeprotection_insurance:coverage_detail:p:row11_column_2': 'Up to $5,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row12_column_1': 'Bereavement Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row12_column_2': 'Up to $1,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row13_column_1': 'Disability Fitness Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row13_column_2': 'Up to $5,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row14_column_1':
    'Permanent and Total Disability',
  'ca:incomeprotection_insurance:coverage_detail:p:row14_column_2': 'Up to 50% of Principal Sum',
  'ca:incomeprotection_insurance:coverage_detail:p:row15_column_1': 'Burn Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row15_column_2': 'Up to $25,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row16_column_1': 'Fracture Benefit',
  'ca:incomeprotection_insurance:coverage_detail:p:row16_column_2': 'Up to $2,500',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_1': 'Accidental Medical',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_2': 'Up to $50,000',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_1_subtext':
    'Accidental Paramedical\r\nAccidental Dental\r\nProsthetic Appliances\r\nEyeglasses and Contact Lens Expense',
  'ca:incomeprotection_insurance:coverage_detail:p:row17_column_2_subtext':
    'Up to $5,000\r\nUp to $1,000\r\nUp to $1,000\r\nUp to $500',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_1': 'Weekly Accident Indemnity',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_2': '$375 / week',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_1_subtext':
    'Maximum Duration\r\nWaiting Period\r\nTax Status\r\nAll-source Maximum',
  'ca:incomeprotection_insurance:coverage_detail:p:row18_column_2_subtext':
    '26 weeks\r\n7 days\r\nNon-Taxable\r\n80% of regular net income',

  // Hospital cash offered with income protection
  'ca:incomeprotection_insurance:upsell:p:title': 'Hospital Cash',
  'ca:incomeprotection_insurance:upsell:p:text':
    'Add Hospital Cash coverage<sup>1</sup> and get paid for each day you are hospitalized, based on the payment amount you choose below. You could use the money to pay for in-room services, parking or to take care of children or pets when you are hospitalized.',
  'ca:incomeprotection_insurance:upsell:p:daily_payment': 'Select daily payment amount:',
  'ca:incomeprotection_insurance:upsell:p:foot_notes':
    '(1) Exclusions:\r\n• Suicide or attempt thereof\r\n• Self-inflicted injury\r\n• Illegal activity\r\n• Acts of war (declared or not)\r\n• Active duty in the armed forces',
  'ca:incomeprotection_insurance:upsell:p:notes':
    'For a full list of exclusions and limitations please review the <u>Policy Wording</u>.',

  // Income protection: quote summary
  'ca:incomeprotection_insurance:quote_summary:modal:cancel_protection_text':
    'Without Income Protection, you won’t get a weekly benefit if an accident keeps you from working.',

  // Kids insurance: introduction
  'ca:kids_insurance:introduction:p:title': 'Kids Insurance',
  'ca:kids_insurance:introduction:p:description':
    'Protect your children, and your budget, if they’re injured or diagnosed with a life-threatening illness.',
  'ca:kids_insurance:introduction:p:notes':
    '<checkicon>Adds to your provincial health plan</checkicon>\r\n<checkicon>Covers dental work, eyeglasses and hospital expenses after an accident</checkicon>\r\n<checkicon>For children up to the age of 26</checkicon>\r\n<checkicon>Family discount for three or more siblings</checkicon>',

  // Kids insurance: choosing the children
  'ca:kids_insurance:select_travellers:link:add_child': 'Add Child',
  'ca:kids_insurance:select_travellers:p:note':
    'Children up to the age of 26 are eligible for this coverage.',
  'kid_insurance:p:different_province_warning':
    'Hi {{firstName}}, \r\n\r\nYou need to purchase separate policies for kids that are living in different provinces.',
  'ca:kids_insurance:family_modal:modal:siblings_question': 'Are they siblings?',
  'ca:kids_insurance:family_modal:modal:siblings_text':
    'Immediate siblings within your family qualify for a family discount!',

  // Kids insurance: adding a child
  'ca:kids_insurance:add_child_name:p:name': 'What’s your child’s name?',
  'ca:kids_insurance:add_child_birthday:p:birthday': 'What’s your child’s date of birth?',
  'ca:kids_insurance:add_child_birthday:p:birthday_text':
    'Children aged 18 to 26 must attend school full-time.',
  'ca:kids_insurance:add_child_birthday:p:birthday_warning':
    'Children older than 26 years of age are not eligible.',
  'ca:kids_insurance:add_child_address:link:address': 'Enter address manually',
  'ca:kids_insurance:add_child_address:link:location': 'Use my current location',

  // Kids insurance: school question
  'ca:kids_insurance:school_question_singular:p:school_question':
    'Is {{firstName}} enrolled in school full-time?',
  'ca:kids_insurance:school_question_plural:p:school_question':
    'Are all children enrolled in school full-time?',
  'ca:kids_insurance:school_question:p:fulltime_school_text':
    'Only children aged 18 to 26 have to be. Studying remotely, distance-education, or at home are also eligible. For post-secondary students, full-time means being enrolled in a minimum of three courses at the same time during any four-month period.',

  // Kids insurance: decline
  'ca:kids_insurance:no_service:p:unfortunately_text':
    'To be eligible for Kids Insurance, all children between the ages of 18 and 26 must attend school full-time.',
  'ca:kids_insurance:no_service:p:however': 'However,',
  'ca:kids_insurance:no_service:p:however_text':
    'If any of your children are still eligible, you could get Kids Insurance for them separately!',

  // Kids insurance: coverage
  'ca:kids_insurance:coverage:p:text':
    'Accidents will happen! Protect your family against unexpected costs<sup>1</sup> if your children get injured or diagnosed with a life-threatening illness. This coverage is supplementary to your provincial health plan.',
  'ca:kids_insurance:coverage:p:plan_broken_eyeglass': 'BROKEN EYEGLASSES',
  'ca:kids_insurance:coverage:p:plan_accidental_dental': 'ACCIDENTAL DENTAL',
  'ca:kids_insurance:coverage:p:plan_critical_illness': 'CRITICAL ILLNESS',
  'ca:kids_insurance:coverage:p:plan_hospital_express': 'HOSPITAL EXPENSES',
  'ca:kids_insurance:coverage:p:plan_medical_equipment': 'MEDICAL EQUIPMENT',
  'ca:kids_insurance:coverage:p:plan_emergency_transportation': 'EMERGENCY TRANSPORTATION',
  'ca:kids_insurance:coverage:p:plan_tutor': 'TUTORING',
  'ca:kids_insurance:coverage:p:not_covered_content_1':
    'Injuries that happened, and illnesses that were diagnosed, before the coverage started',
  'ca:kids_insurance:coverage:p:not_covered_content_2':
    'Expenses that your provincial health plan or other insurance pays',
  'ca:kids_insurance:coverage:p:not_covered_content_3':
    'Dental work and eyeglasses that aren’t needed because of an accident',
  'ca:kids_insurance:coverage:p:not_covered_content_4':
    'Suicide, attempted suicide or self-inflicted injury',
  'ca:kids_insurance:coverage:p:not_covered_content_5':
    'Injuries caused by illegal activity, or by the use of alcohol or drugs',
  'ca:kids_insurance:coverage:p:not_covered_content_6':
    'Injuries from professional sports or motor racing',
  'ca:kids_insurance:coverage:p:not_covered_content_7': 'Acts of war (declared or not)',
  'ca:kids_insurance:coverage:p:see_full_text':
    'For a complete list of coverage details, please refer to the',
  'ca:kids_insurance:coverage:p:notes_1':
    '(1) Each benefit is paid up to its limit, for each insured child and each policy year.',
  'ca:kids_insurance:coverage:p:notes_2':
    'Your provincial health plan and any other insurance pay for expenses first. Kids Insurance then pays for what’s left, up to the limit.',

  // Kids insurance: table of benefits
  'ca:kids_insurance:coverage_detail:p:sub_title_1':
    'Medical Treatment & Transportation<SUP>1</SUP>',
  'ca:kids_insurance:coverage_detail:p:section1_row1_text1': 'Hospital Expenses',
  'ca:kids_insurance:coverage_detail:p:section1_row1_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:section1_row2_text1': 'Emergency Transportation',
  'ca:kids_insurance:coverage_detail:p:section1_row2_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:section1_row3_text1': 'Accidental Dental',
  'ca:kids_insurance:coverage_detail:p:section1_row3_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:section1_row4_text1': 'Broken Eyeglasses and Contact Lenses',
  'ca:kids_insurance:coverage_detail:p:section1_row4_text2': 'Up to $200',
  'ca:kids_insurance:coverage_detail:p:section1_row5_text1': 'X-rays and Laboratory Tests',
  'ca:kids_insurance:coverage_detail:p:section1_row5_text2': 'Up to $1,000',
  'ca:kids_insurance:coverage_detail:p:section1_row6_text1': 'Prescription Drugs',
  'ca:kids_insurance:coverage_detail:p:section1_row6_text2': 'Up to $1,000',
  'ca:kids_insurance:coverage_detail:p:section1_row7_text1': 'Private Nursing',
  'ca:kids_insurance:coverage_detail:p:section1_row7_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:section1_row8_text1': 'Physiotherapy and Chiropractic Care',
  'ca:kids_insurance:coverage_detail:p:section1_row8_text2': 'Up to $500',
  'ca:kids_insurance:coverage_detail:p:section1_row9_text1': 'Psychological Therapy',
  'ca:kids_insurance:coverage_detail:p:section1_row9_text2': 'Up to $1,000',
  'ca:kids_insurance:coverage_detail:p:section1_row10_text1': 'Rehabilitation',
  'ca:kids_insurance:coverage_detail:p:section1_row10_text2': 'Up to $2,500',
  'ca:kids_insurance:coverage_detail:p:sub_title_2': 'Medical Equipment',
  'ca:kids_insurance:coverage_detail:p:section2_row1_text1': 'Crutches, Splints and Braces',
  'ca:kids_insurance:coverage_detail:p:section2_row1_text2': 'Up to $500',
  'ca:kids_insurance:coverage_detail:p:section2_row2_text1': 'Wheelchair Rental',
  'ca:kids_insurance:coverage_detail:p:section2_row2_text2': 'Up to $1,000',
  'ca:kids_insurance:coverage_detail:p:section2_row3_text1': 'Hospital Bed Rental',
  'ca:kids_insurance:coverage_detail:p:section2_row3_text2': 'Up to $1,000',
  'ca:kids_insurance:coverage_detail:p:section2_row4_text1': 'Hearing Aids',
  'ca:kids_insurance:coverage_detail:p:section2_row4_text2': 'Up to $500',
  'ca:kids_insurance:coverage_detail:p:section2_row5_text1': 'Artificial Limbs and Eyes',
  'ca:kids_insurance:coverage_detail:p:section2_row5_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:sub_title_3': 'Travel',
  'ca:kids_insurance:coverage_detail:p:section3_row1_text1': 'Family Transportation',
  'ca:kids_insurance:coverage_detail:p:section3_row1_text2': 'Up to $2,500',
  'ca:kids_insurance:coverage_detail:p:section3_row2_text1': 'Meals and Accommodation for a Parent',
  'ca:kids_insurance:coverage_detail:p:section3_row2_text2': 'Up to $1,500',
  'ca:kids_insurance:coverage_detail:p:section3_row3_text1': 'Return Home After Treatment',
  'ca:kids_insurance:coverage_detail:p:section3_row3_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:sub_title_4': 'Critical Illness',
  'ca:kids_insurance:coverage_detail:p:section4_row1_text1': 'Life-threatening Cancer',
  'ca:kids_insurance:coverage_detail:p:section4_row1_text2': '$5,000',
  'ca:kids_insurance:coverage_detail:p:section4_row2_text1': 'Major Organ Failure',
  'ca:kids_insurance:coverage_detail:p:section4_row2_text2': '$5,000',
  'ca:kids_insurance:coverage_detail:p:section4_row3_text1': 'Bacterial Meningitis',
  'ca:kids_insurance:coverage_detail:p:section4_row3_text2': '$5,000',
  'ca:kids_insurance:coverage_detail:p:sub_title_5': 'Other',
  'ca:kids_insurance:coverage_detail:p:section5_row1_text1': 'Tutoring',
  'ca:kids_insurance:coverage_detail:p:section5_row1_text2': 'Up to $1,000',
  'ca:kids_insurance:coverage_detail:p:section5_row2_text1': 'Loss of Limb, Sight or Hearing',
  'ca:kids_insurance:coverage_detail:p:section5_row2_text2': 'Up to $50,000',
  'ca:kids_insurance:coverage_detail:p:section5_row3_text1': 'Funeral Expense',
  'ca:kids_insurance:coverage_detail:p:section5_row3_text2': 'Up to $5,000',
  'ca:kids_insurance:coverage_detail:p:note':
    '(1) All benefits must be pre-arranged with MSH Assistance. For complete details please refer to',

  // Kids insurance: quote summary and terms
  'ca:kids_insurance:quote_summary:p:price_note':
    'Only {{firstAmount}} for the first year, {{afterAmount}}/yr after.\r\nBilled annually, cancel anytime.',
  'kids:quote_summary:p:price_note':
    'Only {{afterAmount}} for the first year, {{secondAmount}}/yr after.\r\nBilled annually, cancel anytime.',
  'kids:quote_summary:p:price_no_credit_note': 'Billed annually, cancel anytime.',
  'ca:kids_insurance:quote_summary:p:rates':
    'Prices are in Canadian dollars and may change when you renew.',
  'ca:kids_insurance:quote_summary:p:lloyd_insurance_provider':
    'Insured by underwriters at Lloyd’s',
  'ca:kids_insurance:quote_summary:p:lloyd_claim_address': `Send claims to: ${contacts.kidsClaimsAddress}`,
  'ca:kids_insurance:quote_summary:modal:cancel_protection_question': 'Remove Kids Insurance?',
  'ca:kids_insurance:quote_summary:modal:cancel_protection_text':
    'Without this coverage, you’ll pay for what your provincial health plan doesn’t cover if your children get injured or seriously ill.',
  'ca:kids_insurance:quote_summary:button:agree_protection': 'Keep coverage',
  'ca:kids_insurance:quote_summary:button:cancel_protection': 'Remove coverage',
  'ca:kids_insurance:purchase_term:p:title': 'Terms and Conditions',
  'ca:kids_insurance:quote_terms:modal:p:text':
    'By accepting, you agree to the following terms and conditions of Kids Insurance:',
};

/**
 * The export hands over the table object itself, not a copy, and const only stops the name from
 * being reassigned, so a write to an entry would be seen by every importer. No type is declared,
 * so TypeScript infers the exact set of keys: renaming one is reported where it is used as a
 * literal, but not where a key is put together as a plain string at run time. There, a missing key
 * simply yields undefined.
 */
export default texts;
