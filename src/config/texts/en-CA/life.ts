/*
 * Holds the Canadian English wording for life, critical illness, cancer and accident insurance,
 * from product tiles to purchase terms, along with texts for a family travel plan and a medical
 * quiz. Everything sits in one flat object of key and string pairs, which the default export hands
 * over whole. The contacts import feeds two quote summary entries, so the claims e-mail address is
 * changed there, not here. Some sentences are split over neighbouring keys, such as exclusion_note
 * followed by exclusion_wording, so their pieces must still read on from one another after an
 * edit.
 */
import { contacts } from '@/config/contacts';

/**
 * Double-brace names such as {{name}} are plain text here, filled in later under exactly that
 * spelling. The row1_column_2 entry '${{value}}' needs its single quotes: with 25,000 it reads
 * $25,000, but in backticks JavaScript would evaluate the braces itself. In the accident table,
 * section2_row1 pairs two lists by position: the sixth loss, one arm or one leg, matches the sixth
 * figure, 75%, so add or remove entries in both. Some rules are repeated: the age limits for
 * $50,000 and $25,000 appear in the ci_coverage, ci_upsell and cancer_coverage modals, and must
 * change together.
 */
const texts = {
  // Introductions of the life products, and the tiles that open them
  'ca:life_home:button:life_insurance': 'Life Insurance',
  'ca:life_home:button:critical_illness_insurance': 'Critical Illness Insurance',
  'ca:life_home:button:cancer_insurance': 'Cancer Insurance',
  'ca:life_home:button:accident_insurance': 'AD&D Insurance',
  'ca:life_home:button:kids_insurance': 'Kids Insurance',
  'ca:life_home:button:income_protection_insurance': 'Income Protection',
  'ca:life_home:button:hospital_cash_insurance': 'Hospital Cash',
  'ca:life:p:footer_life_note':
    'These products are for residents of Canada. The conditions, exclusions and limits of each policy apply.',
  'life:button:get_quote': 'Get A Quote',
  'life_insurance:p:title': 'Life Insurance',
  'life_insurance:p:description':
    'Leave the people you love money for the mortgage, the bills and the years ahead.',
  'life_insurance:p:notes':
    '<checkicon>Term life insurance: up to $1,000,000</checkicon>\r\n<checkicon>Group life insurance: up to $100,000 for Velko members</checkicon>\r\n<checkicon>No medical exam, just a few questions</checkicon>',
  'critical_illness_insurance:p:title': 'Critical Illness Insurance',
  'critical_illness_insurance:p:description':
    'Get cash when a serious illness strikes, and put your energy into getting better.',
  'critical_illness_insurance:p:notes':
    '<checkicon>$25,000 or $50,000 of coverage, depending on your age</checkicon>\r\n<checkicon>25 conditions covered, including cancer, heart attack and stroke</checkicon>\r\n<checkicon>Paid to you, to spend as you like</checkicon>\r\n<checkicon>30-day money-back guarantee</checkicon>',
  'accident_insurance:p:title': 'AD&D Insurance',
  'accident_insurance:p:description':
    'Protect yourself and your family if an accident takes your life or leaves you with a lasting injury.',
  'accident_insurance:p:notes':
    '<checkicon>$50,000 to $250,000 of coverage</checkicon>\r\n<checkicon>Help with rehabilitation, daycare and education</checkicon>\r\n<checkicon>For people aged 18 to 84</checkicon>\r\n<checkicon>30-day money-back guarantee</checkicon>',
  'cancer_insurance:p:title': 'Cancer Insurance',
  'cancer_insurance:p:description':
    'Get cash if you’re diagnosed with cancer, and put your energy into getting better.',
  'cancer_insurance:p:notes':
    '<checkicon>$25,000 or $50,000 of coverage, depending on your age</checkicon>\r\n<checkicon>Part of the money paid early for some early-stage cancers</checkicon>\r\n<checkicon>Paid to you, to spend as you like</checkicon>\r\n<checkicon>30-day money-back guarantee</checkicon>',

  // Choice between term life and group life
  'ca:termlife_insurance:sub_introduction:p:title': 'Choose your life insurance',
  'ca:termlife_insurance:sub_introduction:p:sub_title': 'Term Life Insurance',
  'ca:termlife_insurance:sub_introduction:p:description':
    'For people aged 18 to 60. Your price stays the same for the whole term. You answer health questions to see what you qualify for.',
  'ca:termlife_insurance:sub_introduction:p:coverage_amount': '$1,000,000',
  'ca:grouplife_insurance:sub_introduction:p:sub_title': 'Group Life Insurance',
  'ca:grouplife_insurance:sub_introduction:p:description':
    'For Velko members aged 18 to 68. It renews every year, and you answer few or no health questions.',
  'ca:grouplife_insurance:sub_introduction:p:coverage_amount': '$100,000',

  // Who is insured
  'life:select_insurers:p:title': 'Who is this coverage for?',
  'life:select_insurers:p:insured': 'Already Insured',
  'life:select_insurers:p:ineligible': 'Not eligible',
  'life:select_insurers:p:note':
    'You may purchase an insurance policy for yourself or your spouse, one at a time.',
  'life:select_insurers:button:add_spouse': 'Add Spouse',
  'life:select_insurers:link:manage_family': 'Manage my family',
  'select_insurers:p:insured': 'Already Insured',
  'select_insurers:p:ineligible': 'Ineligible',
  'life:is_spouse:modal:title': 'Is {{insurerName}} your spouse?',
  'life:is_spouse:modal:text': 'You can buy this coverage for yourself or your spouse only.',
  'life:is_same_spouse_address:modal:title': 'Your spouse must have the same address as you.',
  'life:is_same_spouse_address:modal:text':
    'Check your address in your profile. Then open your spouse’s page there, make sure that it shows the same address, and tap Save.',

  // Adding a spouse
  'add_spouse:name:p:title': 'What’s your spouse’s name?',
  'add_spouse:birthdate:p:title': 'What’s {{fistName}}’s birthdate?',
  'add_spouse:address:p:title': 'Confirm {{firstName}}’s address:',
  'add_spouse:contact:p:title': 'How can we reach your spouse?',
  'add_spouse:p:warning_hi_text': 'Hi {{firstName}},',
  'add_spouse:p:warning_text':
    'This coverage is for people aged 18 to 68, so we can’t offer it to your spouse.',
  'ca:termlife_insurance:add_spouse_birthday:p:warning':
    'Term Life Insurance is for people aged 18 to 60.',

  // Status in Canada
  'life:immigration_status:modal:p:title': 'What’s your status in Canada?',
  'life:immigration_status:modal:p:subtext':
    'Your status tells us which insurance we can offer you.',
  'life:immigration_status:modal:p:canadian_title': 'Canadian citizen',
  'life:immigration_status:modal:p:canadian_text':
    'You were born a Canadian citizen or you’ve become one.',
  'life:immigration_status:modal:p:permanent_title': 'Permanent resident',
  'life:immigration_status:modal:p:permanent_text':
    'You have the right to live in Canada permanently, but you aren’t a citizen.',
  'life:immigration_status:modal:p:temporary_title': 'Temporary resident',
  'life:immigration_status:modal:p:temporary_text':
    'You have a valid work permit, study permit or visitor visa.',
  'life:immigration_status:modal:p:foot_note':
    'Waiting for a decision on your status? Choose the status you have today.',
  'life:immigration_status:modal:button:confirm': 'Confirm',

  // Gender, smoking, height and weight
  'life:questionnaires:p:account_holder_title':
    '<underline>{{accountHolder}}</underline>, we need to ask you a few questions to generate your quote.',
  'life:questionnaires:p:spouse_title':
    '{{accountHolder}}, we need to ask you some questions about <underline>{{spouse}}</underline> to generate your quote.',
  'life:questionnaires:p:gender': 'What was your gender at birth?',
  'life:questionnaires:p:spouse_gender': 'What was {{insurer}}’s gender at birth?',
  'life:questionnaires:p:smoking_title': 'Do you smoke?',
  'life:questionnaires:p:spouse_smoking_title': 'Does {{insurer}} smoke?',
  'life:questionnaires:p:smoking_text':
    'Smoking means using any form of tobacco, nicotine, or cannabis mixed with tobacco in the last 12 months.',
  'ca:termlife:questionnaires:p:smoking_text':
    'Smoker means you smoke more than 3 marijuana joints a week, more than 12 cigars per year, or use of any other form of tobacco regularly.',
  'life:questionnaires:p:fitness_title': 'Please enter your height and weight:',

  // Health questions
  'life:questionnaires:p:health_q12_title':
    'Have you ever been diagnosed with, received treatment in any form for, or had any indication of:',
  'life:questionnaires:p:health_q3_title':
    'Have you ever been diagnosed with, received treatment in any form for, or had any indication of:',
  'life:questionnaires:p:health_q4_title':
    'Have you ever been diagnosed with, received treatment in any form for, or had any indication of:',
  'life:questionnaires:p:health_q5_title': 'In the last two years, have you:',
  'life:questionnaires:p:health_q6_title': 'Does any of the following apply to you?',
  'life:questionnaires:p:selectall_text': 'Select all that apply.',

  // Offer after the health check
  'life_coverage:p:higher_offer_title': 'Your Insurance Offer!',
  'life_coverage:p:higher_offer_text_25K':
    '{{name}}, based on your answers we can’t offer you a higher amount. You can still buy $25,000 of life insurance under our guaranteed acceptance offer, and up to $250,000 of accident coverage.',
  'life_coverage:p:higher_offer_text_50K':
    '{{name}}, based on your answers we can’t offer you a higher amount. You can still buy $50,000 of life insurance under our guaranteed acceptance offer, and up to $250,000 of accident coverage.',

  // Decline
  'life:bind_stop:p:title_1': 'Unfortunately…',
  'life:bind_stop:p:text_1':
    'Based on your responses, we’re unable to offer you Life or Critical Illness coverage at this time. Stay tuned for our guaranteed acceptance offers coming soon.',
  'life:bind_stop:p:title_2': 'However,',
  'life:bind_stop:p:text_2':
    "You're still eligible for Accidental Death & Dismemberment coverage up to $250,000!",
  'life:bind_stop:p:title_3': 'Contact us:',
  'life:bind_stop:p:text_3':
    'For further assistance, get in touch with one of our licensed agents.',
  'ca:termlife_insurance:bind_stop:p:text':
    'Based on your responses, we’re unable to offer you Term Life Insurance coverage at this time.',

  // Group life coverage
  'life_coverage:p:title': 'Life Insurance',
  'life_coverage:p:text_25K':
    'Congratulations {{name}}! As a Velko member you qualify for <bold>$25,000</bold><sup>1</sup> of group life insurance coverage.',
  'life_coverage:p:text_50K':
    'Congratulations {{name}}! As a Velko member you qualify for <bold>$50,000</bold><sup>1</sup> of group life insurance coverage.',
  'life_coverage:p:text_100K':
    'Congratulations {{name}}! As a Velko member you qualify for up to <bold>$100,000</bold><sup>1</sup> of group life insurance coverage.',
  'life_coverage:p:insured_title': 'Insured',
  'life_coverage:p:month': 'mo',
  'life_coverage:p:check_eligibility': 'Check Eligibility',
  'life_coverage:p:coverage_note':
    'Simply answer a few health questions, and you may be eligible for $100,000 of coverage.',
  'life_coverage:p:benefit_title': 'Benefits',
  'life_plan:p:compassionate_living': 'Compassionate Living',
  'life_plan:p:retraining_benefit': 'Retraining',
  'life_plan:p:daycare_benefit': 'Daycare',
  'life_plan:p:education_benefit': 'Education',
  'life_plan:p:repatriation_benefit': 'Repatriation',
  'life_coverage:p:see_full_list': 'See full list of benefits',
  'life_coverage:p:exclusions_title': 'Exclusions:',
  'life_coverage:p:exclusion_1':
    'Suicide within the first 24 months of coverage\r\n\r\nDeath by natural causes within the first 24 months, unless your answers to the health questions qualified you',
  'life_coverage:p:exclusion_note': 'For a complete list of coverage details, please refer to the',
  'life_coverage:p:exclusion_wording': 'Benefits Summary',
  'life_coverage:link:see_notes': 'See Reference Notes',
  'life_coverage:link:hide_notes': 'Hide Reference Notes',
  'life_coverage:p:notes_1':
    '(1A) If you haven’t passed the health questions, you’re buying our guaranteed acceptance offer: death by natural causes isn’t covered during the first 24 months. If it happens, the premiums you paid are refunded, with 5% interest compounded every year. Accidental death is covered from the first day.\r\n\r\n(1B) This coverage is offered to Velko members only and renews every year. Monthly premiums may change with 30 days’ notice.',

  // Group life: table of benefits
  'life_coverage_detail:p:title': 'Coverage Highlights',
  'life_coverage_detail:p:sub_title': 'Life Insurance',
  'life_coverage_detail:p:column_heading_1': 'Benefits<sup>1</sup>',
  'life_coverage_detail:p:column_heading_2': 'Limits',
  'life_coverage_detail:p:row1_column_1': 'Life Insurance',
  'life_coverage_detail:p:row1_column_2': '${{value}}',
  'life_coverage_detail:p:row2_column_1': 'Compassionate Living',
  'life_coverage_detail:p:row2_column_2': 'Up to 50%',
  'life_coverage_detail:p:row3_column_1': 'Retraining',
  'life_coverage_detail:p:row3_column_2': 'Up to $10,000',
  'life_coverage_detail:p:row4_column_1': 'Daycare',
  'life_coverage_detail:p:row4_column_2': 'Up to $2,500/yr per child',
  'life_coverage_detail:p:row5_column_1': 'Education',
  'life_coverage_detail:p:row5_column_2': 'Up to $2,500/yr per child',
  'life_coverage_detail:p:row6_column_1': 'Repatriation',
  'life_coverage_detail:p:row6_column_2': 'Up to $10,000',
  'life_coverage_detail:p:notes_1': '(1) For complete details please refer to',
  'life_coverage_detail:p:notes_wording': 'Benefits Summary',
  'life_coverage_detail:p:notes_3':
    'Retraining, daycare, education and repatriation are paid after an accidental death.',

  // Group life offered with another product
  'life_upsell:p:title': 'Life Insurance',
  'life_upsell:p:text_25K':
    'You qualify for <bold>$25,000</bold><sup>1</sup> of group life insurance. When the insured person dies, their estate gets a lump sum; in the first 24 months, only after an accident.',
  'life_upsell:p:text_50K':
    'You qualify for <bold>$50,000</bold><sup>1</sup> of group life insurance. When the insured person dies, their estate gets a lump sum; in the first 24 months, only after an accident.',
  'life_upsell:p:text_100K':
    'You qualify for up to <bold>$100,000</bold><sup>1</sup> of group life insurance. When the insured person dies, their estate gets a lump sum.',
  'life_upsell:p:see_full_list_benefits': 'See full list of benefits',
  'life_upsell:p:add_coverage': 'Add coverage for {{name}}:',

  // Accident coverage
  'add_coverage:p:title': 'AD&D Insurance',
  'add_coverage:p:text':
    'Congratulations {{name}}! You qualify for up to <bold>$250,000</bold><sup>1</sup> of accident coverage. It pays a lump sum in case of accidental death, or the loss of a body part or its function. In case of death, it goes to the insured person’s estate.',
  'add_coverage:p:insured_title': 'Insured',
  'add_coverage:p:benefit_title': 'Benefits',
  'add_plan:p:home_vehicle_alteration': 'Home & Vehicle Alteration',
  'add_plan:p:rehabilitation': 'Rehabilitation',
  'add_plan:p:retraining': 'Retraining',
  'add_plan:p:daycare': 'Daycare',
  'add_plan:p:repatriation': 'Repatriation',
  'add_plan:p:education': 'Education',
  'add_coverage:p:see_full_list': 'See full list of benefits',
  'add_coverage:p:exclusion_title': 'Exclusions',
  'add_coverage:p:exclusion_1': 'Suicide',
  'add_coverage:p:exclusion_2': 'Intentionally self-inflicted injury',
  'add_coverage:p:exclusion_3': 'Operating pilots or crew members on any aircraft',
  'add_coverage:p:exclusion_4': 'Active service in the armed forces',
  'add_coverage:p:exclusion_5': 'Acts of war',
  'add_coverage:p:exclusion_note': 'For a complete list of coverage details, please refer to the',
  'add_coverage:p:exclusion_wording': 'Benefits Summary',
  'add_coverage:p:see_referemce_note': 'See Reference Notes',
  'add_coverage:p:foot_note':
    '(1) This coverage is offered to Velko members only and renews every year. Monthly premiums may change with 30 days’ notice.',

  // Accident: table of benefits
  'add_coverage_detail:p:title': 'Coverage Highlights',
  'add_coverage_detail:p:sub_title': 'Accidental Death and Dismemberment',
  'add_coverage_detail:p:section1_column_heading_1': 'Benefits<sup>1</sup>',
  'add_coverage_detail:p:section1_column_heading_2': 'Limits',
  'add_coverage_detail:p:section1_row1_column_1': 'Home Alteration\r\n& Vehicle Modification',
  'add_coverage_detail:p:section1_row1_column_2': 'Up to $10,000',
  'add_coverage_detail:p:section1_row2_column_1': 'Rehabilitation',
  'add_coverage_detail:p:section1_row2_column_2': 'Up to $10,000',
  'add_coverage_detail:p:section1_row3_column_1': 'Retraining',
  'add_coverage_detail:p:section1_row3_column_2': 'Up to $10,000',
  'add_coverage_detail:p:section1_row4_column_1': 'Daycare',
  'add_coverage_detail:p:section1_row4_column_2': 'Up to $2,500/yr per child',
  'add_coverage_detail:p:section1_row5_column_1': 'Education',
  'add_coverage_detail:p:section1_row5_column_2': 'Up to $2,500/yr per child',
  'add_coverage_detail:p:section1_row6_column_1': 'Repatriation',
  'add_coverage_detail:p:section1_row6_column_2': 'Up to $10,000',
  'add_coverage_detail:p:section1_note': '(1) For complete details please refer to',
  'add_coverage_detail:p:section1_wording': 'Benefits Summary',
  'add_coverage_detail:p:section2_column_heading_1': 'Losses covered',
  'add_coverage_detail:p:section2_column_heading_2': 'BENEFIT',
  'add_coverage_detail:p:section2_row1_column_1':
    'Life\r\nBoth Hands or Feet / Entire Sight of Both Eyes\r\nOne Hand and One Foot\r\nOne Hand / Foot & Entire Sight of One Eye\r\nSpeech and Hearing in Both Ears\r\nOne Arm or One Leg\r\nOne Hand or Foot / Entire Sight of One Eye\r\nSpeech or Hearing in Both Ears\r\nThumb and Index Finger of Either Hand\r\nHearing in One Ear\r\nQuadriplegia\r\nParaplegia\r\nHemiplegia',
  'add_coverage_detail:p:section2_row1_column_2':
    '100%\r\n100%\r\n100%\r\n100%\r\n100%\r\n75%\r\n66.66%\r\n50%\r\n33.33%\r\n16.66%\r\n100%\r\n100%\r\n100%',

  // Accident coverage offered with another product
  'add_upsell:p:title': 'AD&D Insurance',
  'add_upsell:p:optional_coverage': 'OPTIONAL COVERAGE',
  'add_upsell:p:text':
    'Accidents can happen. Increase your coverage by up to <bold>$250,000</bold><sup>1</sup> in case of accidental death, or the loss of a body part or its function.',
  'ca:termlife_insurance:add_upsell:p:text':
    'Accidents can happen. Increase your coverage by <bold>$100,000</bold> in case of accidental death, or the loss of a body part or its function. This is a policy of its own: in case of death, it pays the insured person’s estate, not the beneficiaries you’ve named.',
  'add_upsell:p:see_full_list_benefits': 'See full list of benefits',
  'add_upsell:p:add_coverage': 'Add coverage for {{name}}:',
  'add_upsell:p:note':
    '(1) This coverage is offered to Velko members only and renews every year. Monthly premiums may change with 30 days’ notice.',
  'add_cross_sell:p:title': 'AD&D Insurance',
  'add_cross_sell:p:text':
    'Accidents can happen. Increase your coverage by <bold>$100,000</bold><sup>1</sup> per traveller in case of accidental death, or the loss of a body part or its function. In case of death, it goes to the insured person’s estate.',

  // Critical illness coverage
  'ci_coverage:p:title': 'Critical Illness Insurance',
  'ci_coverage:p:text_25K':
    'Congratulations! As a Velko member you qualify for <bold>$25,000</bold><sup>1</sup> of group critical illness insurance. It pays the insured person cash for cancer, heart attack, stroke and other life-threatening illnesses.',
  'ci_coverage:p:text_50K':
    'Congratulations! As a Velko member you qualify for <bold>$50,000</bold><sup>1</sup> of group critical illness insurance. It pays the insured person cash for cancer, heart attack, stroke and other life-threatening illnesses.',
  'ci_coverage:p:insured_title': 'Insured',
  'ci_coverage:modal:p:title': 'Coverage amounts',
  'ci_coverage:modal:p:text':
    'People aged 18 to 54 are eligible for $50,000 of coverage. From 55 until they turn 69, they’re eligible for $25,000. Anyone who turns 55 within six months already counts as 55.',
  'ci_coverage:p:benefit_title': 'Benefits',
  'ci_plan:p:advance_care': 'Advance-Care Benefit',
  'ci_plan:p:multiple_events': 'Multiple Events',
  'ci_plan:p:conditions_covered': '25 Conditions Covered',
  'ci_coverage:p:see_full_list': 'See full list of benefits',
  'ci_coverage:p:exclusions_title': 'Exclusions',
  'ci_coverage:p:exclusion_1':
    'During the first 24 months, any medical condition that was present in the 24 months before you bought the coverage',
  'ci_coverage:p:exclusion_2':
    'A benign brain tumour or cancer diagnosed in the first 90 days of coverage',
  'ci_coverage:p:exclusion_3':
    'Anything caused by attempted suicide, substance abuse or a criminal act',
  'ci_coverage:p:exclusion_note': 'For a complete list of coverage details, please refer to the',
  'ci_coverage:p:exclusion_wording': 'Benefits Summary',
  'ci_coverage:p:foot_notes_1': 'Please note:',
  'ci_coverage:p:foot_notes_2': 'A',
  'ci_coverage:p:foot_notes_3': 'Pre-existing Condition Exclusion',
  'ci_coverage:p:foot_notes_4': 'applies for the first 24 months of this coverage.',
  'ci_coverage:p:note':
    '(1) This coverage is offered to Velko members only and renews every year. Monthly premiums may change with 30 days’ notice.',

  // Critical illness: table of benefits
  'ci_coverage_detail:p:title': 'Coverage Highlights',
  'ci_coverage_detail:p:sub_title': 'Critical Illness Insurance',
  'ci_coverage_detail:p:column_heading_1': 'Benefits<sup>1</sup>',
  'ci_coverage_detail:p:column_heading_2': 'Limits',
  'ci_coverage_detail:p:row1_column_1': 'AdvanceCare Benefit',
  'ci_coverage_detail:p:row1_column_2': '10%',
  'ci_coverage_detail:p:row2_column_1': 'Multiple Event Coverage',
  'ci_coverage_detail:p:row2_column_2': 'Sum insured',
  'ci_coverage_detail:p:row3_column_1': '25 Conditions covered',
  'ci_coverage_detail:p:row3_column_2': 'Sum insured',
  'ci_coverage_detail:p:row3_subtext':
    'Aortic surgery\r\nAplastic anemia\r\nBacterial meningitis\r\nBenign brain tumour\r\nBlindness\r\nCancer (life-threatening)\r\nComa\r\nCoronary artery bypass surgery\r\nDeafness\r\nDementia, including Alzheimer’s disease\r\nHeart attack\r\nHeart valve replacement or repair\r\nKidney failure\r\nLoss of independent existence\r\nLoss of limbs\r\nLoss of speech\r\nMajor organ failure on a waiting list\r\nMajor organ transplant\r\nMotor neuron disease\r\nMultiple sclerosis\r\nOccupational HIV infection\r\nParalysis\r\nParkinson’s disease\r\nSevere burns\r\nStroke',
  'ci_coverage_detail:p:notes_1': '(1) For complete details please refer to',
  'ci_coverage_detail:p:notes_wording': 'Benefits Summary',

  // Critical illness offered with another product
  'ci_upsell:p:title': 'Critical Illness Insurance',
  'ci_upsell:p:text_25K':
    'You qualify for <bold>$25,000</bold><sup>1</sup> of group critical illness insurance. It pays the insured person cash for cancer, heart attack, stroke and other life-threatening illnesses.',
  'ci_upsell:p:text_50K':
    'You qualify for <bold>$50,000</bold><sup>1</sup> of group critical illness insurance. It pays the insured person cash for cancer, heart attack, stroke and other life-threatening illnesses.',
  'ci_upsell:p:see_full_list_benefits': 'See full list of benefits',
  'ci_upsell:p:add_coverage_for': 'Add coverage for {{name}}:',
  'ci_upsell:modal:p:coverage_amount_title': 'Coverage amounts',
  'ci_upsell:modal:p:coverage_amount_text':
    'People aged 18 to 54 are eligible for $50,000 of coverage. From 55 until they turn 69, they’re eligible for $25,000. Anyone who turns 55 within six months already counts as 55.',
  'ci_upsell:p:note_1': 'Please note:',
  'ci_upsell:p:note_2': 'A',
  'ci_upsell:p:note_3': 'Pre-Existing Condition Exclusion',
  'ci_upsell:p:note_4': 'applies for the first 24 months of this coverage.',
  'ci_upsell:modal:p:pre_existing_title': 'Pre-Existing Condition Exclusion',
  'ci_upsell:modal:p:pre_existing_text':
    'During the first 24 months of this coverage, no benefit is paid for a medical condition that was present in the 24 months before you bought it.',
  'ci_upsell:link:no_thanks': 'No thanks',
  'upsell_ci:summary:text': 'Critical Illness Insurance',

  // Cancer coverage
  'cancer_coverage:p:title': 'Cancer Insurance',
  'cancer_coverage:p:text_25K':
    'Congratulations! As a Velko member you qualify for <bold>$25,000</bold><sup>1</sup> of group cancer insurance. It pays you cash if you’re diagnosed with life-threatening cancer.',
  'cancer_coverage:p:text_50K':
    'Congratulations! As a Velko member you qualify for <bold>$50,000</bold><sup>1</sup> of group cancer insurance. It pays you cash if you’re diagnosed with life-threatening cancer.',
  'cancer_coverage:p:insured_title': 'Insured',
  'cancer_coverage:modal:p:title': 'Coverage amounts',
  'cancer_coverage:modal:p:text':
    'People aged 18 to 54 are eligible for $50,000 of coverage. From 55 until they turn 69, they’re eligible for $25,000. Anyone who turns 55 within six months already counts as 55.',
  'cancer_coverage:p:benefit_title': 'Benefits',
  'cancer_plan:p:advance_care': 'Advance-Care Benefit',
  'cancer_plan:p:multiple_events': 'Multiple Events',
  'cancer_plan:p:conditions_covered': 'Life-Threatening Cancer',
  'cancer_coverage:p:see_full_list': 'See full list of benefits',
  'cancer_coverage:p:exclusions_title': 'Exclusions',
  'cancer_coverage:p:exclusion_1':
    'During the first 24 months, any medical condition that was present in the 24 months before you bought the coverage',
  'cancer_coverage:p:exclusion_2': 'Cancer diagnosed in the first 90 days of coverage',
  'cancer_coverage:p:exclusion_3': 'Skin cancer that hasn’t spread, except melanoma',
  'cancer_coverage:p:exclusion_4': 'Anything caused by substance abuse or a criminal act',
  'cancer_coverage:p:exclusion_note':
    'For a complete list of coverage details, please refer to the',
  'cancer_coverage:p:exclusion_wording': 'Benefits Summary',
  'cancer_coverage:p:note_1': 'Please note:',
  'cancer_coverage:p:note_2': 'A',
  'cancer_coverage:p:note_3': 'Pre-existing Condition Exclusion',
  'cancer_coverage:p:note_4': 'applies for the first 24 months of this coverage.',
  'cancer_coverage:p:reference_notes': 'See Reference Notes',
  'cancer_coverage:p:foot_note':
    '(1) This coverage is offered to Velko members only and renews every year. Monthly premiums may change with 30 days’ notice.',

  // Cancer: table of benefits
  'cancer_coverage_detail:p:title': 'Coverage Highlights',
  'cancer_coverage_detail:p:sub_title': 'Cancer Insurance',
  'cancer_coverage_detail:p:column_heading_1': 'Benefits<sup>1</sup>',
  'cancer_coverage_detail:p:column_heading_2': 'Limits',
  'cancer_coverage_detail:p:row1_column_1': 'AdvanceCare Benefit',
  'cancer_coverage_detail:p:row1_column_2': '10%',
  'cancer_coverage_detail:p:row2_column_1': 'Multiple Event Coverage',
  'cancer_coverage_detail:p:row2_column_2': 'Sum insured',
  'cancer_coverage_detail:p:row3_column_1': 'Life-threatening cancer',
  'cancer_coverage_detail:p:row3_column_2': 'Sum insured',
  'cancer_coverage_detail:p:row3_column_1_subtext':
    'Tumours that grow and spread\r\nLeukemia\r\nLymphoma\r\nMelanoma that has spread',
  'cancer_coverage_detail:p:subtext':
    'The AdvanceCare Benefit pays part of your coverage amount for some early-stage cancers.',
  'cancer_coverage_detail:p:note_1': '(1) For complete details please refer to',
  'cancer_coverage_detail:p:note_wording': 'Benefits Summary',

  // Term life: how much coverage is needed
  'ca:termlife_insurance:need_analysis_modal:p:title':
    'Let’s find out how much coverage you may need.',
  'ca:termlife_insurance:need_analysis_modal:p:text':
    'This is an estimate based on the information you provide below. Enter the amounts of the person to insure, and 0 where there is none.',
  'ca:termlife_insurance:need_analysis_modal:p:annual_income_title': 'Annual Income',
  'ca:termlife_insurance:need_analysis_modal:p:annual_income_text':
    'Annual income includes all income earned during one fiscal year, including but not limited to salary, bonuses, commission, tips, rental income and etc.',
  'ca:termlife_insurance:need_analysis_modal:p:outstanding_mortgages_title':
    'Outstanding Mortgages',
  'ca:termlife_insurance:need_analysis_modal:p:outstanding_mortgages_text':
    'Outstanding mortgage(s) for any property you own as of today.',
  'ca:termlife_insurance:need_analysis_modal:p:other_debts_title': 'Other Debts',
  'ca:termlife_insurance:need_analysis_modal:p:other_debts_text':
    'Other debts include any outstanding loan(s) you may have including but not limited to credit card debt, personal loans, auto loans, and etc.',
  'ca:termlife_insurance:need_analysis_modal:p:total_assets_title': 'Total Asset Value',
  'ca:termlife_insurance:need_analysis_modal:p:total_assets_text':
    'Total Asset Value includes real estate you own, savings, stocks, bonds, Tax Free Savings Accounts (TFSA), Registered Retired Saving Plans (RRSP), and/or any other assets you may have.',
  'ca:termlife_insurance:need_analysis_modal:p:recommend_1': 'We recommend a minimum coverage of',
  'ca:termlife_insurance:need_analysis_modal:p:recommend_2': 'based on your answers.',
  'ca:termlife_insurance:need_analysis_modal:p:disclaimer':
    '<bold>Disclaimer:</bold> The maximum coverage available to you will depend on your health status and age, up to a maximum limit of a $1,000,000 within the Velko app.',

  // Term life: estimate
  'ca:termlife_insurance:introduction:p:title': 'Term Life Insurance',
  'ca:termlife_insurance:term_eligible_modal:p:text':
    'You may also be eligible for Term Life Insurance: up to $1,000,000 of coverage, at a price that stays the same for the whole term.',
  'ca:termlife_insurance:quote_estimate:p:title': 'Quote estimate',
  'ca:termlife_insurance:quote_estimate:p:text':
    '{{firstName}}, you may be eligible for up to <bold>{{coverageMax}}</bold> of Life Insurance coverage!',
  'ca:termlife_insurance:quote_estimate:p:quote_estimate_text': 'QUOTE ESTIMATE',
  'ca:termlife_insurance:quote_estimate:p:foot_note':
    'This price is just an estimate and does not guarantee coverage.',
  'ca:termlife_insurance:term_length_modal:p:title': 'Term Length',
  'ca:termlife_insurance:term_length_modal:p:text':
    'Term Length is a fixed period of years for which your Life Insurance premium will be guaranteed. Depending on your age, you may be eligible for term lengths of 10, 15, 20, or 25 years. We recommend buying the longest term available to you, since future rates on a new policy may be significantly higher based on your future health status and age.',
  'ca:termlife_insurance:get_started:p:title': 'Let’s get started!',
  'ca:termlife_insurance:get_started:p:text':
    'Answer a few questions to find out whether you’re eligible for Term Life Insurance and to get your quote.\r\n\r\nIt takes about 5 minutes at most.',

  // Term life: coverage
  'ca:termlife_insurance:coverage:p:title': 'Life Insurance',
  'ca:termlife_insurance:coverage:p:text':
    'Congratulations {{firstName}}! You’re eligible for up to <bold>{{maxCoverage}}</bold> of Life Insurance.',
  'ca:termlife_insurance:coverage:p:pick_coverage_amount_text': 'Pick Coverage Amount',
  'ca:termlife_insurance:coverage:p:how_much_need_text': 'How much do I need?',
  'ca:termlife_insurance:coverage:p:choose_term_length_text': 'Choose Term Length',
  'ca:termlife_insurance:coverage:p:term_length_text': 'Term Length:',
  'ca:termlife_insurance:coverage:p:exclusion_1':
    'Suicide within the first two years of the policy',
  'ca:termlife_insurance:coverage:p:exclusion_2': 'Death while committing a crime',
  'ca:termlife_insurance:coverage:p:exclusion_3': 'Acts of war',
  'ca:termlife_insurance:coverage:exclusion_note_1': 'See the',
  'ca:termlife_insurance:coverage:exclusion_wording': 'policy wording',
  'ca:termlife_insurance:coverage:exclusion_note_2': 'for full details.',
  'ca:termlife_insurance:quote_summary:p:title': 'Remove Term Life Insurance?',
  'ca:termlife_insurance:quote_summary:p:text':
    'Without this coverage, your beneficiaries won’t be paid if you die.',
  'ca:termlife_insurance:quote_summary:button:agree_protection': 'Keep coverage',
  'ca:termlife_insurance:quote_summary:button:cancel_protection': 'Remove coverage',

  // Beneficiaries: prompt, list and form
  'beneficiaries:p:add_title': 'Would you like to add beneficiaries?',
  'beneficiaries:p:add_subtext':
    'A beneficiary is a person who receives the benefit if the insured person dies. If you don’t name one, the benefit goes to the insured person’s estate.',
  'beneficiaries:button:yes': 'Yes, please',
  'beneficiaries:button:no': 'No, thanks',
  'beneficiaries:p:select_title': 'Select Beneficiaries',
  'beneficiaries:button:add_beneficiary': 'Add Beneficiary',
  'beneficiaries:button:edit': 'Edit {{name}}',
  'beneficiaries:button:foot_note':
    'All beneficiaries are revocable, except in the province of Québec where a spouse is deemed irrevocable.',
  'beneficiaries:add:p:title': 'Beneficiary Details:',
  'beneficiaries:edit:p:title': 'Edit Beneficiary Details:',
  'beneficiaries:edit:p:fullname': 'Full Name',
  'beneficiaries:edit:p:relationship': 'Relationship To Insured',
  'beneficiaries:edit:p:select_relationship': 'Select relationship',
  'beneficiaries:edit:p:email': 'Email',
  'beneficiaries:edit:p:note':
    '<bold>Note:</bold> If your beneficiary is a minor, we recommend that you appoint a trustee to receive the money for them. If they have no e-mail address, enter yours.',
  'beneficiaries:edit:p:fineprint': 'Good to know:',
  'beneficiaries:edit:p:fineprint_1': 'You can change a revocable beneficiary at any time.',
  'beneficiaries:edit:p:fineprint_2':
    'You need the consent of an irrevocable beneficiary to change them.',
  'beneficiaries:edit:p:fineprint_3':
    'If you name several beneficiaries, you choose the share of each one.',
  'beneficiaries:edit:p:fineprint_4':
    'If a beneficiary dies before the insured person, choose a new one.',
  'beneficiaries:edit:p:fineprint_5':
    'Let your beneficiaries know that you’ve shared their name and e-mail address with us.',
  'beneficiaries:edit:button:confirm': 'Confirm',
  'beneficiaries:edit:link:delete': 'Delete Beneficiary',
  'beneficiaries:modal:p:delete_title': 'Would you like to delete this beneficiary?',
  'beneficiaries:modal:button:yes': 'Yes, please',
  'beneficiaries:modal:button:no': 'No, thanks',
  'beneficiaries_relationship:modal:p:title': 'Choose relationship to insured:',
  'beneficiaries_relationship:modal:p:child': 'Child',
  'beneficiaries_relationship:modal:p:spouse': 'Spouse',
  'beneficiaries_relationship:modal:p:parent': 'Parent',
  'beneficiaries_relationship:modal:p:sibling': 'Sibling',
  'beneficiaries_relationship:modal:p:other': 'Other',

  // Beneficiaries: shares
  'beneficiaries:confirm:p:title': 'Confirm Beneficiaries',
  'beneficiaries:confirm:p:disbursement': 'Disbursement:',
  'beneficiaries:confirm:p:must_total': 'Must total 100%',
  'beneficiaries:disbursement:modal:p:title': 'Disbursement',
  'beneficiaries:disbursement:modal:p:text':
    'Disbursement means the payment of money at claim time to your beneficiaries based on the percentages you allocated.',

  // Quote summary
  'life:quote_summary:p:title': 'Quote Summary',
  'life:quote_summary:p:30days_valid': 'This quote is valid for 30 days.',
  'life:quote_summary:p:insured': 'Insured(s)',
  'life:quote_summary:p:beneficiaries': 'Beneficiaries',
  'life:quote_summary:p:coverage': 'Coverage',
  'life:quote_summary:p:coverage_details': 'See coverage details',
  'life:quote_summary:p:hide_coverage_details': 'Hide coverage details',
  'life:quote_summary:p:ADD': 'AD&D Insurance',
  'life:quote_summary:p:accidental_dental_medical': 'Accidental Dental & Medical',
  'life:quote_summary:p:weekly_indemnity': 'Weekly Accident Indemnity',
  'life:quote_summary:p:benefit_summary': 'Benefits Summary',
  'life:quote_summary:p:premium': 'Premium',
  'life:quote_summary:p:credits_redeemed': 'Credits redeemed',
  'life:quote_summary:p:due_today': 'Due today',
  'life:quote_summary:p:total': 'Total',
  'life:quote_summary:p:price_details': 'See price details',
  'life:quote_summary:p:hide_price_details': 'Hide price details',
  'life:quote_summary:p:price_note':
    'Only {{firstMonthAmount}} for the first month, {{afterAmount}}/mo after.\r\nRecurring billing, cancel anytime.',
  'life:quote_summary:p:price_note_on_us':
    'Your first month is on us, only {{afterAmount}}/mo after.\r\nRecurring billing, cancel anytime.',
  'life:quote_summary:p:price_no_credit_note': 'Recurring billing, cancel anytime.',
  'life:quote_summary:p:rates_change': 'Monthly premiums may change with 30 days’ notice.',
  'life:quote_summary:p:foot_note': 'Prices are in Canadian dollars.',
  'life:quote_summary:p:group_insurance_policy': 'Group insurance policy',
  'life:quote_summary:p:insurance_provider': 'Offered by',
  'life:quote_summary:p:insurance_underwriter': 'Insurer',
  'life:quote_summary:p:life_provider': 'Life insurer',
  'life:quote_summary:p:ia_email': `Write to the insurer at ${contacts.groupLifeClaimsEmail}.`,
  'life:quote_summary:p:quebec_ia_email': `If you live in Québec, you can write to the insurer in French at ${contacts.groupLifeClaimsEmail}.`,
  'life:quote_summary:modal:p:exit_title': 'Are you sure you want to exit the quote process?',
  'life:quote_summary:modal:p:exit_text': 'You’ll lose this quote if you leave now.',
  'life:quote_summary:modal:button:yes': 'Yes',
  'life:quote_summary:modal:button:no': 'No',

  // Terms and conditions
  'life:purchase_term:p:title': 'Terms and Conditions',
  'life:purchase_term:p:text':
    'By tapping “Accept and Continue”, you agree to the following terms and conditions.',
  'life:purchase_term:button:accept_continue': 'Accept and Continue',
  'life:purchase_term:modal:button:accept_continue': 'Accept and Continue',

  // Terms of the group products: life, critical illness, accident and cancer
  'life:purchase_term:p:bullet_1':
    'You’ve read what this coverage pays for and what it doesn’t, and you agree to the terms of the group policy.',
  'life:purchase_term:p:bullet_2':
    'You live in Canada and you’re a Velko member. This coverage is offered to members only.',
  'life:purchase_term:p:bullet_3':
    'The information you gave is true and complete. If it isn’t, the insurer can refuse a claim or cancel your coverage.',
  'life:purchase_term:p:bullet_4':
    'Some causes and conditions aren’t covered, or aren’t covered from the first day. You’ll find them in the Benefits Summary.',
  'life:purchase_term:p:bullet_5':
    'You allow Velko and the insurer to collect, use and share the personal information they need to set up your coverage, manage it and pay claims.',
  'life:purchase_term:p:bullet_6':
    'Your coverage renews every year and your payment card is charged every month. Premiums may change with 30 days’ notice.',
  'life:purchase_term:p:bullet_7':
    'You can cancel anytime. You get a full refund if you ask us within 30 days of the start of your coverage, and none after that.',

  // Terms of term life
  'ca:term_life:purchase_term:p:bullet_1':
    'You’ve read what this policy pays for and what it doesn’t, and you agree to the policy wording.',
  'ca:term_life:purchase_term:p:bullet_2':
    'The answers in your application are true and complete. If they aren’t, the insurer can refuse a claim or cancel the policy.',
  'ca:term_life:purchase_term:p:bullet_3':
    'Your premium stays the same until the end of the term you chose.',
  'ca:term_life:purchase_term:p:bullet_4':
    'If this policy replaces another one, keep the other one until the new policy has started.',
  'ca:term_life:purchase_term:p:bullet_5':
    'You allow Velko and the insurer to collect, use and share the personal and health information they need to set up your policy, manage it and pay claims.',
  'ca:term_life:purchase_term:p:bullet_6':
    'Your payment card is charged every month until the term ends or you cancel the policy.',
  'ca:term_life:purchase_term:p:bullet_7':
    'You can cancel anytime. One of our licensed agents will tell you whether you get a refund.',

  // Terms of hospital cash
  'ca:life:hospitalcash:purchase_term:bullet_1':
    'You’ve read what this policy pays for and what it doesn’t, and you agree to the policy wording.',
  'ca:life:hospitalcash:purchase_term:bullet_2':
    'The information you gave is true and complete. If it isn’t, the insurer can refuse a claim or cancel the policy.',
  'ca:life:hospitalcash:purchase_term:bullet_3':
    'You’re paid the amount you chose for each day you’re hospitalized, within the limits of the policy wording.',
  'ca:life:hospitalcash:purchase_term:bullet_4':
    'You allow Velko and the insurer to collect, use and share the personal information they need to set up your policy, manage it and pay claims.',
  'ca:life:hospitalcash:purchase_term:bullet_5':
    'Your payment card is charged on every billing date until you cancel the policy.',
  'ca:life:hospitalcash:purchase_term:bullet_6':
    'You can cancel anytime. You get a full refund if you ask us within 30 days of the start of your coverage, and none after that.',

  // Terms of income protection
  'ca:life:incomeprotection:purchase_term:bullet_1':
    'You’ve read what this policy pays for and what it doesn’t, and you agree to the policy wording.',
  'ca:life:incomeprotection:purchase_term:bullet_2':
    'The information you gave about your work, your income and yourself is true and complete. If it isn’t, the insurer can refuse a claim or cancel the policy.',
  'ca:life:incomeprotection:purchase_term:bullet_3':
    'The weekly benefit is for accidents, not for illness. It starts after a waiting period of 7 days and is paid for up to 26 weeks.',
  'ca:life:incomeprotection:purchase_term:bullet_4':
    'You allow Velko and the insurer to collect, use and share the personal information they need to set up your policy, manage it and pay claims.',
  'ca:life:incomeprotection:purchase_term:bullet_5':
    'Your payment card is charged every month until you cancel the policy.',
  'ca:life:incomeprotection:purchase_term:bullet_6':
    'You can cancel anytime. You get a full refund if you ask us within 30 days of the start of your coverage, and none after that.',

  // Signing an insurer's form
  'life:confirmation_agreement_title': 'Your electronic signature',
  'life:modal_confirmation_agreement_details':
    'When you tick the box and confirm, you sign this document electronically. Your electronic signature counts the same as one on paper.\r\n\r\nBy signing, you confirm that:\r\n\r\n• you’ve read the document;\r\n• the information in it is true and complete;\r\n• you agree to receive your policy and our notices electronically.\r\n\r\nYou can ask us for a paper copy at any time, free of charge.',

  // Purchase completed, and payment information of a policy
  'life:finish_purchase:p:your_policy': 'Your policy',
  'life:finish_purchase:p:certificate': 'Certificate',
  'life:finish_purchase:p:insured': 'Insured',
  'life:finish_purchase:p:payment_info': 'Payment info:',
  'life:finish_purchase:p:next_payment': 'Next payment:',
  'life:finish_purchase:p:bottom_title': 'Need more coverage?',
  'life:finish_purchase:p:bottom_text': 'See what else you can protect with Velko.',
  'life:finish_purchase:button:get_quote': 'Get A Quote',

  // Family & Friends Plan
  'family_definition:p:title_1': 'Family & Friends Plan',
  'family_definition:p:text_1':
    'You may qualify for the Family & Friends Plan if you meet the following definition:',
  'family_definition:p:title_2': 'Number of travellers',
  'family_definition:p:text_2': 'You are 3 to 8 travellers;',
  'family_definition:p:title_3': 'Adults',
  'family_definition:p:text_3':
    'of which up to 2 members are adults between the ages of 18 and 59;',
  'family_definition:p:title_4': 'Children and young adults',
  'family_definition:p:text_4':
    'and at least one member who is 21 years or younger; up to a maximum of 6 members within that age range.',

  // Medical definitions of the travel quiz
  'quiz:p:click_here_1': 'Click here',
  'quiz:p:click_here_2': 'for medical definitions',
  'quiz:modal:p:subtext':
    'These definitions are for your information. If you’re not sure how one applies to you, ask your doctor.',
  'quiz:modal:p:title_alteration': 'Alteration',
  'quiz:modal:p:text_alteration':
    'Starting or stopping a medication, or changing its type, its dose or how often you take it. It is not an alteration when you switch between a brand-name and a generic medication of the same dose, or when you make routine adjustments to insulin or a blood thinner.',
  'quiz:modal:p:title_bowel_obstruction': 'Bowel obstruction',
  'quiz:modal:p:text_bowel_obstruction':
    'A partial or complete blockage of the small or large intestine.',
  'quiz:modal:p:title_cancer': 'Cancer',
  'quiz:modal:p:text_cancer':
    'A disease in which abnormal cells grow out of control and can spread, including leukemia and lymphoma.',
  'quiz:modal:p:title_diabetes': 'Diabetes',
  'quiz:modal:p:text_diabetes':
    'A disease that keeps the level of sugar in the blood too high. It is treated with a diet, pills or insulin.',
  'quiz:modal:p:title_diverticulitis': 'Diverticulitis',
  'quiz:modal:p:text_diverticulitis':
    'An inflammation or infection of small pouches in the wall of the large intestine.',
  'quiz:modal:p:title_gerd': 'GERD',
  'quiz:modal:p:text_gerd':
    'Gastroesophageal reflux disease: acid from the stomach keeps flowing back into the esophagus.',
  'quiz:modal:p:title_heart_condition': 'Heart condition/disease',
  'quiz:modal:p:text_heart_condition':
    'Any disease or disorder of the heart or its arteries, such as a heart attack, angina, an irregular heartbeat, heart failure or a heart valve problem. It includes having a bypass, a stent or a pacemaker.',
  'quiz:modal:p:title_high_cholesterol': 'High cholesterol',
  'quiz:modal:p:text_high_cholesterol':
    'A level of fat in the blood that a doctor has found too high or treats with medication.',
  'quiz:modal:p:title_hypertension': 'Hypertension',
  'quiz:modal:p:text_hypertension':
    'High blood pressure that a doctor has diagnosed or treats with medication.',
  'quiz:modal:p:title_kidney_infections': 'Kidney infections',
  'quiz:modal:p:text_kidney_infections':
    'Infections of one or both kidneys that a doctor has diagnosed or treated.',
  'quiz:modal:p:title_lung_condition': 'Lung condition/disease',
  'quiz:modal:p:text_lung_condition':
    'Any disease or disorder of the lungs or airways, such as asthma, chronic bronchitis, emphysema, chronic obstructive pulmonary disease (COPD) or pulmonary fibrosis.',
  'quiz:modal:p:title_medical_condition': 'Medical condition',
  'quiz:modal:p:text_medical_condition':
    'Any illness, injury or symptom, whether or not a doctor has diagnosed it.',
  'quiz:modal:p:title_medications': 'Medication(s)',
  'quiz:modal:p:text_medications':
    'Any drug that a doctor has prescribed, in any form, such as pills, inhalers, patches and injections. Vitamins and drugs that you buy without a prescription don’t count.',
  'quiz:modal:p:title_minor_ailment': 'Minor ailment',
  'quiz:modal:p:subtitle_minor_ailment': 'a condition which does not require:',
  'quiz:modal:p:text_minor_ailment_1': 'medication for more than 15 days;',
  'quiz:modal:p:text_minor_ailment_2': 'more than one follow-up visit to a doctor; or',
  'quiz:modal:p:text_minor_ailment_3': 'a hospitalization, surgery or a visit to a specialist.',
  'quiz:modal:p:title_peptic_ulcer': 'Peptic ulcer',
  'quiz:modal:p:text_peptic_ulcer':
    'A sore in the lining of the stomach or of the first part of the small intestine.',
  'quiz:modal:p:title_tobaco': 'Tobacco',
  'quiz:modal:p:text_tobaco':
    'Any product that contains tobacco or nicotine, such as cigarettes, cigars, pipes, chewing tobacco and e-cigarettes.',
  'quiz:modal:p:title_treatment': 'Treatment',
  'quiz:modal:p:text_treatment':
    'Anything a health professional does, prescribes or recommends for a medical condition, such as medication, tests, therapy or surgery.',
  'quiz:modal:p:medications_text_1': 'Medication(s)',
  'quiz:modal:p:medications_text_2':
    'Any drug that a doctor has prescribed, in any form, such as pills, inhalers, patches and injections. Vitamins and drugs that you buy without a prescription don’t count.',
};

/**
 * Importers share this one object, so a write to an entry in one place would show up everywhere.
 * The two e-mail sentences are built once, when the module loads, and don't follow a later change
 * to the contacts value. Without a type annotation, TypeScript infers the exact set of keys, so
 * renaming a key breaks typed lookups at compile time, while keys assembled from strings at run
 * time would just yield undefined.
 */
export default texts;
