/**
 * Supplies the wording for buying renters insurance and pet insurance, from the first questions
 * through the choice of coverage to the quote summary. It is one flat map of fixed strings, and
 * the order of the entries has no effect on a lookup. Names in double braces are slots that stay
 * in the text until the importing code replaces them: with petName set to Milo, the cat_or_dog
 * question reads "Is Milo a cat or a dog?". The slot name has to match exactly, and it varies:
 * primary_care_taker uses name where its neighbours use petName, and birth_date_warning needs both
 * userName and petName.
 */
const texts = {
  // Renters insurance: the home to insure
  'us:renter_insurance:address:p:title': 'Is this your home address?',
  'us:renter_insurance:coverage:p:existing_address_footer_warning':
    '<bold>This home is already insured!</bold> If you are renting another place as well, please select "No" and you\'ll be prompted to add another address.',
  'us:renter_insurance:coverage:p:existing_address_warning': 'This home is already insured.',
  'us:renter_insurance:coverage:p:unavailable_address_warning':
    'Oops! Renters Insurance is currently unavailable in the state you live in, but will be launching soon.',
  'us:renter_insurance:modal:p:update_primary_title': 'Update primary address?',
  'us:renter_insurance:modal:p:update_primary_text':
    'Would you like to make this your primary home address on the Velko app?',

  // Renters insurance: who lives there and who is insured
  'renters_share_home:p:title': 'Who do you share your home with?',
  'renters_roommates_warning:p:text':
    'P.S. Your Roommates’ contents will not be covered under this policy.',
  'us:renter_insurance:question:p:warning_text':
    'This policy doesn’t cover what your roommates own. They need a policy of their own.',
  'renters_select_user:p:title': 'Who should this policy insure?',
  'renters:select_insurers:title': 'Select Insureds',
  'renters:select_insurers:button:add_spouse': 'Add Spouse',
  'us:renter_insurance:partner:p:title': 'Would you like to add your Partner to the policy?',

  // Renters insurance: start date
  'us:renter_insurance:date:p:title': 'Select a policy start date:',

  // Renters insurance: the quote
  'renters_insurance_description_1:p:text':
    'The right coverage for your stuff! Velko Renters Insurance includes up to <bold>$100,000</bold> of personal liability insurance, and a',
  'renters:p:deductible': 'deductible',
  'renters_insurance_description_2:p:text':
    'of only <bold>$500</bold>. Simply select the right amount of insurance for your contents (everything you own) below.',
  'renters_insurance_description:p:text':
    'The right coverage for your stuff! Velko Renters Insurance includes up to $100,000 of personal liability insurance.',
  'us:renter_insurance:coverage:p:text':
    'Choose the amount that would replace everything you own in this home.',
  'us:renter_insurance:coverage:p:popular': 'POPULAR',
  'us:renter_insurance:coverage:modal:contents_coverage_title': 'Contents Coverage',
  'renters_insurance_contents_coverage_description:p:text':
    'Contents Coverage amount is the total value of the personal property you own. Consider how much it would cost to replace your belongings like clothing, furniture, electronics, etc.',
  'us:renter_insurance:coverage:modal:text':
    'Add up what it would cost to buy your clothing, furniture, electronics and other belongings again. That’s the amount to insure.',
  'us:renter_insurance:coverage:modal:deductible_title': 'Deductible',
  'us:renter_insurance:coverage:modal:deductible_text':
    'The deductible is the part of a claim that you pay yourself. The insurer pays the rest, up to your coverage amount.',
  'renters_insurance_deductible_description:p:text':
    'Your deductible is $500. That’s the part of each claim that you pay yourself.',
  'us:renter_insurance:coverage:p:fire_lightning': 'Fire & Lightning',
  'us:renter_insurance:coverage:p:theft_vandalism': 'Theft & Vandalism',
  'us:renter_insurance:coverage:p:plumbing_heating': 'Plumbing & Heating',
  'us:renter_insurance:coverage:p:personal_liability': 'Personal Liability',
  'us:renter_insurance:coverage:p:contents': 'Contents',
  'us:renter_insurance:coverage:p:deductible': 'Deductible',
  'us:renter_insurance:coverage:p:not_covered_content_1':
    'Illegal activity by the insured, or their guests',
  'us:renter_insurance:coverage:p:not_covered_content_2': 'Mold (wet or dry rot)',
  'us:renter_insurance:coverage:p:not_covered_content_3': 'War, insurrection, revolution',
  'us:renter_insurance:coverage:p:not_covered_content_4': 'Nuclear hazard',
  'us:renter_insurance:coverage:p:not_covered_content_5': 'Pollutants at your residence',

  // Renters insurance: what the optional coverages pay
  'renters_optional_coverages:p:card_water_modal':
    '• Pays for damage to your belongings when water backs up through a drain or sewer, or when a sump pump overflows.\r\n\r\n• Pays up to $5,000. In Alaska, it pays up to $2,500.\r\n\r\n• Your deductible applies.\r\n\r\n• Flood damage isn’t covered.',
  'renters_optional_coverages:p:card_bedbug_modal':
    '• Pays up to $1,000 to have live bed bugs exterminated in the home you rent.\r\n\r\n• Pays you back up to $500 for extra living expenses, such as a hotel, while your home is treated.\r\n\r\n• A licensed exterminator must confirm that there are live bed bugs.\r\n\r\n• Bed bugs that were there before your coverage started aren’t covered.',
  'renters_optional_coverages:p:card_pet_modal':
    '• Pays up to $500 for damage your pet does to the home you rent, such as scratched floors or chewed doors.\r\n\r\n• Damage to your own belongings isn’t covered.\r\n\r\n• Normal wear and tear isn’t covered.',
  'renters_optional_coverages:p:card_earthquake_modal':
    '• Pays for damage to your belongings caused by an earthquake, up to the contents coverage you selected.\r\n\r\n• Earthquake claims have a deductible of their own. You’ll find it in your policy.\r\n\r\n• The building isn’t covered. Your landlord insures it.',

  // Renters insurance: the landlord
  'us:renter_insurance:landlord:p:title':
    'Would you like to add your Landlord as an interested party to your policy?',
  'us:renter_insurance:landlord:p:text':
    "Please ensure you have all of your landlord's information. Note that additional interested parties cannot be added once the policy is issued.",
  'us:renter_insurance:landlord_details:p:title': 'Landlord Details',
  'us:renter_insurance:landlord_details:p:text':
    'We’ll add them to your policy as an interested party. The following fields are mandatory, except the email address.',
  'us:renter_insurance:landlord_details:p:name': 'FULL NAME',
  'us:renter_insurance:landlord_details:p:email': 'EMAIL ADDRESS',
  'us:renter_insurance:landlord_details:p:address': 'STREET ADDRESS',
  'us:renter_insurance:landlord_details:p:city': 'CITY',
  'us:renter_insurance:landlord_details:p:state': 'STATE',
  'us:renter_insurance:landlord_details:p:postal': 'ZIPCODE',

  // Renters insurance: quote summary
  'us:renter_insurance:p:installment_fee': 'Monthly Installment Fee',
  'us:renter_insurance:quote_summary:p:velko_renter_license':
    'Velko is licensed to sell renters insurance in your state.',

  // Adding a pet
  'us:pet_insurance:add_pet:p:pet_name_question': 'What’s your pet’s name?',
  'us:pet_insurance:add_pet:p:pet_name': 'Pet’s name',
  'us:pet_insurance:add_pet:p:pet_name_short':
    'Use at least 3 characters, such as a last name too.',
  'us:pet_insurance:add_pet:p:cat_or_dog': 'Is {{petName}} a cat or a dog?',
  'us:pet_insurance:add_pet:p:cat': 'Cat',
  'us:pet_insurance:add_pet:p:dog': 'Dog',
  'us:pet_insurance:add_pet:p:boy_or_girl': 'Is {{petName}} a girl or a boy?',
  'us:pet_insurance:add_pet:p:girl': 'Girl',
  'us:pet_insurance:add_pet:p:boy': 'Boy',
  'us:pet_insurance:add_pet:p:birth_date': 'When was {{petName}} born?',
  'us:pet_insurance:add_pet:p:birth_date_text':
    'If you don’t know the exact date, enter your best guess.',
  'us:pet_insurance:add_pet:p:birth_date_warning':
    '{{userName}}, we can’t add {{petName}} with this birth date. Pets must be at least 2 months old and within our age limit.',
  'us:pet_insurance:add_pet:p:cat_type': 'What breed of cat is {{petName}}?',
  'us:pet_insurance:add_pet:p:dog_type': 'What breed of dog is {{petName}}?',
  'us:pet_insurance:p:cat_type': 'Cat Breed',
  'us:pet_insurance:p:dog_type': 'Dog Breed',
  'us:pet_insurance:add_pet:p:dog_breed': 'Dog Breed',
  'us:pet_insurance:p:mixed_breed': 'Mixed Breed',
  'us:pet_insurance:add_pet:p:type_mixed_breed': 'Mixed Breed',
  'us:pet_insurance:add_pet:p:neutered': 'Is {{petName}} neutered?',
  'us:pet_insurance:add_pet:p:neutered_text': 'No judgment! We know it is a BIG decision.',
  'us:pet_insurance:p:service_animal': 'Is {{petName}} a registered Medical Service Animal?',

  // Breeds
  'us:pet_insurance:add_pet:p:cat_type_abyssinian': 'Abyssinian',
  'us:pet_insurance:add_pet:p:cat_type_bengal': 'Bengal',
  'us:pet_insurance:add_pet:p:cat_type_birman': 'Birman',
  'us:pet_insurance:add_pet:p:cat_type_bombay': 'Bombay',
  'us:pet_insurance:add_pet:p:cat_type_british_shorthair': 'British Shorthair',
  'us:pet_insurance:add_pet:p:cat_type_maine_coon': 'Maine Coon',
  'us:pet_insurance:add_pet:p:cat_type_persian': 'Persian',
  'us:pet_insurance:add_pet:p:cat_type_ragdoll': 'Ragdoll',
  'us:pet_insurance:add_pet:p:cat_type_scottish_fold': 'Scottish Fold',
  'us:pet_insurance:add_pet:p:cat_type_siamese': 'Siamese',
  'us:pet_insurance:add_pet:p:cat_type_siberian': 'Siberian',
  'us:pet_insurance:add_pet:p:dog_type_beagle': 'Beagle',
  'us:pet_insurance:add_pet:p:dog_type_bulldog': 'Bulldog',
  'us:pet_insurance:add_pet:p:dog_type_french_bulldog': 'French Bulldog',
  'us:pet_insurance:add_pet:p:dog_type_german_shepherd': 'German Shepherd',
  'us:pet_insurance:add_pet:p:dog_type_golden_retriever': 'Golden Retriever',
  'us:pet_insurance:add_pet:p:dog_type_labrador_retriever': 'Labrador Retriever',
  'us:pet_insurance:add_pet:p:dog_type_pembroke_welsh_corgi': 'Pembroke Welsh Corgi',
  'us:pet_insurance:add_pet:p:dog_type_pointer': 'Pointer',
  'us:pet_insurance:add_pet:p:dog_type_poodle': 'Poodle',
  'us:pet_insurance:add_pet:p:dog_type_rottweiler': 'Rottweiler',

  // Editing a pet
  'us:pet_insurance:edit:p:species': 'Species',
  'us:pet_insurance:edit:p:gender': 'Gender',
  'us:pet_insurance:p:gender': 'Pet Gender',
  'us:pet_insurance:edit:p:breed': 'Breed',
  'us:pet_insurance:edit:p:neutered': 'Neutered',
  'us:pet_insurance:edit:p:service_pet': 'Service Pet',
  'us:pet_insurance:p:neutered': 'Neutered?',
  'us:pet_insurance:p:service_pet': 'Service Pet?',
  'us:pet_insurance:p:months': 'Months',
  'us:pet_insurance:edit:p:too_old': 'A pet can be at most {{age}} years old.',
  'us:pet_insurance:edit:p:success_update': 'Pet updated succesffuly',

  // Pet insurance: questions before the quote
  'us:pet_insurance:question:p:pet_breed': "What is {{petName}}'s breed?",
  'us:pet_insurance:question:p:pet_health':
    'Is {{petName}} healthy, in good condition, and free from any illness?',
  'us:pet_insurance:question:p:all_pet_health':
    'Are all your pets healthy, in good condition, and free from any illness?',
  'us:pet_insurance:question:p:primary_care_taker': 'Are you the primary care taker of {{name}}?',
  'us:pet_insurance:question:p:pets_care_taker': 'Are you the primary care taker of your pets?',
  'us:pet_insurance:question:p:primary_care_taker_text':
    'The primary care taker is the person who lives with your pet and takes it to the vet.',
  'us:pet_insurance:question:p:breeder': 'Do you breed cats or dogs?',
  'us:pet_insurance:question:p:discount': 'You may qualify for a discount.',
  'us:pet_insurance:question:p:qualify': 'Do any of these apply to you?',
  'us:pet_insurance:question:p:qualify_item_1': 'I work for a vet or an animal shelter',
  'us:pet_insurance:question:p:qualify_item_2': 'I serve or have served in the military',
  'us:pet_insurance:question:p:qualify_item_3': 'My pet is a registered Medical Service Animal',
  'us:pet_insurance:question:p:qualify_item_4': 'I’m insuring more than one pet',
  'us:pet_insurance:question:p:qualify_note':
    'One is enough. We’ll take the discount off your price.',

  // Pet insurance: not available
  'us:pet_insurance:insurer:link:unavailable_service': 'Not available in your state yet',
  'us:pet_insurance:no_service:p:unfortunately_text':
    'Unfortunately, we can’t offer pet insurance in your state yet.',
  'us:pet_insurance:no_service:p:however_text':
    'However, we’re working on it and will let you know as soon as we can.',

  // Pet insurance: the plan
  'us:pet_insurance:coverage:p:text': 'Choose the coverage that fits your pet and your budget.',
  'us:pet_insurance:coverage:p:coverage_question': 'What would you like to cover?',
  'us:pet_insurance:coverage:p:coverage_type': 'Coverage Type',
  'us:pet_insurance:coverage:p:accident_illness_coverage': 'Accident & Illness',
  'us:pet_insurance:coverage:p:accident_only': 'Accident only',
  'us:pet_insurance:coverage:p:choose_co_insurance': 'Choose your co-insurance',
  'us:pet_insurance:coverage:p:choose_co_insurance_text':
    'This is your share of each vet bill after the deductible. The higher your share, the lower your price.',
  'us:pet_insurance:coverage:p:monthly': 'Monthly',
  'us:pet_insurance:coverage:p:limits': 'Limits',
  'us:pet_insurance:coverage:p:annual': 'Annual',
  'us:pet_insurance:coverage:p:per_incident': 'Per Incident',
  'us:pet_insurance:coverage:p:lifetime': 'Lifetime',
  'us:pet_insurance:coverage:p:deductible': 'Deductible (Annual)',
  'us:pet_insurance:coverage:p:what_is_covered': 'What’s covered?',
  'us:pet_insurance:coverage:p:covered_medical_treatment': 'Medical Treatment',
  'us:pet_insurance:coverage:p:covered_detal_coverage': 'Dental Coverage',
  'us:pet_insurance:coverage:p:covered_mortality_beverage': 'Mortality Benefit',
  'us:pet_insurance:coverage:p:what_not_covered': 'What’s not covered?',
  'us:pet_insurance:coverage:p:not_covered_content_1': 'Pre-existing conditions',
  'us:pet_insurance:coverage:p:not_covered_content_2': 'Routine check-ups and vaccinations',
  'us:pet_insurance:coverage:p:not_covered_content_3': 'Spaying and neutering',
  'us:pet_insurance:coverage:p:not_covered_content_4': 'Pregnancy, birth and breeding',
  'us:pet_insurance:coverage:p:not_covered_content_5': 'Grooming and cosmetic procedures',
  'us:pet_insurance:coverage:p:not_covered_content_6': 'Food and supplements',
  'us:pet_insurance:coverage:p:notes_1':
    '(1) Your deductible and co-insurance apply. Conditions, limitations and exclusions may apply.',
  'us:pet_insurance:coverage:p:notes_2':
    '(2) Coverage starts after a waiting period. You’ll find it in your policy.',

  // Pet insurance: explanations on the plan
  'us:pet_insurance:coverage:modal:title': 'Your Coverage',
  'us:pet_insurance:coverage:modal:deductible_title': 'Deductible',
  'us:pet_insurance:coverage:modal:deductible_text':
    'The deductible is what you pay yourself each year before the insurer starts to pay your vet bills.',
  'us:pet_insurance:coverage:modal:co_insurance_title': 'Co-insurance',
  'us:pet_insurance:coverage:modal:co_insurance_text':
    'Co-insurance is your share of each vet bill after the deductible. If your co-insurance is 20%, you pay 20% and the insurer pays 80%, up to your limits.',
  'us:pet_insurance:coverage:modal:pet_right_coverage_title': 'The right coverage for your pet',
  'us:pet_insurance:coverage:modal:pet_right_coverage_text':
    'Accident & Illness pays when your pet gets hurt or sick. Accident only costs less, but doesn’t pay for illnesses.',
  'us:pet_insurance:coverage:modal:pet_right_coverage_note':
    'An illness that starts before your pet is covered is a pre-existing condition, and it can’t be covered later.',
  'us:pet_insurance:coverage:modal:pet_care_confirmation_title': 'Please confirm',
  'us:pet_insurance:coverage:modal:pet_care_confirmation_text':
    'To insure your pet, please confirm that:',
  'us:pet_insurance:coverage:modal:pet_care_confirmation_1': 'You’re its primary care taker.',
  'us:pet_insurance:coverage:modal:pet_care_confirmation_2':
    'It’s healthy, in good condition, and free from any illness.',
  'us:pet_insurance:coverage:modal:pet_care_confirmation_3':
    'It’s up to date on the vaccinations your vet recommends.',
  'us:pet_insurance:coverage:modal:pet_care_confirmation_note':
    'If something here isn’t true, please contact us before you buy.',

  // Pet insurance: coverage table
  'us:pet_insurance:coverage_detail:p:sub_title': 'Accident & Illness',
  'us:pet_insurance:coverage_detail:p:sub_title1': 'Limits',
  'us:pet_insurance:coverage_detail:p:section1_row1_text1': 'Annual',
  'us:pet_insurance:coverage_detail:p:section1_row1_text2': '$40,000',
  'us:pet_insurance:coverage_detail:p:section1_row2_text1': 'Per Incident',
  'us:pet_insurance:coverage_detail:p:section1_row2_text2': '$10,000',
  'us:pet_insurance:coverage_detail:p:section1_row3_text1': 'Lifetime',
  'us:pet_insurance:coverage_detail:p:section1_row3_text2': '$200,000',
  'us:pet_insurance:coverage_detail:p:section1_row4_text1': 'Deductible (Annual)',
  'us:pet_insurance:coverage_detail:p:section1_row4_text2': '$250',
  'us:pet_insurance:coverage_detail:p:sub_title2': 'Benefits',
  'us:pet_insurance:coverage_detail:p:section2_row1_text1': 'Vet Exams',
  'us:pet_insurance:coverage_detail:p:section2_row1_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row2_text1': 'Tests and X-Rays',
  'us:pet_insurance:coverage_detail:p:section2_row2_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row3_text1': 'Surgery',
  'us:pet_insurance:coverage_detail:p:section2_row3_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row4_text1': 'Hospital Stays',
  'us:pet_insurance:coverage_detail:p:section2_row4_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row5_text1': 'Emergency Care',
  'us:pet_insurance:coverage_detail:p:section2_row5_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row6_text1': 'Prescription Medication',
  'us:pet_insurance:coverage_detail:p:section2_row6_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row7_text1': 'Cancer Treatment',
  'us:pet_insurance:coverage_detail:p:section2_row7_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row8_text1': 'Hereditary Conditions',
  'us:pet_insurance:coverage_detail:p:section2_row8_text2': 'Included',
  'us:pet_insurance:coverage_detail:p:section2_row9_text1': 'Dental Coverage',
  'us:pet_insurance:coverage_detail:p:section2_row9_text2': 'Up to $1,000 a year',
  'us:pet_insurance:coverage_detail:p:section2_row10_text1': 'Physical Therapy',
  'us:pet_insurance:coverage_detail:p:section2_row10_text2': 'Up to $1,000 a year',
  'us:pet_insurance:coverage_detail:p:section2_row11_text1': 'Behavioral Therapy',
  'us:pet_insurance:coverage_detail:p:section2_row11_text2': 'Up to $500 a year',
  'us:pet_insurance:coverage_detail:p:section2_row12_text1':
    'Boarding While You’re in the Hospital',
  'us:pet_insurance:coverage_detail:p:section2_row12_text2': 'Up to $500 a year',
  'us:pet_insurance:coverage_detail:p:section2_row13_text1': 'Mortality Benefit',
  'us:pet_insurance:coverage_detail:p:section2_row13_text2': 'Up to $500',
  'us:pet_insurance:coverage_detail:p:note':
    'Limits are for each pet. Conditions, limitations and exclusions may apply.',

  // Pet insurance: quote summary
  'us:pet_insurance:quote_summary:p:insured': 'Insured Pets',
  'us:pet_insurance:quote_summary:p:discount_receive': 'Your Discount',
  'us:pet_insurance:quote_summary:p:recurrent_payment': 'Monthly Payment',
  'us:pet_insurance:quote_summary:p:one_time_fee': 'One-Time Fee',
  'us:pet_insurance:quote_summary:p:state_tax_fee': 'State Taxes and Fees',
  'us:pet_insurance:quote_summary:p:monthly_payment':
    'You pay {{firstAmount}} for the first month, {{secondAmount}}/mo after.\r\nRecurring billing, cancel anytime.',
  'us:pet_insurance:quote_summary:p:velko_pet_license':
    'Velko is licensed to sell pet insurance in your state.',
  'us:pet_insurance:quote_summary:modal:cancel_policy_title': 'Cancel this policy?',
  'us:pet_insurance:quote_summary:modal:cancel_policy_text':
    'If you cancel, your pet’s vet bills will no longer be covered.',
  'us:pet_insurance:quote_summary:button:cancel_policy_yes': 'Yes, cancel it',
  'us:pet_insurance:quote_summary:button:cancel_policy_no': 'No, keep it',
};

/**
 * One renters sentence is split over three keys: renters_insurance_description_1 ends in "and a",
 * renters:p:deductible supplies the next word, and renters_insurance_description_2 goes on with
 * "of only $500". In the pet coverage table, text1 of a row is the label and text2 its limit, so
 * rows are added or moved in pairs. As the co-insurance text explains it, a $1,000 vet bill with
 * the $250 deductible still unpaid and a 20% share costs the owner $250 plus $150, and the insurer
 * pays $600. The amounts in quote_summary:p:monthly_payment have no dollar sign in the text, so
 * the values passed in must bring it.
 */
export default texts;
