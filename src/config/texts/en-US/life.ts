/*
 * Builds one flat table of English display strings for term life and accident insurance, from the
 * product introductions through the application, beneficiaries and benefit limits to the purchase
 * terms. Each entry pairs a colon-separated key with finished text, so a screen's wording is
 * spread over sibling keys rather than nested objects. Two kinds of value get into the text at
 * different times: contact details are inserted here while the module loads, whereas names and
 * amounts in double braces stay as literal markers for whatever code displays the string. Markup
 * tags are likewise plain characters at this point, and nothing here parses them. The finished
 * object is the module's single export.
 */
import { contacts } from '@/config/contacts';

/**
 * Keys are matched as whole strings, so a prefix such as "us:" or "ca:" and the exact spelling are
 * part of the key, and renaming one means changing its lookups too. Text in double braces, as in
 * {{firstName}}, {{coverageMax}} and {{name}}, must survive edits and translation unchanged, and
 * so must tag names and their pairing. Numbered tags tell the links within one string apart:
 * notes_1 uses link1 and link3 for the same visible words. The three backtick strings read
 * contacts once, at load, so a later change to contacts doesn't alter them. Several facts are
 * repeated: the $200,000 maximum also appears as '200000' in the table rows, without symbol or
 * comma.
 */
const texts = {
  // Introductions of the life products, and the tiles that open them
  'life_insurance:p:notes':
    '<checkicon>Terms of 10, 20 or 30 years</checkicon>\r\n<checkicon>A price that stays the same for the whole term</checkicon>\r\n<checkicon>No medical exam, just a few questions</checkicon>\r\n<checkicon>For people from 18 to 64 and a half</checkicon>',
  'us:life_home:button:accident_insurance_disabled': 'AD&D Insurance',
  'us:life_home:button:accident_insurance_usa_disabled': 'AD&D Insurance',
  'us:life_home:button:hospital_cash_insurance_disabled': 'Hospital Cash',
  'us:accident_insurance:p:description':
    'Protect yourself and your family if an accident takes your life or leaves you with a permanent disability.',
  'us:accident_insurance:p:notes':
    '<checkicon>Up to $200,000 of coverage</checkicon>\r\n<checkicon>Funeral planning included</checkicon>\r\n<checkicon>For people aged 18 to 70</checkicon>\r\n<checkicon>30-day money-back guarantee (10 days in Oklahoma)</checkicon>',

  // Term life: estimate
  'termlife_insurance:quote_estimate:p:title': 'Quote estimate',
  'termlife_insurance:quote_estimate:p:text':
    '{{firstName}}, you may be eligible for up to <bold>{{coverageMax}}</bold> of Life Insurance coverage!',
  'termlife_insurance:coverage:p:pick_coverage_amount_text': 'Pick Coverage Amount',
  'termlife_insurance:coverage:p:how_much_need_text': 'How much do I need?',
  'termlife_insurance:coverage:p:choose_term_length_text': 'Choose Term Length',
  'termlife_insurance:quote_estimate:p:quote_estimate_text': 'QUOTE ESTIMATE',
  'termlife_insurance:quote_estimate:p:foot_note':
    'This price is just an estimate and does not guarantee coverage.',
  'termlife_insurance:term_length_modal:p:title': 'Term Length',
  'termlife_insurance:term_length_modal:p:text':
    'Term Length is the number of years for which the price of your Life Insurance is guaranteed. Depending on your age, you may be eligible for 10, 20 or 30 years. We recommend the longest term available to you, because a new policy may cost much more later, when you’re older or if your health has changed.',

  // Term life: how much coverage is needed
  'ca:termlife_insurance:need_analysis_modal:p:total_assets_text':
    'Total Asset Value includes real estate you own, savings, stocks, bonds, retirement accounts such as a 401(k) or an IRA, and any other assets you may have.',
  'termlife_insurance:need_analysis_modal:p:text:disclaimer': 'Disclaimer:',
  'ca:termlife_insurance:need_analysis_modal:p:disclaimer':
    'The maximum coverage available to you will depend on your health status and age.',

  // Term life: start of the application
  'life:letsgetstared:p:title': 'Let’s get started!',
  'life:letsgetstared:p:description':
    'To apply, answer some questions about yourself and your health.\r\n\r\nKeep your <bold>driver’s license</bold> and your <bold>Social Security number</bold> at hand.',
  'life:button:begin': 'Begin',
  'life:data_secure:p:title': 'Your data is secure & encrypted.',
  'life:data_secure:p:view_our': 'View our',
  'life:data_secure:p:for_details': 'for details.',
  'life:healthinfo:p:title': 'Your health information',
  'life:healthinfo:p:description':
    'There’s no medical exam. Instead, the insurer looks at your answers and at your medical and prescription records. Please read the authorization below, then confirm.',
  'life:healthinfo:authorization:title': 'Authorization to collect and share health information',
  'life:healthinfo:authorization:description':
    'I authorize any doctor, hospital, clinic, pharmacy, pharmacy benefit manager, laboratory, insurance company, medical information bureau and consumer reporting agency that has information about me to give it to the insurer and to those who work for it. This includes my medical history, my prescriptions, my driving record and my earlier insurance applications.\r\n\r\nThe insurer uses this information to decide whether it can insure me and at what price, to manage my policy and to review claims. It may share the information with its reinsurers, with a medical information bureau and with anyone else the law allows or requires. Information that has been shared may no longer be protected by federal privacy rules.\r\n\r\nThis authorization is valid for 24 months from today. I can withdraw it at any time by writing to the insurer. That doesn’t undo what the insurer has already done with it. If I don’t give this authorization, the insurer can’t process my application. I can ask for a copy, and a copy is as valid as the original.',

  // Term life: replacing a policy
  'life:contact_agent:hi': 'Hi',
  'life:contact_agent:description':
    'To replace a life insurance policy that you already have, please speak with one of our licensed agents.',
  'life:contact_agent:call_us_now': 'Call us now.',

  // Term life: result of the medical records check
  'life:message_mib_rx_results_msg1': 'We’re unable to offer you Life Insurance at this time.',
  'life:message_mib_rx_results_msg2':
    'The decision is based, in whole or in part, on the medical and prescription records that you authorized the insurer to see.',
  'life:message_mib_rx_results_msg3':
    'You can ask for a free copy of these records within 60 days, and have them corrected if something in them is wrong.',
  'life:bind_stop:p:text_2':
    'You’re still eligible for Accidental Death & Dismemberment coverage up to $200,000!',

  // Term life: coverage
  'ca:termlife_insurance:coverage:p:exclusion_1':
    'Suicide within the first two years of the policy (one year in some states)',

  // Critical illness offered with term life
  'ci_upsell:p:text':
    'Add <bold><sup>coverage_amount</sup></bold> of critical illness coverage to your Life Insurance. It pays you cash for cancer, heart attack, stroke and other life-threatening illnesses.',
  'ci_upsell:p:note_2': 'See the',
  'ci_coverage:modal:p:text':
    'This is the amount that the insurer offers with the Life Insurance you chose. It’s paid to you if you’re diagnosed with an illness that is covered.',

  // Signing the application
  'life:modal_confirmation_agreement_details':
    'When you check the box and confirm, you sign this document electronically. Your electronic signature counts the same as one on paper.\r\n\r\nBy signing, you confirm that:\r\n\r\n• you’ve read the document;\r\n• the information in it is true and complete;\r\n• you agree to receive your policy and our notices electronically, and you have a device on which you can open and save them.\r\n\r\nYou can ask us for a paper copy, or withdraw your consent to electronic documents, at any time and free of charge.',

  // Beneficiaries
  'beneficiaries_relationship:modal:p:life_partner': 'Life Partner',
  'beneficiaries_relationship:modal:p:son': 'Son',
  'beneficiaries_relationship:modal:p:daughter': 'Daughter',
  'beneficiaries_relationship:modal:p:brother': 'Brother',
  'beneficiaries_relationship:modal:p:sister': 'Sister',
  'beneficiaries_relationship:modal:p:mother': 'Mother',
  'beneficiaries_relationship:modal:p:father': 'Father',

  // Accident coverage
  'accident_insurance_us:p:title': 'AD&D Insurance',
  'us:accident_insurance:coverage:p:text':
    'Congratulations {{name}}! You qualify for up to <bold>$200,000</bold><sup>1</sup> of accident coverage. It pays a lump sum if an accident takes your life or leaves you with a permanent disability, such as the loss of a limb or of your sight.',
  'us:accidental_plan:accidental_death': 'Accidental Death',
  'us:accidental_plan:accidental_disability': 'Accidental Dismemberment',
  'us:accidental_plan:permanent_disability': 'Permanent Disability',
  'us:accidental_plan:funeral_planning': 'Funeral Planning',
  'us:accidental_insurance:replacement:p:notice_title': 'Notice:',
  'us:accidental_insurance:replacement:p:notice_text':
    'This information is required for FL and NJ residents.',
  'us:accidental_insurance:coverage:p:exclusions_details':
    'Exclusions may vary depending on the state of issue. State specific variations will be contained in the issued policy.\r\n\r\nReview <link1>General Exclusions</link1> for a full list.',
  'us:accidental_insurance:coverage:p:foot_notes': `(1) The amount depends on the kind of accident. For complete details please refer to the <link1>Benefits Summary</link1>, or write to us at <link2>${contacts.supportEmail}</link2>.`,

  // Accident: table of benefits
  'us:accidental_insurance:coverage_detail:p:section1_column_heading_1':
    'Insurance Benefits<sup>1</sup>',
  'us:accidental_insurance:coverage_detail:p:section1_column_heading_2': 'LIMITS',
  'us:accidental_insurance:coverage_detail:p:section1_row1_column_1':
    'Accidental Death - <bold>24 Hour</bold>',
  'us:accidental_insurance:coverage_detail:p:section1_row1_column_2': '100000',
  'us:accidental_insurance:coverage_detail:p:section1_row2_column_1':
    'Accidental Death - <bold>MVA</bold>',
  'us:accidental_insurance:coverage_detail:p:section1_row2_column_2': '150000',
  'us:accidental_insurance:coverage_detail:p:section1_row3_column_1':
    'Accidental Death - <bold>Common Carrier</bold>',
  'us:accidental_insurance:coverage_detail:p:section1_row3_column_2': '200000',
  'us:accidental_insurance:coverage_detail:p:section1_row4_column_1':
    'Accidental Dismemberment - <bold>24 Hour</bold>',
  'us:accidental_insurance:coverage_detail:p:section1_row4_column_2': '100000',
  'us:accidental_insurance:coverage_detail:p:section1_row5_column_1':
    'Accidental Dismemberment - <bold>MVA</bold>',
  'us:accidental_insurance:coverage_detail:p:section1_row5_column_2': '150000',
  'us:accidental_insurance:coverage_detail:p:section1_row6_column_1':
    'Accidental Dismemberment - <bold>Common Carrier</bold>',
  'us:accidental_insurance:coverage_detail:p:section1_row6_column_2': '200000',
  'us:accidental_insurance:coverage_detail:p:section2_column_heading_1':
    'Non-Insurance Services<sup>1</sup>',
  'us:accidental_insurance:coverage_detail:p:section2_column_heading_2': 'LIMITS',
  'us:accidental_insurance:coverage_detail:p:section2_row1_column_1': 'Funeral Planning²',
  'us:accidental_insurance:coverage_detail:p:section2_row1_column_2': 'Included',
  'us:accidental_insurance:p:notes_1': `(1) “24 Hour” means any covered accident, at any time of day. “MVA” means a motor vehicle accident. “Common Carrier” means an accident in a plane, train, bus or ship that carries paying passengers. For complete details please refer to the <link1>Benefits Summary</link1>, or write to us at <link2>${contacts.supportEmail}</link2>.\r\n\r\n(2) Funeral Planning is a service, not insurance. See the <link3>Benefits Summary</link3> and the <link4>Funeral Planning Benefits</link4>.`,

  // Quote summary
  'life:quote_summary:p:foot_note': 'Prices are in US dollars.',
  'us:accidental_insurance:quote_summary:p:insurance_underwriter': 'Insurer',
  'us:accidental_insurance:p:provider_contact': `Questions about a claim? Call the insurer at ${contacts.usAccidentClaimsPhone}.`,
  'us:life_add:quote_summary:p:text':
    'Without this coverage, nothing is paid if you’re killed or disabled in an accident.',
  'us:life_add:quote_summary:button:agree_protection': 'Keep coverage',

  // Terms of term life and accident insurance
  'us:term_life:purchase_term:p:bullet_1':
    'You’ve read what this policy pays for and what it doesn’t, and you agree to its terms.',
  'us:term_life:purchase_term:p:bullet_2':
    'The information and the answers you gave are true and complete. If they aren’t, the insurer can deny a claim or cancel the policy.',
  'us:term_life:purchase_term:p:bullet_3':
    'You live in the state shown in your address. Coverage may differ from state to state.',
  'us:term_life:purchase_term:p:bullet_4':
    'You allow Velko and the insurer to collect, use and share the personal information they need to set up your policy, manage it and pay claims.',
  'us:term_life:purchase_term:p:bullet_5':
    'You agree to receive your policy and our notices electronically. You can ask for a paper copy at any time.',
  'us:term_life:purchase_term:p:bullet_6':
    'Your payment card is charged every month until your coverage ends or you cancel it.',
  'us:term_life:purchase_term:p:bullet_7':
    'You can cancel anytime. Your policy says how long you have to get a full refund.',
  'us:term_life:purchase_term:p:bullet_add_4':
    'This is accident-only insurance. It doesn’t pay for death or loss caused by illness, and it doesn’t replace health insurance.',
  'us:term_life:purchase_term:p:bullet_add_5':
    'You get a full refund if you cancel within 30 days of the start of your coverage (10 days in Oklahoma), and none after that.',
};

/**
 * Importers all receive this same object, not a copy, and nothing freezes it, so a write to one
 * entry at run time would show up everywhere it's used. Without a type annotation, TypeScript
 * infers the exact set of keys, while each value is simply a string. That lets typed code catch a
 * misspelled key when it reads a property directly, but it doesn't check that placeholders or tags
 * inside the text are right. If this object is spread together with another, an equal key in the
 * later one replaces the earlier text.
 */
export default texts;
