/**
 * Replaces Canadian wording with American wording in the general parts of the app: buttons,
 * sign-up, addresses, travelers, the home and claims tabs, and the notice that no travel plan is
 * available. The US text set spreads this map straight after the Canadian one, so an entry here
 * wins over a Canadian entry with the same key. It therefore needs only the texts that differ, in
 * spelling, in terms such as State and ZIP code, or in the products on sale.
 */
const texts = {
  // Buttons and words of the whole app
  'button:call_now': 'Call Now',
  instalment_fee_included: 'Monthly Installment Fee (Included)',
  'p:credits_redeemed': 'Credits redeemed',
  'p:due_today': 'Due today',
  'loading:p:loading_traveller': 'Loading your travelers…',

  // Sign-up: date of birth
  'signup:p:footnotes':
    'To sign up for Velko you must be at least 18 years old and to buy insurance you must be 99 years of age or under.',
  'signup_confirmation:p:subscription':
    'I agree to receive offers from Velko about travel, life, renters and other insurance. I can unsubscribe at any time.',

  // Address
  'address:p:error_review_address': 'Please review address. It must be in the USA.',
  'address:p:province': 'State',
  'address:p:province_placeholder': 'State',
  'address:p:postal': 'ZIP code',
  'address:p:postal_placeholder': 'ZIP code',

  // Travelers and family members
  'traveller_profile:p:footnotes': 'To buy insurance, travelers must be 99 years of age or under.',
  'traveller_profile:p:spouse_cohabiting':
    'Spouses and domestic partners must live together to be eligible for coverage.',
  'travellers:p:delete_traveller_confirmation':
    'Are you sure you want to delete {{firstName}} {{lastName}} from your travelers?',
  'travellers:p:title': 'Travelers',
  'travellers:p:no_travellers': 'No travelers yet',
  'travellers:button:add_traveller': 'Add Traveler',
  'travellers:add_traveller_title': 'Add a traveler',
  'travellers:p:add_traveller_title': 'Add a traveler',
  'traveller:p:title_invalid_province': 'Invalid State',
  'traveller:p:text_invalid_province':
    'A policy cannot cover travelers from different states. You will need to buy separate policies for these individuals.',

  // Home, menu and claims tab: what we sell in the USA
  'home:button:trip_can_int': 'Trip Protection',
  'property_home:button:jewelry_insurance': 'Jewelry Insurance',
  'dashboard:p:life_subtitle_col1': '<subtitle>Life Insurance</subtitle>',
  'dashboard:p:life_subtitle_col2': '<subtitle>AD&D Insurance</subtitle>',
  'dashboard:p:travel_subtitle_col1':
    '<subtitle>Single-Trip Medical</subtitle><subtitle>COVID-19 Insurance</subtitle>',
  'dashboard:p:travel_subtitle_col2': '<subtitle>Trip Protection</subtitle>',
  'dashboard:p:property_subtitle': '<subtitle>Renters Insurance</subtitle>',
  'claims:button:property_text_col1': '<subtitle>Renters Insurance</subtitle>',
  'claims:button:property_text_col2': '<subtitle>Pet Insurance</subtitle>',
  'sidemenu:p:settings:travellers': 'Travelers',

  // Travel insurance: nothing to offer
  'no_service_usa:p:title': 'Oops...',
  'no_service_usa:p:subtext_1':
    'Unfortunately, at this time, Velko is only able to offer medical plans for U.S. residents who are travelling outside of the USA and are under the age of 79.',
  'no_service_usa:p:subtext_2':
    'We’re in the process of launching additional plans and will notify you as soon as available.',
};

/**
 * Taking an entry out doesn't leave a gap where the Canadian set has the same key, since that
 * wording then shows through. An empty string is different: the spread copies it, so it hides the
 * Canadian text. The US maps that are spread after this one, from legal to visitors, win over it
 * in turn if they repeat a key.
 */
export default texts;
