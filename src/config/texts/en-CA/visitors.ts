/**
 * Holds the English wording, as one flat map from text key to string, for buying medical insurance
 * for visitors to Canada, with or without a Super Visa. The entries follow the purchase:
 * introduction, choice of insurance, insured people, health stop, quote, payment plan, terms and
 * provider. Keys that start with visitors_insurance or super_visa belong to one of the two
 * insurances, while the vtc and text keys carry wording that isn't tied to one of them by its
 * prefix. The map has no logic; tags, line breaks and names in braces stay inside the strings for
 * the code that displays them.
 */
const texts = {
  // Introduction
  'vtc:title': 'Visitors to Canada',
  'vtc:introduction:description':
    'Emergency medical insurance for people who visit Canada, and for parents and grandparents who come on a Super Visa.',
  'vtc:introduction:notes':
    '<checkicon>Hospital, doctors, ambulance and prescription drugs</checkicon>\r\n<checkicon>For visitors from 15 days to 84 years old</checkicon>\r\n<checkicon>Meets the insurance requirements of a Super Visa</checkicon>\r\n<checkicon>Full refund if you cancel before coverage starts</checkicon>',

  // Which of the two insurances
  'vtc:multi_providers:title': 'Which insurance do you need?',
  'vtc:multi_providers:who_is_for': 'Who it’s for',
  'visitors_insurance:title': 'Visitors to Canada Insurance',
  'visitors_insurance:multi_providers:description':
    'Coverage for medical emergencies during a stay of up to 365 days.',
  'visitors_insurance:multi_providers:footer:description':
    'Visitors, and newcomers who aren’t covered by a provincial health plan yet',
  'super_visa:title': 'Super Visa Insurance',
  'super_visa:multi_providers:description':
    'Coverage for medical emergencies for a full year, as a Super Visa requires.',
  'super_visa:multi_providers:footer:description':
    'Parents and grandparents who come to Canada on a Super Visa',

  // Who is to be insured, and the question about the family price
  'text:add_visitor': 'Add a visitor',
  'vtc:insured_selection:popup:title': 'Are they one family?',
  'vtc:insured_selection:popup:subtitle': 'A family pays a lower price together.',
  'vtc:insured_selection:popup:description_1':
    'A family is two adults with their children or grandchildren.',
  'vtc:insured_selection:popup:description_2':
    'The adults are 18 to 69 years old. The children are 20 or younger.',
  'vtc:insured_selection:popup:description_3':
    'If they aren’t one family, tap “No” and choose one or two people at a time.',

  // The health questions rule the insurance out
  'screen:binding_stop:title': 'We can’t offer this insurance',
  'screen:binding_stop:description':
    'This insurance isn’t available for every health condition, so we can’t offer it in this case. One of our licensed agents can help you look for another policy.',

  // Quote: the coverage amount
  'visitors_insurance:quote:description':
    'Coverage for <bold>medical emergencies</bold> in Canada, for the dates you chose.',
  'super_visa:quote:description':
    '<bold>One year</bold> of coverage for medical emergencies in Canada. A Super Visa requires a coverage amount of <bold>$100,000</bold> or more.',
  'text:select_coverage': 'Choose a coverage amount',
  'text:recommended': 'Recommended',
  'vtc:selection_coverage:details':
    'The coverage amount is the most that the insurer pays for one insured person’s medical emergencies.\r\n\r\nA Super Visa needs Super Visa Insurance, with $100,000 or more.',

  // Quote: benefits
  'text:benefits': 'Benefits',
  'text:medical_service': 'Medical care',
  'text:prescription_drugs': 'Prescription drugs',
  'text:accidental_dental2': 'Dental accidents',
  'text:emergency_transportation2': 'Emergency transportation',

  // Quote: the full list of benefits, in order, and their limits
  'text:coverage_highlights': 'Coverage Highlights',
  'text:benefits_1': 'Benefits',
  'text:limits': 'Limits',
  'text:emergency_medical': 'Emergency medical care',
  'text:hospital_accommodation': 'Hospital room',
  'text:medical_services': 'Doctors and surgeons',
  'text:diagnostic_services': 'Tests and X-rays',
  'text:prescriptions': 'Prescription drugs',
  'text:private_duty_nurse': 'Private nurse',
  'text:paramedical_services': 'Physiotherapy and similar care',
  'text:accidental_dental': 'Dental accidents',
  'text:non-injury_dental_pain': 'Dental pain relief',
  'text:medical_appliances': 'Crutches, casts and braces',
  'text:emergency_transportation': 'Emergency transportation',
  'text:repatriation_of_remains': 'Return of remains',
  'text:cremation_and_or_burial': 'Cremation or burial in Canada',
  'text:hospital_allowance': 'Hospital allowance',
  'text:follow_up_visits': 'Follow-up visits',
  'text:return_and_escort_of_children': 'Return and escort of children',
  'text:excess_baggage_return': 'Return of excess baggage',
  'text:accidental_death_dismemberment': 'Accidental death and dismemberment',
  'text:up_to_sum_insured': 'Up to the coverage amount',
  'text:included': 'Included',
  'text:30_days_up_to_500': '30-day supply, up to $500',
  'text:300_per_insured': '$300 per person',
  'text:up_to_250': 'Up to $250',
  'text:up_to_300': 'Up to $300',
  'text:up_to_2500': 'Up to $2,500',
  'text:up_to_3000': 'Up to $3,000',
  'text:up_to_5000': 'Up to $5,000',
  'text:up_to_7500': 'Up to $7,500',
  'text:up_to_25000': 'Up to $25,000',
  'text:up_to_50_per_day': 'Up to $50 a day',
  'text:up_to_3_visits': 'Up to 3 visits',
  'text:for_complete_details_please_refer_to_policy_wording':
    'For complete details, please refer to the <u>policy wording</u>.',

  // Quote: exclusions
  'text:exclusions': 'Exclusions',
  'vtc:text:exclusions':
    'This insurance doesn’t cover:\r\n\r\n• pre-existing conditions that weren’t stable in the 180 days before coverage starts\r\n• illness that begins in the first 48 hours of coverage, if you buy the insurance after the visitor has arrived in Canada\r\n• care that isn’t an emergency, such as check-ups, vaccines and planned surgery\r\n• care that can safely wait until the visitor is home\r\n• routine care during pregnancy, and childbirth\r\n• injuries caused by alcohol or drugs, or by a crime that the insured person commits\r\n• injuries from professional sports, motor racing and other high-risk activities',
  'text:open_modal:pdf:policy_wordings': 'See every exclusion in the <u>policy wording</u>.',

  // How to pay for a Super Visa policy. The server's figures replace the names in single braces.
  'text:choose_your_payment_plan': 'Choose your payment plan',
  'text:one_time': 'One payment',
  'text:monthly': 'Monthly instalments',
  'screen:choose_your_payment_plan:text:one_time': 'You pay {amount} once, today.',
  'screen:choose_your_payment_plan:text:all_attributes':
    'You pay {down_payment} today, then {instalments} monthly instalments of {amount}. Each instalment includes a fee of {instalment_fee}.',

  // Terms and conditions
  'text:terms:lloyd-vtc:point-1':
    'Each insured person is between 15 days and 84 years old when coverage starts, and isn’t covered by a provincial or territorial health plan.',
  'text:terms:lloyd-vtc:point-2':
    'You’ve answered the health questions truthfully and completely for each insured person. If an answer is wrong, the insurer may refuse a claim or cancel the policy.',
  'text:terms:lloyd-vtc:point-3':
    'The insurance covers emergencies that begin while the policy is in effect. It covers a pre-existing condition only if it was stable in the 180 days before coverage starts.',
  'text:terms:lloyd-vtc:point-4':
    'If you buy the insurance after the insured person has arrived in Canada, there is a waiting period of 48 hours for illness. Injuries are covered from the start.',
  'text:terms:lloyd-vtc:point-5':
    'In an emergency, the insured person or someone with them calls the assistance number on the policy before treatment or, if that isn’t possible, within 24 hours. Otherwise, the insurer may pay less.',
  'text:terms:lloyd-vtc:point-6':
    'If you cancel before coverage starts, for example because a Super Visa was refused, you receive a full refund.',
  'text:terms:lloyd-vtc:point-7':
    'If you cancel after coverage has started, you receive a refund for the days that are left if nobody has made a claim. A minimum premium of $25 is kept.',
  'text:terms:lloyd-vtc:point-8':
    'The policy wording holds all benefits, limits, conditions and exclusions. You’ve read it and you accept it for each insured person.',

  // Provider, below the policy in the quote summary
  'visitors_insurance:description':
    'Insured by underwriters at Lloyd’s. For help in an emergency or to make a claim, call the assistance number on your policy.',
  'super_visa:description':
    'Insured by underwriters at Lloyd’s. For help in an emergency or to make a claim, call the assistance number on your policy.',
};

/**
 * Some keys have near twins with the same wording, such as text:benefits and text:benefits_1, or
 * text:accidental_dental and text:accidental_dental2. They serve different sections of the quote,
 * so one can be reworded without touching the other, and neither can stand in for the other by
 * key. Several limit keys also spell out their amount: text:up_to_2500 shows $2,500. For a new
 * limit, add a new key instead of changing that value, or each benefit that uses the key changes
 * with it. Many keys here name no product, so when such maps are spread into one object, an equal
 * key in a later map silently wins.
 */
export default texts;
