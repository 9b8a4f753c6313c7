/*
 * Supplies the wording for policies and claims: policy labels, what a cancellation means for a
 * refund, and whom to contact for a claim. Labels and paragraphs are literals, while claim phone
 * numbers and email addresses are read from the shared contacts object, so a new number is entered
 * there and not here. Those reads happen once, when this module loads, and the map then keeps the
 * values it found. The contacts module must be ready by then, so it must not import this map,
 * directly or through others; a cycle could run the literal before contacts exists.
 */
import { contacts } from '@/config/contacts';

/**
 * The refund terms are text only, and no date is checked here. The eight cancel_us_policy pieces
 * form two paragraphs, 1 to 5 and 6 to 8, whose sentences run across the pieces, so reword or
 * translate a paragraph as a whole and keep its order. The other products count differently:
 * accidental death coverage allows 30 days from the effective date, or 10 in OK, so a request on
 * day 12 is too late in OK but in time in other states. The pandemic policy needs both a request
 * within 10 days and no travel so far.
 */
const texts = {
  // One policy
  'policy:p:traveller': 'Traveler',
  'policy:p:traveller_covered_text': 'Travelers covered by this policy:',
  'policy:p:text:up_to': 'Up to',
  'us:pets:p:pets': 'Pets',
  'us:my_policies:my_policies:p:pet_cancellation': 'Pet Insurance Cancellation',
  'us:my_policies:my_policies:p:renter_cancellation': 'Renters Insurance Cancellation',
  'us:my_policies:pet_cancellation:p:text':
    'One of our licensed agents reviews every cancellation request, and may contact you for more information.',
  'ca:my_policies:cancer_add:p:claim_text':
    'We’ll show you who to contact. Have your policy number ready.',

  // Cancellation request: what it means for a refund.
  // The travel plans: two paragraphs of pieces joined by blanks, pieces 2, 4 and 7 in bold
  'cancel_us_policy:p:text_1': 'Please note that for',
  'cancel_us_policy:p:text_2': 'Velko USA Plus and Trip Protection Plans',
  'cancel_us_policy:p:text_3': ', cancellations are',
  'cancel_us_policy:p:text_4': 'only provided on this plan within the 10 day free look period',
  'cancel_us_policy:p:text_5':
    '(i.e. within 10 days of initial purchase), when no travel has taken place.',
  'cancel_us_policy:p:text_6': 'For',
  'cancel_us_policy:p:text_7': 'Velko International Plans',
  'cancel_us_policy:p:text_8':
    ', if cancellation is requested after the effective date and travel has taken place, a Minimum & Retained Premium (MRP) of $50 will apply and a partial refund is available only if there are no claims on the policy. If requested prior to the policy’s effective date, a full refund is available.',
  'cancel_add_usa:p:text':
    'Please note that if you are cancelling your Accidental Death or Dismemberment Insurance coverage(s), you are not eligible for a refund if your request is submitted after the 30 Day Moneyback Guarantee period (10 days in OK) which starts from the effective date of your coverage.',
  'cancel_covid:p:text':
    'You are only eligible for a refund if you cancel your COVID-19 (Pandemic) Policy within the 10-day free look and you have not traveled. Otherwise, the COVID-19 (Pandemic) Policy is non-refundable.',
  'cancel_pets:p:text':
    'Please note that all cancellation requests will be reviewed by one of our licensed agents. We may contact you for additional information if necessary.',
  'cancel_renters:p:text':
    'Please note that all cancellation requests will be reviewed by one of our licensed agents. We may contact you for additional information if necessary.',
  'cancel_received_add_usa:p:text':
    'Thank you for submitting your request. One of our licensed agents will review it and contact you within one business day. Thank you for your patience.',

  // Claims tab
  'claims:button:property_title': 'Property',

  // Whom to contact for a claim: life and accidents
  'report_claim_3:p:phone': 'Phone',
  'report_claim:p:life_usa_title': 'Term Life Insurance',
  'report_claim:p:life_usa_phone': contacts.usTermLifeClaimsPhone,
  'report_claim:p:life_usa_email': contacts.usTermLifeClaimsEmail,
  'report_claim:p:life_add_usa_phone': contacts.usAccidentClaimsPhone,
  'report_claim:p:life_add_usa_email': contacts.usAccidentClaimsEmail,
  'report_claim:p:life_add_usa_title_funeral': 'Funeral Planning',
  'report_claim:p:life_add_usa_text_funeral':
    'To access your funeral planning benefits please contact',
  'report_claim:p:life_add_usa_funeral_phone': contacts.usFuneralPlanningPhone,

  // Whom to contact for a claim: pets and renters
  'report_claim:p:pet_title': 'Pet Insurance',
  'report_claim_3:p:property_us_phone': contacts.petClaimsPhone,
  'report_claim:p:property_email': 'Email',
  'report_claim:p:property_pet_email': contacts.petClaimsEmail,
  'report_claim:p:footer_pets_note':
    'Claims for Pet Insurance is administered by North American Risk Services (NARS). You may report claims 24 hours a day, 7 days a week, 365 days a year.',
  'report_claim:p:renter_title': 'Renters Insurance',
  'report_claim_3:p:property_renter_phone': contacts.rentersClaimsPhone,
  'report_claim:p:property_renters_email': contacts.rentersClaimsEmail,
  'report_claim:p:footer_renters_note':
    'Claims for Renters Insurance is administered by Markel American Insurance Company. You may report claims 24 hours a day, 7 days a week, 365 days a year.',

  // Whom to contact for a claim: the travel plans
  'report_claim:p:travel_subtitle': 'Single-Trip Medical, Trip Protection',
  'report_claim_usa:p:within_north_america': 'From the U.S. or Canada',
  'report_claim_usa:p:outside_north_america': 'From other countries',
  'report_claim_usa:p:from_bahamas': 'From the Bahamas',
  'report_claim_usa:p:from_uk': 'From the United Kingdom',
  'report_claim_usa:p:plan_usa': 'Travel Medical (Velko USA Plus)',
  'report_claim_usa:p:usaplus_inside_northamerica_phone': contacts.usaPlusClaimsPhoneNorthAmerica,
  'report_claim_usa:p:usaplus_outside_northamerica_phone': contacts.usaPlusClaimsPhoneElsewhere,
  'report_claim_usa:p:plan_trip_protection': 'Trip Protection',
  'report_claim_usa:p:protection_inside_northamerica_phone':
    contacts.tripProtectionClaimsPhoneNorthAmerica,
  'report_claim_usa:p:protection_outside_northamerica_phone':
    contacts.tripProtectionClaimsPhoneElsewhere,
  'report_claim_usa:p:plan_international':
    'International Travel Medical Insurance (Velko International)',
  'report_claim_usa:p:int_inside_northamerica_phone':
    contacts.internationalPlanClaimsPhoneNorthAmerica,
  'report_claim_usa:p:int_outside_northamerica_phone':
    contacts.internationalPlanClaimsPhoneElsewhere,
  'report_claim_usa:p:int_from_bahamas_phone': contacts.internationalPlanClaimsPhoneBahamas,
  'report_claim_usa:p:int_from_uk_phone': contacts.internationalPlanClaimsPhoneUk,
  'report_claim_usa:p:plan_covid': 'COVID-19 Insurance',
  'report_claim_usa:p:covid_inside_northamerica_phone': contacts.usPandemicClaimsPhoneNorthAmerica,
  'report_claim_usa:p:covid_outside_northamerica_phone': contacts.usPandemicClaimsPhoneElsewhere,
  'report_claim:p:covid_ca_phone': contacts.usPandemicClaimsPhoneNorthAmerica,
  'report_claim:p:covid_int_phone': contacts.usPandemicClaimsPhoneElsewhere,
  'report_claim:p:travel_usa_email': contacts.usTravelClaimsEmail,
};

/**
 * Some entries share a source or a wording. The pandemic claim numbers each fill two keys:
 * covid_inside_northamerica_phone and covid_ca_phone read one contact,
 * covid_outside_northamerica_phone and covid_int_phone the other. A change in contacts reaches
 * both keys of a pair, but pointing one key at another contact splits the pair. The cancellation
 * texts for pets and renters are equal but separate literals, so an edit to one does not reach the
 * other. Go by the value and not the key when looking for a number:
 * report_claim_3:p:property_us_phone holds the pet claims phone, and renters have
 * property_renter_phone.
 */
export default texts;
