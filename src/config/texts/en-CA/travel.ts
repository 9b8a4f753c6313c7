/*
 * Carries the en-CA wording for buying travel insurance, following the purchase from product
 * introductions through travellers, health questions, dates, coverages and options to the quote,
 * payment and payment failure. The strings are static apart from claims and support details, which
 * come from the shared contacts object, either as whole values or inside the provider
 * descriptions. Double-brace names stay in the text for the caller to replace, and inline tags
 * mark emphasis, links and footnotes. Eligibility rules and limits are only described here, not
 * enforced, and many are restated on several screens, so one rule change usually touches several
 * distant keys.
 */
import { contacts } from '@/config/contacts';

/**
 * Quote style matters in this object. The air travel and rescue limits are '${{value}}' in single
 * quotes, where the dollar sign is an ordinary character in front of a placeholder: a value of 500
 * gives "$500". In backticks the same characters would become an interpolated expression that
 * looks for a variable called value. The provider descriptions do use backticks, because their
 * contact details are inserted while the object is being built. A contact that was undefined would
 * appear there as the word "undefined", not as a gap.
 */
const texts = {
  // Introductions of the travel products
  'singletrip_medical_insurance:p:title': 'Single Trip Medical',
  'singletrip_medical_insurance:p:description':
    'For people who live in Canada: one trip, covered from the day you leave until the day you return. If you get sick or hurt away from home, your policy pays for your eligible emergency medical care. Leave out anyone who already has travel medical insurance for the whole trip. A multi-trip policy covers every trip up to the length you chose; for a longer one, choose Single Trip Top-up.',
  'singletrip_medical_insurance:p:notes':
    '<checkicon>Up to $10,000,000 in emergency medical coverage for each traveller</checkicon>\r\n<checkicon>COVID-19 medical emergencies included</checkicon>\r\n<checkicon>Choose your deductible, from $0 to $5,000</checkicon>\r\n<checkicon>Already left? You can still buy coverage if you left less than 7 days ago</checkicon>',
  'multitrip_medical_insurance:p:title': 'Multi-Trip Annual',
  'multitrip_medical_insurance:p:description':
    'One policy for all your trips in a year. Choose the length of your longest trip, then travel as often as you like. If you have one already, it covers you until it expires.',
  'multitrip_medical_insurance:p:notes':
    '<checkicon>Any number of trips in a year, each up to 10, 20, 35 or 60 days</checkicon>\r\n<checkicon>Up to $10,000,000 in emergency medical coverage for each traveller</checkicon>\r\n<checkicon>COVID-19 medical emergencies included</checkicon>\r\n<checkicon>Choose your deductible, from $0 to $5,000</checkicon>',
  'singletrip_top_up:p:title': 'Single Trip Top-up',
  'singletrip_top_up:p:description':
    'Does your credit card, work plan or multi-trip policy cover only part of your trip? A top-up covers the remaining days.',
  'singletrip_top_up:p:notes':
    '<checkicon>Pay only for the days your other plan doesn’t cover</checkicon>\r\n<checkicon>Up to $10,000,000 in emergency medical coverage for each traveller</checkicon>\r\n<checkicon>Starts the day after your other plan ends</checkicon>',
  'trip_cancellation:p:title': 'Trip Cancellation / Interruption',
  'trip_cancellation:p:description':
    'Get back what you paid for your trip if something unexpected makes you cancel it or come home early.',
  'trip_cancellation:p:notes':
    '<checkicon>Up to $5,000 in trip cancellation coverage for each traveller</checkicon>\r\n<checkicon>Up to $25,000 in trip interruption coverage for each traveller</checkicon>\r\n<checkicon>Option to cancel for any reason, if you leave in more than 10 days</checkicon>',

  // Choice between trip cancellation and trip interruption
  'ca:travel_trip_can_int:p:coverage_needed_title': 'Which coverage do you need?',
  'ca:travel_trip_can_int:p:title_canint': 'Trip Cancellation & Interruption',
  'ca:travel_trip_can_int:p:text_canint':
    'For a trip that starts at least 7 days from now. Covers you if you have to cancel before you leave, or come home early.',
  'ca:travel_trip_can_int:p:title_int': 'Trip Interruption Only',
  'ca:travel_trip_can_int:p:text_int':
    'Covers you from your departure, if something unexpected interrupts or delays your trip. You can buy it up to the day you leave.',

  // Who is travelling
  'select_travellers:p:title': 'Who will be going on the trip?',
  'select_travellers:button:add_traveller': 'Add family member',
  'select_travellers:button:add_family_member': 'Add family member',
  'select_travellers:link:manage_travellers': 'Manage my family',
  'select_travellers:button:manage_family_member': 'Manage my family',
  yrs: 'yrs',
  'select_travellers_covid:p:hi_text': 'Hi {{firstName}},',
  'select_travellers_covid:p:warning_text':
    'You can buy this insurance for one person at a time, or for a family of three or more.\r\n\r\nTo see if your family qualifies, read about our',
  'select_travellers_covid:p:familyplan_text': 'Family Plan',
  'select_travellers:modal:p:title': 'Are you sure you want to exit the quote process?',

  // Family & Friends Plan question
  'travel_family:modal:p:title': 'Are all travellers family and friends?',
  'travel_family:modal:p:subtext_1': 'You may qualify for the Family & Friends Plan.',
  'travel_family:modal:p:subtext_2': 'Click here',
  'travel_family:modal:p:subtext_3': 'for more details.',
  'travel_family:modal:button:yes': 'Yes',
  'travel_family:modal:button:no': 'No',

  // A family member's details
  'travel:p:edit_traveller': "Edit {{firstName}}'s info",
  'travel:p:edit_traveller_agreement_1':
    'By tapping "Save," I confirm that I have the authorization of representing the Insured and I also understand that insurance policies have exclusions, conditions, limitations, and eligibility requirements. It is my responsibility to review the policy wordings and benefits summary for more information.',
  'travel:p:edit_traveller_agreement_2':
    'I also confirm that the information I have entered is complete and correct.',
  'travel:p:medical_questionnaire': 'Health Questionnaire',
  'travel:p:fillout_questionnaire': 'Fill out questionnaire',
  'travel:p:view_questionnaire': 'View questionnaire',

  // Health questionnaire for travellers over 59
  'select_questionnaire:p:title': 'Whose health questionnaire would you like to fill out?',
  'traveller_mhq:p:over59_title': 'Health Questionnaire',
  'traveller_mhq:p:over59_subtitle': 'Since you’re over 59, we’ll need to ask you a few questions.',
  'traveller_mhq:p:over59_text_1':
    'Please answer every question correctly. If an answer that affects your price is not accurate, a <bold>$15,000 USD deductible</bold> will apply to any claim, on top of the deductible you choose.\r\n\r\nIf the insurer finds an incomplete or inaccurate answer when you make a claim, you won’t be covered until it is corrected and any additional premium is paid.',
  'traveller_mhq:p:over59_text_2':
    'If you’re not sure about an answer, ask your doctor before you continue.',
  'traveller_mhq:button:over59_fill_question': 'Fill out the questionnaire',
  'traveller_mhq:p:title_confirm_questionnaire': 'Confirm Health Questionnaire',
  'traveller_mhq:p:title_confirm_for': 'Confirm Health Questionnaire',
  'traveller_mhq:p:you_answered': 'You answered:',
  'traveller_mhq:button:yes_correct': 'Yes, this is correct',
  'traveller_mhq:button:no_need_update': 'No, I need to update my answers',
  'traveller_mhq:modal:p:title_your_questionnaire': 'Your Health Questionnaire',
  'traveller_mhq:modal:p:title_traveller_questionnaire': 'Traveller’s Health Questionnaire',
  'traveller_mhq:modal:p:text_1':
    'By tapping “Accept and Continue”, you agree to and confirm the following terms:',
  'traveller_mhq:modal:p:text_2':
    'I confirm, for myself and for every traveller insured under this policy, that the health questionnaire was answered truthfully and accurately. If it was not, I accept that any claim will carry an extra deductible of $15,000 USD, on top of any other deductible, and that no further coverage will be provided until the additional premium based on the true answers is paid.',

  // The five short medical questions
  'mhq_q1:p:app_data':
    'How many prescription <pink>medications</pink> do you take for these conditions?\r\n<ul><li>A heart condition</li><li>A lung condition</li><li>A stroke or mini-stroke</li><li>Diabetes</li></ul>',
  'mhq_q2:p:app_data':
    'In the last 2 months, have you had a new medical condition or a change in your <pink>treatment</pink>?',
  'mhq_q3:p:app_data':
    'How many prescription <pink>medications</pink> do you take in all?\r\n<ul><li><bull>&bull;</bull><bulltext>Count each medication <black>once</black>, whatever the dose.</bulltext></li><li><bull>&bull;</bull><bulltext>Do <black>not</black> count vitamins or medication you buy without a prescription.</bulltext></li></ul>',
  'mhq_q4:p:app_data':
    'Are you waiting for test results, surgery or another <pink>treatment</pink> for a medical condition?',
  'mhq_q5:p:app_data': 'Have you used <pink>tobacco</pink> in the last 12 months?',

  // Medical definitions
  'ca:medical_definition:p:title': 'Medical Definitions',
  'ca:medical_definition:p:sub_title': 'What these words mean in your policy',
  'ca:medical_definition:p:question': 'Not sure what a medical term means?',
  'ca:medical_definition:p:instruction':
    'Read these definitions before you answer. If you’re still not sure, ask your doctor.',
  'ca:medical_definition:p:heading_1': 'Alteration',
  'ca:medical_definition:p:heading_1_content':
    'Starting or stopping a medication, or changing its type, dose or how often you take it. It is not an alteration when:\r\n• you switch between a brand-name and a generic medication of the same dose; or\r\n• you make routine adjustments to insulin or a blood thinner.',
  'ca:medical_definition:p:heading_2': 'Emergency',
  'ca:medical_definition:p:heading_2_content':
    'A sudden and unexpected illness or injury that needs medical care right away and can’t wait until you are back home.',
  'ca:medical_definition:p:heading_3': 'Heart condition',
  'ca:medical_definition:p:heading_3_content':
    'Any disease or disorder of the heart or its arteries, such as a heart attack, angina, an irregular heartbeat, heart failure or a heart valve problem. It includes having a bypass, a stent or a pacemaker.',
  'ca:medical_definition:p:heading_4': 'Hospitalization',
  'ca:medical_definition:p:heading_4_content':
    'A stay of at least one night as a patient in a hospital. A visit to the emergency room that doesn’t lead to a stay is not a hospitalization.',
  'ca:medical_definition:p:heading_5': 'Lung condition',
  'ca:medical_definition:p:heading_5_content':
    'Any disease or disorder of the lungs or airways, such as asthma, chronic bronchitis, emphysema, chronic obstructive pulmonary disease (COPD) or pulmonary fibrosis.',
  'ca:medical_definition:p:heading_6': 'Medical condition',
  'ca:medical_definition:p:heading_6_content':
    'Any illness, injury or symptom, whether or not a doctor has diagnosed it.',
  'ca:medical_definition:p:heading_7': 'Minor ailment',
  'ca:medical_definition:p:heading_7_content':
    'A condition that does not require:\r\n• medication for more than 15 days;\r\n• more than one follow-up visit to a doctor; or\r\n• a hospitalization, surgery or a visit to a specialist.',
  'ca:medical_definition:p:heading_8': 'Pre-existing condition',
  'ca:medical_definition:p:heading_8_content':
    'Any medical condition that you had before your departure. A minor ailment is not a pre-existing condition.',
  'ca:medical_definition:p:heading_9': 'Stable',
  'ca:medical_definition:p:heading_9_content':
    'A pre-existing condition is stable when, in the 90 days before your departure (180 days if you are 60 or older), there has been:\r\n• no new symptom, and no symptom that got worse or came more often;\r\n• no new treatment and no alteration;\r\n• no hospitalization and no referral to a specialist; and\r\n• no test or surgery that you are still waiting for.',
  'ca:medical_definition:p:heading_10': 'Terminal illness',
  'ca:medical_definition:p:heading_10_content':
    'A medical condition for which a doctor has said that you have less than 12 months to live, or for which you receive palliative care.',
  'ca:medical_definition:p:heading_11': 'Treatment',
  'ca:medical_definition:p:heading_11_content':
    'Anything a health professional does, prescribes or recommends for a medical condition, such as medication, tests, therapy or surgery.',

  // Has the trip begun, does it include the USA
  'travelling_left_canada:p:title': 'Have any of the travellers left Canada for this trip yet?',
  'travelling_to_usa:p:title': 'On this trip, will you be travelling to the US?',
  'travelling_to_usa:p:text':
    'Velko offers two travel plans: worldwide, and worldwide excluding the USA.\r\n\r\nIf you’re going to the USA, even for a weekend, answer <bold>YES.</bold>\r\n\r\nJust a stop of less than 5 days on the way to another country? Answer <bold>NO.</bold>',

  // Coverage bought after departure
  'travel_departure:p:duration_title': 'Have you been out of the country for more than 7 days?',
  'travel_waiting_period:p:subtext':
    'A $15 post-departure surcharge will apply to this policy purchase.',

  // An agent has to help
  'binding_stop:p:title': 'Sorry, this request requires agent assistance.',
  'multi_trip:p:agent_request_text':
    'Sorry, you are requesting more Multi trip options which requires agent assistance.',
  'binding_stop:p:subtext':
    'Click on one of the links below to connect with an agent to assist you with your request. Agents are available between 6am to 6pm PST, Monday to Friday.',
  'binding_stop:p:toll_north_america': 'Toll Free (North America)',
  'binding_stop:p:international_call': 'International Calling',
  'binding_stop:p:live_chat': 'Live Chat',
  'binding_stop:p:note_text':
    'If you are calling outside of Canada, standard long distance charges may apply.',

  // Trip dates
  'date_select:p:title_departing': 'When are you departing?',
  'date_select:p:title_leave': 'When did you leave?',
  'date_select:p:title_returning': 'When are you returning?',
  'date_select:p:title_multitrip_leaving': 'When are you leaving for your first trip?',
  'date_select:p:title_covid_leaving': 'When would you like your coverage to begin?',
  'date_select:link:reset_dates': 'Reset Dates',
  'date_select:button:select_departure_date': 'Select a Departure Date',
  'date_select:button:select_return_date': 'Select a Return Date',
  'date_select:button:select_coverage_start_date': 'Select coverage start date',
  'date_select:button:select_covid_coverage_start_date': 'Select Coverage Start Date',
  'date_select:button:confirm': 'Confirm',
  'date_select:p:trip_too_long': 'Sorry, the maximum trip length for this plan is {{days}} days.',
  'date_select:p:same_day_warning': 'The selected policy coverage will end at 11:59PM on',

  // Multi-trip: the longest trip
  'multi_trip:p:coverage_title': 'What is the longest trip you plan on taking?',
  'multi_trip:p:coverage_text':
    'You’re covered for a full year and as many trips as you like, each up to the number of days you choose.',
  'ca:multitrip_coverage:p:max_length_per_trip': 'Max. length per trip',
  'ca:multitrip_coverage:p:you_pay': 'You pay:',
  'ca:multitrip_coverage:p:popular': 'POPULAR',
  'ca:multitrip_coverage:p:need_help': 'Need help? Connect with a licensed agent.',
  'multi_trip:p:coverage_subtitle_1': 'Choose the length of your longest trip.',
  'multi_trip:p:coverage_subtitle_2': 'Every trip this year is covered up to that length.',
  'multi_trip:p:coverage_subtitle_3': 'You can take as many trips as you like.',
  'multi_trip:modal:p:with_multi_trip_title': 'With a Multi Trip Annual Policy:',
  'multi_trip:modal:p:with_multi_trip_content_1':
    'You can take any number of trips in a year, as long as none is longer than the length you chose.',
  'ca:multitrip:modal:p:example':
    '<b>For example,</b> if you plan trips of 5, 12 and 20 days, choose 20 days. All three trips are covered.',
  'multi_trip:modal:p:with_multi_trip_content_2':
    'Coverage starts each time you leave your home province. It ends when you return, or at 11:59 PM on the policy’s expiry date.',
  'multi_trip:modal:p:with_multi_trip_content_3':
    'In Canada, outside your home province, you’re covered beyond the length you chose, until the policy expires.',
  'multi_trip:modal:p:with_multi_trip_content_4':
    'Outside Canada, you’re covered for the length you chose, counted from the day you leave Canada.',
  'multi_trip:modal:p:what_multi_trip_title': 'What is a Multi Trip Annual Policy?',
  'multi_trip:modal:p:what_multi_trip_content':
    'It’s one policy that covers all your trips in a year. You buy it once and don’t need a new policy for each trip.',
  'multi_trip:modal:p:longest_trip_title': 'Why do we ask about your longest trip?',
  'multi_trip:modal:p:longest_trip_content':
    'The policy covers each trip up to the length you choose: 10, 20, 35 or 60 days. A longer length costs more, so choose the one that fits your longest trip.',

  // Top-up: the existing plan
  'top_up:p:same_plan_title': 'Are all travellers part of the same plan?',
  'top_up:p:same_plan_text':
    'In order to be eligible for a Velko top-up policy, all travellers must be covered by the same provider for the initial period of coverage. You can purchase separate policies for each travellers if they are on different plans.',
  'top_up:p:title': 'Your existing plan',
  'top_up:p:text':
    'Tell us about your existing plan, so we can determine how many additional days of coverage you need.',
  'ca:top_up:p:learn_more': 'Learn more about top-ups',
  'top_up:p:length_of_trip': 'Total trip length:',
  'top_up:p:number_of_days': 'Number of days covered by your existing insurance provider:',
  'top_up:p:ex_text': 'ex. 5',
  'top_up:p:trip_length_error':
    'Days covered by your existing insurance provider cannot be less than 1 or greater than trip length.',
  'top_up:p:existing_provider': 'Name of your existing provider:',
  'top_up:p:ex_card_name': 'ex. Credit Card Name',
  'top_up:p:provider_error': 'Provider name cannot be more than 20 characters.',
  'top_up:p:day_needed': 'Top-up days needed:',
  'top_up:modal:p:what_topup_title': 'What is a top-up?',
  'top_up:modal:p:what_topup_text':
    'A top-up adds days of emergency medical coverage to a plan you already have, such as the one that comes with your credit card. It starts when that plan ends.',
  'top_up:modal:p:terms_title': 'Top-up Details',
  'top_up:modal:p:terms_1': 'Coverage starts on:',
  'top_up:modal:p:terms_2': 'the day after the other plan’s expiry date; or',
  'top_up:modal:p:terms_3':
    'if the other plan is an annual plan, the day after its maximum trip length ends.',
  'top_up:modal:p:terms_4':
    'If an illness or injury begins while the other plan covers you, your top-up pays the eligible expenses from the day it starts, as if the illness or injury had begun then, unless other insurance pays them.',
  'top_up:modal:p:terms_5': 'Expenses from before the day your top-up starts are not covered.',
  'top_up_expired:p:title': 'Top-up policy expired',
  'top_up_expired:p:text':
    'The plan you want to top up has already expired. You can cover the rest of your trip with a single trip policy bought after departure.',
  'top_up_expired:button:buy_single_trip': 'Buy Single Trip Policy',

  // Emergency medical coverage
  'ca:emergency_medical:p:title': 'Emergency Travel Medical',
  'ca:emergency_medical:p:text':
    'Up to <bold>$10,000,000</bold><sup>1</sup> of coverage for each traveller for eligible emergency medical expenses<sup>2</sup>, including those related to COVID-19.',
  'ca:travel_insurance:p:covid_modal:link': 'Is COVID-19 included in this plan?',
  'ca:travel_insurance:p:covid_modal:title': 'Is COVID-19 included in this plan?',
  'ca:travel_insurance:p:covid_modal:text':
    'Yes. If you bought your policy on or after October 1, 2022, you’re covered for medical emergencies related to COVID-19, whether or not you are vaccinated.',
  'ca:emergency_medical:p:deductible_title': 'Choose your Deductible (USD)',
  'ca:emergency_medical:p:deductible_text':
    'Tip: A lower <u>deductible</u> means lower out-of-pocket expenses.',
  'ca:deductible_modal:p:what_deductible_title': 'Deductible',
  'ca:deductible_modal:p:what_deductible_text':
    '‘Deductible’ means the portion of eligible expenses you must pay from your own pocket when an eligible claim occurs. For all medical insurance plans, the deductible applies to the expenses remaining after payment by your provincial or territorial government health care plan. The deductible applies per insured, per condition or event.\r\n\r\nWith Velko Insurance, all travel medical claims are subject to a $300 USD deductible. You can eliminate this deductible by paying a little more at the time of policy purchase or choose one of the higher deductible options to reduce your policy premium.',
  'ca:emergency_medical:p:traveller_title': 'Travellers',
  'ca:emergency_medical:p:whats_covered': "What's covered?",
  'ca:emergency_medical_plan:p:hospital_service': 'Hospital Services',
  'ca:emergency_medical_plan:p:ambulance_service': 'Ambulance Services',
  'ca:emergency_medical_plan:p:prescription_drug': 'Prescription Drugs',
  'ca:emergency_medical_plan:p:emergency_air': 'Emergency Air Travel',
  'ca:emergency_medical_plan:p:return_children': 'Return of Children, Pets',
  'ca:emergency_medical:p:see_full_list': 'See full list of coverages',
  'ca:emergency_medical:p:whats_not_covered': "What's not covered?",
  'ca:emergency_medical:p:not_covered_content_1': 'Unstable pre-existing conditions',
  'ca:emergency_medical:p:not_covered_content_2': 'Terminal Illness',
  'ca:emergency_medical:p:not_covered_content_3': 'Acts of war & terrorism',
  'ca:emergency_medical:p:not_covered_content_4': 'Ongoing pregnancy care',
  'ca:emergency_medical:p:not_covered_content_5': 'Abuse of alcohol or any drugs',
  'ca:emergency_medical:p:not_covered_content_6': 'Non-emergency treatment',
  'ca:emergency_medical:p:not_covered_content_7': 'Ongoing care, rehabilitation, or check-ups',
  'ca:emergency_medical:p:exclusion_note': 'For the full list of exclusions, please see the',
  'ca:emergency_medical:p:exclusion_wording': 'Policy Wording',
  'ca:emergency_medical:link:see_notes': 'See Reference Notes',
  'ca:emergency_medical:link:hide_notes': 'Hide Reference Notes',
  'ca:emergency_medical:p:notes_1':
    '(1) Coverage is limited to $50,000 for a traveller who doesn’t have a provincial or territorial health plan.',
  'ca:emergency_medical:p:notes_2':
    '(2) If a traveller is 60 or older, or the trip lasts 35 days or more, you can add coverage for unstable pre-existing conditions on the next screen. Otherwise, it’s included. For a Single Trip Top-up, only the days it covers count.',

  // Coverage table of emergency medical
  'ca:emergency_medical_detail:p:title': 'Coverage Details',
  'ca:emergency_medical_detail:p:sub_title': 'Travel Medical',
  'ca:emergency_medical_detail:p:section1_column_heading_1': 'Medical Benefits<sup>1</sup>',
  'ca:emergency_medical_detail:p:column_heading_2': 'Max Coverage<sup>2</sup>',
  'ca:emergency_medical_detail:p:section1_row1_text_1': 'Hospital Services',
  'ca:emergency_medical_detail:p:section1_row1_text_2': '$10,000,000',
  'ca:emergency_medical_detail:p:section1_row2_text_1': 'Physician Services',
  'ca:emergency_medical_detail:p:section1_row2_text_2': '$10,000,000',
  'ca:emergency_medical_detail:p:section1_row2_text_21': '$10,000,000',
  'ca:emergency_medical_detail:p:section1_row2_text_22':
    'Physiotherapy and chiropractic care: up to $300 each<sup>3</sup>',
  'ca:emergency_medical_detail:p:section1_row3_text_1': 'Ambulance Services',
  'ca:emergency_medical_detail:p:section1_row3_text_2': '$10,000,000',
  'ca:emergency_medical_detail:p:section1_row4_text_1': 'Prescription Drugs',
  'ca:emergency_medical_detail:p:section1_row4_text_2': '$10,000,000',
  'ca:emergency_medical_detail:p:section1_row5_text_11': 'Dental Services:',
  'ca:emergency_medical_detail:p:section1_row5_text_12': 'Accidental blow to face',
  'ca:emergency_medical_detail:p:section1_row5_text_13': 'Other',
  'ca:emergency_medical_detail:p:section1_row5_text_21': '-',
  'ca:emergency_medical_detail:p:section1_row5_text_22': '$10,000,000',
  'ca:emergency_medical_detail:p:section1_row5_text_23': '$500',
  'ca:emergency_medical_detail:p:section1_row6_text_1': 'Hospital Allowances',
  'ca:emergency_medical_detail:p:section1_row6_text_2': '$75 per day',
  'ca:emergency_medical_detail:p:section1_row7_text_1': 'Return of Children & Pets',
  'ca:emergency_medical_detail:p:section1_row7_text_2': 'Included',
  'ca:emergency_medical_detail:p:section1_row8_text_1': 'Childcare',
  'ca:emergency_medical_detail:p:section1_row8_text_2': 'Up to $5,000',
  'ca:emergency_medical_detail:p:section1_row9_text_1': 'Repatriation',
  'ca:emergency_medical_detail:p:section1_row9_text_2': 'Up to $6,000',
  'ca:emergency_medical_detail:p:section1_row10_text_1': 'Air Travel Delay',
  'ca:emergency_medical_detail:p:section1_row10_text_2': 'Up to $900',
  'ca:emergency_medical_detail:p:section1_notes_1': '(1) Subject to deductible when applicable.',
  'ca:emergency_medical_detail:p:section1_notes_2':
    '(2) Per traveller and per trip. Conditions, exclusions, and limitations may apply.',
  'ca:emergency_medical_detail:p:section1_notes_3':
    '(3) When a doctor prescribes the care for an emergency that is covered.',
  'ca:emergency_medical_detail:p:section1_notes_wording':
    'See <u>policy wording</u> for more details.',
  'ca:emergency_medical_detail:p:notes_wording': 'See <u>policy wording</u> for more details.',
  'ca:emergency_medical_detail:p:section2_column_heading_1': 'Emergency Transportation<sup>4</sup>',
  'ca:emergency_medical_detail:p:section2_row1_text_1': 'Emergency Air Travel',
  'ca:emergency_medical_detail:p:section2_row1_text_2': '${{value}}',
  'ca:emergency_medical_detail:p:section2_row2_text_1': 'Medical Attendant',
  'ca:emergency_medical_detail:p:section2_row2_text_2': 'Included',
  'ca:emergency_medical_detail:p:section2_row3_text_1': 'Return of a Travel Companion',
  'ca:emergency_medical_detail:p:section2_row3_text_2': 'Included',
  'ca:emergency_medical_detail:p:section2_row4_text_1': 'Mountain or Sea Rescue',
  'ca:emergency_medical_detail:p:section2_row4_text_2': '${{value}}',
  'ca:emergency_medical_detail:p:section2_row5_text_1': 'Family Member’s Visit to Your Bedside',
  'ca:emergency_medical_detail:p:section2_row5_text_2': 'Up to $3,000',
  'ca:emergency_medical_detail:p:section2_row6_text_1': 'Meals & Accommodation',
  'ca:emergency_medical_detail:p:section2_row6_text_2': 'Up to $3,500<sup>5</sup>',
  'ca:emergency_medical_detail:p:section2_row7_text_1': 'Return of Your Vehicle',
  'ca:emergency_medical_detail:p:section2_row7_text_2': 'Up to $2,000',
  'ca:emergency_medical_detail:p:section2_row8_text_1': 'Return of Your Baggage',
  'ca:emergency_medical_detail:p:section2_row8_text_2': 'Up to $500',
  'ca:emergency_medical_detail:p:section2_notes_4':
    '(4) The assistance company must approve and arrange the transportation in advance.',
  'ca:emergency_medical_detail:p:section2_notes_5':
    '(5) Up to $350 per day, when a medical emergency delays your return.',
  'ca:emergency_medical_detail:p:section3_column_heading_1': 'Other Benefits',
  'ca:emergency_medical_detail:p:section3_row1_text_1': '24-Hour Travel Assistance',
  'ca:emergency_medical_detail:p:section3_row1_text_2': 'Included',
  'ca:emergency_medical_detail:p:section3_row2_text_1': 'Interpreter by Phone',
  'ca:emergency_medical_detail:p:section3_row2_text_2': 'Included',
  'ca:emergency_medical_detail:p:section3_row3_text_11': 'Replacement of:<sup>6</sup>',
  'ca:emergency_medical_detail:p:section3_row3_text_12': 'Glasses or contact lenses',
  'ca:emergency_medical_detail:p:section3_row3_text_13': 'Hearing aids',
  'ca:emergency_medical_detail:p:section3_row3_text_14': 'Prescription drugs',
  'ca:emergency_medical_detail:p:section3_row3_text_21': '-',
  'ca:emergency_medical_detail:p:section3_row3_text_22': 'Up to $200',
  'ca:emergency_medical_detail:p:section3_row3_text_23': 'Up to $200',
  'ca:emergency_medical_detail:p:section3_row3_text_24': 'Up to $50',
  'ca:emergency_medical_detail:p:section3_row4_text_1': 'Crutches & Wheelchair Rental',
  'ca:emergency_medical_detail:p:section3_row4_text_2': 'Included',
  'ca:emergency_medical_detail:p:section3_row5_text_1': 'Follow-up Visits',
  'ca:emergency_medical_detail:p:section3_row5_text_2': 'Up to 3 visits<sup>7</sup>',
  'ca:emergency_medical_detail:p:section3_row6_text_1': 'Private Nursing',
  'ca:emergency_medical_detail:p:section3_row6_text_2': 'Up to $5,000<sup>8</sup>',
  'ca:emergency_medical_detail:p:section3_row7_text_1': 'Late Return',
  'ca:emergency_medical_detail:p:section3_row7_text_2': 'Up to 72 hours<sup>9</sup>',
  'ca:emergency_medical_detail:p:section3_row8_text_1': 'Hospital Stay on Your Return Date',
  'ca:emergency_medical_detail:p:section3_row8_text_2': 'Included<sup>10</sup>',
  'ca:emergency_medical_detail:p:section3_row9_text_1': 'COVID-19 Medical Emergencies',
  'ca:emergency_medical_detail:p:section3_row9_text_2': 'Included<sup>11</sup>',
  'ca:emergency_medical_detail:p:section3_row10_text_1': 'Emergency Messages to Your Family',
  'ca:emergency_medical_detail:p:section3_row10_text_2': 'Included',
  'ca:emergency_medical_detail:p:section3_notes_6':
    '(6) When the item is lost, stolen or broken during your trip.',
  'ca:emergency_medical_detail:p:section3_notes_7':
    '(7) Within 14 days of the emergency, and before you return home.',
  'ca:emergency_medical_detail:p:section3_notes_8':
    '(8) When a doctor prescribes it after a hospital stay.',
  'ca:emergency_medical_detail:p:section3_notes_9':
    '(9) Your coverage continues if a delay beyond your control makes you return late.',
  'ca:emergency_medical_detail:p:section3_notes_10':
    '(10) Your coverage continues until you leave the hospital, and for 72 hours after that.',
  'ca:emergency_medical_detail:p:section3_notes_11': '(11) Whether or not you are vaccinated.',

  // Emergency medical coverage, short form
  'travel_medical:p:title': 'Emergency Travel Medical',
  'travel_medical:p:text':
    'Up to <bold>$10,000,000</bold><sup>1</sup> of coverage for each traveller for eligible emergency medical expenses.',
  'travel_medical:p:multi_trip_text': 'For your <pink>{{days}} Day Multi Trip Policy:</pink>',
  'travel_medical:p:traveller_title': 'Travellers',
  'travel_medical:p:whats_covered': "What's covered?",
  'travel_medical:p:covered_content_title': 'Coverages include the following and much more:',
  'travel_medical:p:covered_content_1': 'Hospital services',
  'travel_medical:p:covered_content_2': 'Physician services',
  'travel_medical:p:covered_content_3': 'Ambulance services',
  'travel_medical:p:covered_content_4': 'Prescription drugs',
  'travel_medical:p:covered_content_5': 'Emergency dental services',
  'travel_medical:p:covered_content_6': 'Emergency air travel',
  'travel_medical:p:covered_content_7': 'Return of children and pets',
  'travel_medical:p:whats_not_covered': "What's not covered?",
  'travel_medical:p:not_covered_content_title':
    'Coverage exclusions are as per following but not limited to:',
  'travel_medical:p:not_covered_content_1': 'Unstable pre-existing conditions',
  'travel_medical:p:not_covered_content_2': 'Terminal Illness',
  'travel_medical:p:not_covered_content_3': 'Participating in acts of war and/or terrorism',
  'travel_medical:p:not_covered_content_4': 'Ongoing Pregnancy care',
  'travel_medical:p:not_covered_content_5': 'Abuse of alcohol or any drugs',
  'travel_medical:p:not_covered_content_6': 'Non-emergency treatment',
  'travel_medical:p:not_covered_content_7': 'Ongoing care, rehabilitation, or check-ups.',
  'travel_medical:p:not_covered_content_8': 'Travel against a doctor’s advice',
  'travel_medical:link:see_notes': 'See Reference Notes',
  'travel_medical:link:hide_notes': 'Hide Reference Notes',
  'travel_medical:p:notes_1':
    '(1) Coverage is limited to $50,000 for a traveller who doesn’t have a provincial or territorial health plan.',
  'travel_medical:p:notes_2': '(2) Subject to deductible when applicable.',
  'travel_medical:p:notes_3':
    '(3) If a traveller is 60 or older, or the trip lasts 35 days or more, you can add coverage for unstable pre-existing conditions. Otherwise, it’s included.',

  // Deductible
  'travel_deductible:modal:p:title': 'Deductible',
  'travel_deductible:modal:p:text_1':
    'The deductible is the part of an eligible claim that you pay yourself. The insurer pays the rest.',
  'travel_deductible:modal:p:text_2':
    'Your policy comes with a $300 deductible. You can pay a little more to have none.',
  'travel_deductible:modal:p:text_3':
    'With a deductible of $1,000 or $5,000, your policy costs less.',
  'travel_deductible:modal:p:choose_deductible_text': 'Choose your deductible:',
  'travel_deductible:modal:p:deductible_notes':
    'Deductibles are in US dollars. They apply per insured person and per condition or event.',

  // Optional coverages
  'ca:p:optional_coverage': 'Optional Coverage',
  'ca:p:add_coverage': 'Add coverage for:',
  'travel_optional_coverages:p:title': 'Optional Coverages',
  'travel_optional_coverages:p:title_select_coverages': 'Would you like to add any coverage?',
  'travel_optional_coverages:p:title_select_deductible':
    'Would you like to change your deductible?',
  'travel_optional_coverages:button:can_int': 'Trip Cancellation & Interruption',
  'travel_optional_coverages:button:int': 'Trip Interruption',
  'travel_optional_coverages:button:baggage': 'Baggage Protection',
  'travel_optional_coverages:button:deductible': 'Deductible',

  // Unstable pre-existing condition
  'travel_unstable:p:title': 'Unstable Pre-existing Condition',
  'ca:travel_unstable:p:optional_coverage': 'Optional Coverage',
  'ca:travel_unstable:p:content_1':
    'We recommend this coverage if a traveller has an unstable pre-existing condition. It covers emergencies caused by that condition, up to <bold>$10,000,000</bold>. Stable conditions are already covered. Travellers under 60 need it only for trips of 35 days or more. For a Single Trip Top-up, only the days it covers count. <pink>Learn more</pink>',
  'travel_unstable:p:content_multitrip_text_1':
    'Add this coverage to the following travellers for your',
  'travel_unstable:p:content_multitrip_text_2': '{{days}} Day Multi Trip',
  'travel_unstable:p:content_multitrip_text_3': 'Policy:',
  'ca:travel_unstable:p:recommended': '(Recommended)',
  'travel_unstable:p:text':
    'Covers emergencies caused by a pre-existing condition that is not stable.',
  'travel_unstable:p:content_who_need_it': 'Who needs it?',
  'travel_unstable:p:content_2':
    'Travellers aged 60 or older whose condition was not stable in the 180 days before departure.',
  'travel_unstable:p:content_3':
    'Travellers aged 59 or younger, on a trip of 35 days or more, whose condition was not stable in the 90 days before departure.',
  'travel_unstable:p:content_important':
    'Important: without this coverage, an emergency caused by an unstable condition is not covered.',
  'travel_unstable:modal:p:title': 'Unstable Pre-existing Condition',
  'travel_unstable:modal:p:sub_title': 'Coverage Details',
  'travel_unstable:modal:p:title_who_need_it': 'Who Needs it?',
  'travel_unstable:modal:p:content_who_need_it_1': 'If you are 59 years of age and under',
  'travel_unstable:modal:p:content_who_need_it_2':
    ', and your trip lasts 35 days or more, you need this coverage for any pre-existing condition that was not stable in the 90 days before your departure. For a shorter trip, you don’t need it. For a Single Trip Top-up, only the days it covers count.',
  'travel_unstable:modal:p:content_who_need_it_3': 'If you are 60 years of age or older,',
  'travel_unstable:modal:p:content_who_need_it_4':
    'you need this coverage for any pre-existing condition that was not stable in the 180 days before your departure: a new or worse symptom, a new treatment or dose, a hospital stay, or a test you’re waiting for. A condition that began or changed in the 7 days before your departure is not covered.',
  'travel_unstable:modal:p:title_benefits': 'Benefits',
  'travel_unstable:modal:p:title_benefits_max_limit': 'Maximum limit—$10 million',
  'travel_unstable:modal:p:content_benefits':
    'This coverage pays the eligible expenses of a medical emergency caused by your unstable pre-existing condition, as your emergency medical plan does for any other emergency.',
  'travel_unstable:modal:p:title_conditions': 'Conditions',
  'travel_unstable:modal:p:content_conditions_1':
    '1. You must buy this coverage together with your emergency medical plan.',
  'travel_unstable:modal:p:content_conditions_2':
    '2. You must be well enough to travel on the day you leave.',
  'travel_unstable:modal:p:content_conditions_3':
    '3. The deductible you chose for your emergency medical plan also applies to this coverage.',
  'travel_unstable:modal:p:title_exclusions': 'Exclusions',
  'travel_unstable:modal:p:content_exclusions':
    'All exclusions of your emergency medical plan apply, except the one for unstable pre-existing conditions. This coverage also doesn’t pay for:',
  'travel_unstable:modal:p:content_exclusions_1':
    '1. If you are 60 or older, any condition for which, in the 7 days before your departure, you:',
  'travel_unstable:modal:p:content_exclusions_1a': 'a) had a new symptom, or one that got worse;',
  'travel_unstable:modal:p:content_exclusions_1b':
    'b) started a new treatment or had an alteration; or',
  'travel_unstable:modal:p:content_exclusions_1c': 'c) were in hospital.',
  'travel_unstable:modal:p:content_exclusions_refer_definitions':
    'Refer to the following definitions:',
  'travel_unstable:modal:p:content_exclusions_refer_definitions_text':
    '<em>Alteration</em>, <em>emergency</em>, <em>hospitalization</em>, <em>medical condition</em>, <em>minor ailment</em>, <em>pre-existing condition</em>, <em>stable</em> and <em>treatment</em>.',

  // Trip cancellation and interruption
  'ca:travel_trip_can_int:p:title': 'Trip Cancellation & Interruption',
  'ca:travel_trip_can_int:p:text':
    'Cover travellers, each for the amounts below, against unforeseen events that may make them cancel or interrupt their trip.',
  'ca:travel_trip_can_int:p:can_coverage_text': 'Choose Trip Cancellation coverage amount:',
  'ca:travel_trip_can_int:p:int_coverage_text': '(Includes Trip Interruption coverage:',
  'ca:travel_trip_can_int:p:enable_cfar': 'Enable cancel for any reason? (Optional)',
  'ca:travel_trip_can_int:p:enable_cfar_note':
    'Get back up to 50% of your eligible costs, whatever your reason, if you cancel more than 10 days before you leave.',
  'ca:travel_trip_can_int:p:add_coverage': 'Add Trip Cancellation & Interruption for:',
  'ca:travel_trip_can_int:p:modal_cfar_title': 'Cancel For Any Reason Coverage',
  'ca:travel_trip_can_int:p:modal_cfar_subtitle':
    'This option adds to the Trip Cancellation & Interruption plan. You can’t buy it on its own.',
  'ca:travel_trip_can_int:p:modal_cfar_benefit_title': 'Benefits',
  'ca:travel_trip_can_int:p:modal_cfar_benefit_text':
    'If you cancel your trip for a reason that the plan doesn’t cover, this option pays up to 50% of your non-refundable prepaid costs or 50% of your coverage amount, whichever is less.',
  'ca:travel_trip_can_int:p:modal_cfar_condition_title': 'Conditions',
  'ca:travel_trip_can_int:p:modal_cfar_condition_text':
    'You must buy this option within 10 days of your first payment for the trip, or before any cancellation penalty applies. You must cancel the trip more than 10 days before your departure.',
  'travel_trip_can_int:modal:p:select_amount_text': 'Select a coverage amount:',
  'travel_trip_can_int:modal:p:coverage_amount_text': 'Trip Cancellation coverage amount:',
  'travel_trip_can_int:modal:p:coverage_travellers_text':
    'Who would you like to cover for Trip Cancellation & Interruption?',
  'travel_trip_can_int_alert:p:title': 'Replace Trip Interruption?',
  'travel_trip_can_int_alert:p:text':
    'Trip Cancellation & Interruption already includes Trip Interruption. If you add it, it replaces the Trip Interruption you chose.',

  // Notes on trip cancellation and interruption
  'travel_can_int:modal:p:notes_title_1': 'Trip Cancellation & Trip Interruption Insurance',
  'travel_can_int:modal:p:notes_title_2': 'Trip Interruption Insurance Only - Single Trip',
  'travel_can_int:modal:p:notes_text_1':
    'Trip cancellation means that an event before your departure makes you cancel your trip.',
  'travel_can_int:modal:p:notes_text_2':
    'Trip interruption means that an event on or after your departure date interrupts or delays your trip.',
  'travel_can_int:modal:p:notes_eligibility_title': 'Eligibility',
  'travel_can_int:modal:p:notes_eligibility_text':
    'You can buy this insurance if you live in Canada, or if you are visiting Canada and have already arrived. Your trip must start in Canada.',
  'travel_can_int:modal:p:notes_max_limit_title':
    'Maximum limit-Up to the sum insured as indicated on the application',
  'travel_can_int:modal:p:notes_max_limit_text':
    'The sum insured is the most that the insurer pays in total for each insured person under the policy. Within it, extra meals and accommodation are limited to $350 per day, and the return of a vehicle to $2,000.',

  // Trip interruption
  'ca:travel_trip_int:p:title': 'Trip Interruption',
  'ca:travel_trip_int:p:text':
    'Cover travellers against unforeseen events that may interrupt or disrupt your trip after departure.',
  'ca:travel_trip_int:p:int_coverage_text': 'Trip Interruption Coverage:',
  'travel_trip_int:modal:p:text': 'Select a coverage amount:',
  'travel_trip_int:modal:p:coverage_amount_text': 'Trip Interruption coverage amount:',
  'travel_trip_int:modal:p:coverage_travellers_text':
    'Who would you like to cover for Trip Interruption?',
  'travel_trip_int_alert:p:title': 'Trip Interruption is already included',
  'travel_trip_int_alert:p:text':
    'You chose Trip Cancellation & Interruption, which includes Trip Interruption. You don’t need to add it again.',

  // Baggage
  'ca:travel_baggage:p:title': 'Baggage Protection',
  'ca:travel_baggage:p:subtext':
    'Covers your baggage up to $1,500 per traveller, or $3,000 in all under the Family & Friends Plan.',
  'travel_baggage:p:add_traveller': 'Add Baggage Protection for:',
  'travel_baggage:p:family': 'Family',
  'travel_baggage:p:title': 'Baggage Protection',
  'travel_baggage:p:back_side_1':
    'Maximum limit—$1,500 per insured to a maximum of $3,000 for the family',
  'travel_baggage:p:back_side_2': 'Benefits',
  'travel_baggage:p:back_side_3': 'Baggage and Personal Effects',
  'travel_baggage:p:back_side_4':
    'This coverage pays for baggage and personal effects that are lost, damaged, destroyed or stolen in transit, up to $500 for any one item.',
  'travel_baggage:p:back_side_5': 'Currency',
  'travel_baggage:p:back_side_6':
    'This coverage replaces up to $100 in cash that you lose through theft or robbery.',
  'travel_baggage:p:back_side_7': 'Baggage Delay',
  'travel_baggage:p:back_side_8':
    'If your checked baggage arrives more than 12 hours late, this coverage pays up to $400 for the clothing and toiletries you need in the meantime.',
  'travel_baggage:p:back_side_9': 'Exclusions',
  'travel_baggage:p:back_side_10': 'This coverage doesn’t pay for:',
  'travel_baggage:p:back_side_11':
    '1. Wear and tear, defects, or damage caused by insects or mould.',
  'travel_baggage:p:back_side_12':
    '2. Items left in plain view in a vehicle, or in an unlocked vehicle.',
  'travel_baggage:p:back_side_13':
    '3. Vehicles, bicycles, animals, and tickets or documents other than a passport.',
  'travel_baggage:p:back_side_14': '4. Jewellery, cameras and electronics in checked baggage.',
  'travel_baggage:p:back_side_15':
    '5. A loss or theft that was not reported to the police or the carrier within 24 hours.',

  // Names of the priced plans
  'pricing:p:life_insurance': 'Life Insurance',
  'pricing:p:critical_illness_insurance': 'Critical Illness Insurance',
  'pricing:p:cancer_insurance': 'Cancer Insurance',
  'pricing:p:accident_insurance': 'AD&D Insurance',
  'pricing:p:hospital_cash_insurance': 'Hospital Cash',
  'pricing:p:kids_insurance': 'Kids Insurance',
  'pricing:p:covid_insurance': 'COVID-19 (Pandemic) Insurance',
  'pricing:p:emergency_medical_insurance': 'Emergency Medical Insurance',
  'pricing:p:preexisting_condition': 'Pre-existing Condition',
  'pricing:p:baggage': 'Baggage',
  'pricing:p:deductible_0': 'Deductible ($0)',
  'pricing:p:deductible_300': 'Deductible ($300)',
  'pricing:p:deductible_1000': 'Deductible ($1,000)',
  'pricing:p:deductible_5000': 'Deductible ($5,000)',
  'pricing:p:trip_cancellation_1000': 'Trip Cancellation ($1,000)',
  'pricing:p:trip_cancellation_3000': 'Trip Cancellation ($3,000)',
  'pricing:p:trip_cancellation_5000': 'Trip Cancellation ($5,000)',
  'pricing:p:trip_interruption_10000': 'Trip Interruption ($10,000)',
  'pricing:p:trip_interruption_25000': 'Trip Interruption ($25,000)',

  // Offers between the quote and its summary
  'cross_sell:p:please_note': 'Please note:',
  'cross_sell:p:charged_monthly':
    'This coverage is charged monthly, separately from your travel policy. You can cancel it anytime.',
  'upsell:modal:p:title': 'Planning another trip this year?',
  'upsell:modal:p:text':
    'Upgrade to a Multi-Trip Annual Policy for an additional <pink>{{amount}}</pink>.',
  'upsell:modal:button:upgrade': 'Upgrade',

  // Quote summary
  'quote_summary:p:title': 'Quote Summary',
  'quote_summary:coverage_details': 'Coverage Details',
  'quote_summary:beneficiaries': 'Beneficiaries',
  'quote_summary:p:auto_renew': 'Auto-Renew',
  'quote_summary:p:label': '{{title}}:',
  'quote_summary:p:save': 'Save {{amount}}',
  'quote_summary:p:price_changed': 'Your quote has changed. Please check it before you buy.',
  'quote_summary:unconfirmed:title': 'We can’t confirm your purchase yet',
  'quote_summary:unconfirmed:text':
    'Your payment may have gone through, so please don’t buy this coverage again. Check again in a moment: checking never charges you.',
  'quote_summary:unconfirmed:check': 'Check Again',
  'quote_summary:unconfirmed:no_new_quote':
    'Your last purchase isn’t confirmed yet. Close this quote and open any product to check it.',
  'quote_summary:p:coverage_dates': 'Coverage Dates:',
  'my_policies:p:trip_dates': 'Trip Dates:',
  'quote_summary:due_now': 'due now',
  'quote_summary:p:premium': 'Premium',
  'quote_summary:p:sale_tax': 'Sales Tax',
  'quote_summary:p:sub_totals': 'Subtotal',
  'quote_summary:p:total': 'Total',
  'quote_summary:p:credit_applied': 'Credit applied',
  'quote_summary:p:gift_card': 'Gift card',
  'quote_summary:p:gift_card_text': 'Your gift card will be applied to this purchase.',
  'quote_summary:p:fido_offer': 'Partner offer',
  'quote_summary:p:post_departure_fee': 'Post-departure surcharge',
  'quote_summary:p:recurring_billing_cancel_anytime': 'Recurring billing, cancel anytime.',
  'quote_summary:p:quote_number': 'Quote number',
  'quote_summary:p:type': 'Type of policy',
  'quote_summary:p:4_policy': 'for this policy',
  'quote_summary:p:travellers': 'Travellers',
  'quote_summary:p:destination': 'Destination',
  'quote_summary:p:destination_worldwide': 'Worldwide',
  'quote_summary:p:destination_ex_usa': 'Worldwide excluding the USA',
  'quote_summary:p:travel_medical_insurance': 'Travel Medical Insurance',
  'quote_summary:p:medical_insurance': 'Medical Insurance',
  'quote_summary:p:multitrip_title': 'Multi-Trip Annual',
  'quote_summary:p:new_multitrip_title': 'Your new Multi-Trip Annual Policy',
  'quote_summary:p:new_multitrip_upgrade': 'Upgrade to a Multi-Trip Annual Policy',
  'quote_summary:p:tell_more': 'Tell me more',
  'quote_summary:p:guaranteed_acceptance': 'Guaranteed acceptance',
  'quote_summary:p:need_help_text': 'Need help? Connect with a licensed agent.',
  'quote_summary:p:deductible': 'Deductible',
  'quote_summary:coverage': 'Coverage',
  'quote_summary:deductible': 'Deductible',
  'quote_summary:prex_medical': 'Pre-existing Condition',
  'quote_summary:trip_cancellation': 'Trip Cancellation',
  'quote_summary:trip_cancellation_cfar': 'Trip Cancellation, with Cancel For Any Reason',
  'quote_summary:trip_interruption': 'Trip Interruption',
  'quote_summary:baggage': 'Baggage',
  'quote_summary:link:see_pricing_details': 'See pricing details',
  'quote_summary:link:hide_pricing_details': 'Hide pricing details',
  'quote_summary:link:view_traveller_coverages': 'See each traveller’s coverage',
  'quote_summary:link:hide_traveller_coverages': 'Hide each traveller’s coverage',
  'quote_summary:button:buy_policy': 'Buy Policy',
  'travel:quote_summary:p:valid_for': 'This quote is valid for',
  'travel:quote_summary:p:valid_60_mins': 'This quote is valid for 60 minutes.',
  'travel:quote_summary:p:rates_change': 'The price can change after that.',
  'travel:quote_summary:p:discount_foot_note': 'Any discount is already included in the price.',
  'travel:quote_summary:p:insurance_provider': 'Offered by',
  'travel:quote_summary:p:insurance_underwriter': 'Insurer',
  'travel:quote_summary:p:claim_administrator': 'Claims administrator',
  'travel:quote_summary:p:lloyds_fineprint':
    'This insurance is administered by MSH INTERNATIONAL (CANADA) LTD, a Lloyd’s Approved Coverholder.',
  'travel:quote_summary:p:quebec_lloyd_claim_address': contacts.pandemicClaimsAddress,
  'travel:quote_summary:p:quebec_tugo_footnote':
    'If you live in Québec, you can send your claim to TuGo by mail or e-mail:',
  'travel:quote_summary:p:quebec_tugo_claim_address': contacts.travelClaimsAddress,
  'travel:quote_summary:p:quebec_tugo_email': contacts.travelClaimsEmail,

  // Who handles the claims of a policy
  'provider:description:tugo': `Claims for this insurance are administered by TuGo. From Canada or the USA, call ${contacts.travelClaimsPhoneNorthAmerica}. From anywhere else, call collect at ${contacts.travelClaimsPhoneCollect}.`,
  'provider:description:ia': `Claims for this insurance are administered by Industrial Alliance Financial Group. Call ${contacts.groupLifeClaimsPhone} or write to ${contacts.groupLifeClaimsEmail}.`,
  'provider:description:teachers_life': `Claims for this insurance are administered by Teachers Life. Call ${contacts.termLifeClaimsPhoneTollFree} or write to ${contacts.termLifeClaimsEmail}.`,
  'provider:description:aig_canada': `Claims for this insurance are administered by AIG. Call ${contacts.incomeAndHospitalClaimsPhone} or write to ${contacts.incomeAndHospitalClaimsEmail}.`,
  'provider:description:msh_canada': `Claims for this insurance are administered by MSH INTERNATIONAL (CANADA) LTD, a Lloyd’s Approved Coverholder. From Canada or the USA, call ${contacts.kidsAndPandemicClaimsPhoneNorthAmerica}. From anywhere else, call collect at ${contacts.kidsAndPandemicClaimsPhoneCollect}.`,
  'provider:description:msh_kids_canada': `Claims for this insurance are administered by MSH INTERNATIONAL (CANADA) LTD, a Lloyd’s Approved Coverholder. Call ${contacts.kidsAndPandemicClaimsPhoneNorthAmerica} or write to ${contacts.kidsAndPandemicClaimsEmail}.`,
  'provider:description:test': `Questions about this insurance? Call us at ${contacts.supportPhoneTollFree}.`,

  // Payment
  'quote_payment:p:title': 'Select a payment method',
  'quote_payment:p:ending_text': 'Ending in *',
  'quote_payment:p:add_new_card_text': 'Add a new card',
  'quote_payment:p:paying_with': 'Paying with',
  'quote_payment:p:cc_text': 'Credit Card',
  'quote_payment:p:cc_details_text': 'Enter credit card details',
  'quote_payment:p:cc_number_text': 'Card number',
  'quote_payment:p:cc_expiry_text': 'Expiry date',
  'quote_payment:p:cc_expiry_mmyy_text': 'MM/YY',
  'quote_payment:p:cc_cvc_text': 'Security code (CVC)',
  'quote_payment:p:cc_number_invalid': 'Please check the card number.',
  'quote_payment:p:cc_expiry_invalid': 'Please check the expiry date.',
  'quote_payment:p:cc_info_required': 'Please enter all the card details.',
  'quote_payment:button:add_card': 'Add Card',
  'quote_payment:button:complete_purchase': 'Complete Purchase',
  'quote_payment:p:applepay_not_support': 'Apple Pay is not available',
  'quote_payment:p:applepay_not_support_text':
    'You can’t use Apple Pay on this device. Please choose another payment method.',
  'quote_payment:p:androidpay_not_support': 'Google Pay is not available',
  'quote_payment:p:androidpay_not_support_text':
    'You can’t use Google Pay on this device. Please choose another payment method.',
  'payment:success': 'Success!',
  'payment:failure': 'Payment Failure',
  'payment:failure:notice': 'One or more products didn’t process payment. Kindly try again.',
  'payment:failure:description':
    'Your payment didn’t go through. Here’s what you can do:\r\n\r\n• Check the card number, expiry date and security code.\r\n• Try another card.\r\n• Pay with a digital wallet, such as Apple Pay or Google Pay.\r\n\r\nStill not working? Call our agents for support at',
};

/**
 * Choices offered elsewhere are spelled out again near the end of this object, in key and text
 * alike: the pricing names cover deductibles of $0, $300, $1,000 and $5,000, so a new amount needs
 * a new key as well as changes to the deductible texts. Worked through, the cancel-for-any-reason
 * text pays the lesser of two halves: with $4,000 of non-refundable costs and $3,000 of coverage,
 * that is $1,500. Baggage has a similar cap: three travellers at $1,500 would make $4,500, but the
 * family plan stops at $3,000. The trip dates label is kept here too, although its key begins with
 * my_policies.
 */
export default texts;
