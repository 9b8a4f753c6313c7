/*
 * Holds the American English wording for travel insurance: choosing travellers, the travel medical
 * plan, the quote summary, claims contacts and card payment. It is one flat object that maps a
 * text key to a string. The claims descriptions are template literals that copy e-mail addresses
 * and phone numbers out of contacts while the module loads, so a changed contact is edited there
 * and not in the sentences. Values in double braces, such as the trip cost, stay in the string as
 * placeholders for whoever displays it.
 */
import { contacts } from '@/config/contacts';

/**
 * Quote style matters here. The total_trip_cost text holds a plain dollar sign followed by the
 * placeholder {{tripCost}}, so filling in 1500 gives $1500 inside the bold tags. In backticks the
 * same characters would become a JavaScript expression and the placeholder would be lost. Texts
 * such as see_full_text, ending in "please see the", and the payment failure text, ending in
 * "support at", are unfinished sentences that need something shown after them. In the failure text
 * a double \r\n makes a blank line and a single one separates the bullets.
 */
const texts = {
  // Who is traveling
  'select_travellers:button:add_traveller': 'Add New Traveller',
  'select_travellers:link:manage_travellers': 'Manage Travellers',
  'date_select:button:coverage_start_date': 'Coverage Start Date',
  'trip_cancellation:p:title': 'Trip Protection',
  'binding_stop:p:note_text':
    'If you are calling from outside the USA and Canada, standard long distance charges may apply.',

  // Travel medical plan
  'travel_medical:p:domestic_title': 'Travel Medical Insurance',
  'travel_medical:p:international_title': 'International Travel Medical Insurance',
  'travel_medical:p:total_trip_cost':
    'The total trip cost you have entered: <bold>${{tripCost}}</bold>',
  'travel_medical:p:see_full_list': 'See full list of coverages',
  'travel_medical:p:see_full_text': 'For the full list of exclusions, please see the',
  'travel_medical:p:see_policy_wording': 'Policy Wording',
  'travel_medical:modal:p:what_tripprotection_title': 'What is Trip Protection?',

  // Quote summary
  'quote_summary_usa:p:destination_domestic': 'Within the USA',
  /** Names both trip protection and medical cover inside the USA in the quote summary: the insurer has one plan for them. */
  'quote_summary_usa:p:destination_international': 'Travel Medical and Trip Protection',
  'quote_summary:p:travellers': 'Travelers',
  'quote_summary:link:view_traveller_coverages': 'See each traveler’s coverage',
  'quote_summary:link:hide_traveller_coverages': 'Hide each traveler’s coverage',

  // Who handles the claims of a policy
  'provider:description:img': `In an emergency, call the assistance number on your policy. To make a claim, write to ${contacts.usTravelClaimsEmail}.`,
  'provider:description:msi': `Claims for this insurance are administered by Markel American Insurance Company. Call ${contacts.rentersClaimsPhone} or write to ${contacts.rentersClaimsEmail}.`,
  'provider:description:aig_usa': `Claims for this insurance are administered by AIG. Call ${contacts.usAccidentClaimsPhone} or write to ${contacts.usAccidentClaimsEmail}.`,
  'provider:description:msh_usa': `Claims for this insurance are administered by MSH INTERNATIONAL (CANADA) LTD, a Lloyd’s Approved Coverholder. From the USA or Canada, call ${contacts.usPandemicClaimsPhoneNorthAmerica}. From anywhere else, call ${contacts.usPandemicClaimsPhoneElsewhere}.`,
  'provider:description:occidental_life': `Claims for this insurance are administered by Occidental Life. Call ${contacts.usTermLifeClaimsPhone} or write to ${contacts.usTermLifeClaimsEmail}.`,

  // Paying by card
  'quote_payment:p:cc_expiry_text': 'Expiration date',
  'quote_payment:p:cc_expiry_invalid': 'Please check the expiration date.',
  'payment:failure:description':
    'Your payment didn’t go through. Here’s what you can do:\r\n\r\n• Check the card number, expiration date and security code.\r\n• Try another card.\r\n• Pay with a digital wallet, such as Apple Pay or Google Pay.\r\n\r\nStill not working? Call our agents for support at',
};

/**
 * No type is declared for the object, so TypeScript infers one with exactly these keys, each
 * holding a string. Leaving out a key therefore raises no error here; it shows up where a typed
 * lookup asks for that key.
 */
export default texts;
