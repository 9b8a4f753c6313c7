/*
 * Supplies the en-CA wording for the life of a policy after purchase: the policy list, a single
 * policy, cancellation and its refund rules, and whom to contact for a claim. Most entries are
 * fixed strings, while the claims telephone numbers and e-mail addresses are read from the shared
 * contacts object, so they are edited there and not here. Double-brace names such as {{day}} are
 * left in the strings for the caller to fill. Several sentences are split over neighbouring keys
 * so that a date, a link or bold type can sit between the pieces, which makes their order and
 * their missing end punctuation matter.
 */
import { contacts } from '@/config/contacts';

/**
 * A placeholder name is part of the contract with the caller: {{number}}, {{day}}, {{coverages}}
 * and {{page}} must keep their spelling or the value has nowhere to go. With day 12, the expiry
 * title reads "Expires in 12 days". The claims page link consists of {{page}} alone, so without a
 * value it has no wording of its own to show. The \r\n pairs are real line breaks inside the
 * string. Texts use the curly apostrophe, which can stand in a single-quoted literal, whereas one
 * with a straight apostrophe needs double quotes, as in the life cancellation reason.
 */
const texts = {
  // The list of policies
  'my_policies:p:active_policies': 'Active Policies',
  'my_policies:p:expires_policies': 'Expired Policies',
  'my_policies:p:no_policies': 'You don’t have any policies yet.',
  'policies:screen:description': 'You do not have any active policies.\r\nGet protected today!',
  'policies:screen:unavailable':
    'We couldn’t load your policies.\r\nPlease check your connection and try again.',
  'ca:my_policies:my_policies:p:active': 'Active',
  'policy:p:status:expired': 'Expired',
  'ca:my_policies:my_policies:p:ongoing': 'Ongoing',
  'ca:my_policies:my_policies:p:auto_renew': 'Auto-Renew',
  'ca:my_policies:my_policies:p:more': '{{number}} more',
  // followed by "in 12 days"
  'ca:my_policies:my_policies:p:expires': 'Expires',
  'ca:my_policies:my_policies:p:renew_now': 'RENEW NOW',
  'ca:my_policies:my_policies:p:payment_error': 'Payment Error',
  'ca:my_policies:my_policies:p:update_payment': 'UPDATE PAYMENT INFO',

  // The notice that a policy is about to expire
  'expiry_panel:p:title': 'Expires in {{day}} days',
  'expiry_panel:p:text_1': 'Your policy is about to expire.',
  'expiry_panel:p:text_2': 'Renew it now to stay covered.',

  // Auto-renewal, explained
  'auto_renewal:modal:p:title': 'Auto-Renew',
  'auto_renewal:modal:p:text':
    'With auto-renew, your policy renews by itself when it expires, and we charge the price to a payment card on your account.\r\n\r\nWe’ll e-mail you at least 30 days before, so that you can change your mind.',

  // Another payment card for a policy
  'ca:my_policies:my_policies:modal:payment_method': 'Select a payment method for',
  'ca:my_policies:my_policies:p:payment_method_update_success': 'Payment method updated',

  // One policy: the document
  'policy:button:view_pdf': 'View Policy PDF',
  'policy:button:download': 'Download',
  'policy:button:generating_pdf': 'Preparing your policy…',
  'policy:link:share_policy': 'Share Policy',
  'policy:p:share_title': 'Here is the Velko Policy',
  'policy:p:share_email_subject': 'Here is the Velko Policy',
  'policy:p:share_message': 'Here is my Velko policy. Please keep it in case of an emergency.',

  // One policy: who and what is covered
  'policy:p:insured': 'Insured',
  'policy:p:policy': 'Policy',
  'policy:p:policy_number': 'Policy number',
  'policy:p:phone_number': 'Phone number',
  'policy:p:status': 'Status',
  'policy:p:status:approved': 'Approved',
  'policy:p:traveller': 'Traveller',
  'policy:p:traveller_covered_text': 'Travellers covered by this policy:',
  'policy:link:request_change': 'Request a change',
  'ca:my_policies:my_policies:p:coverage': 'Coverage',
  'ca:my_policies:ci:p:coverage': 'Critical Illness Coverage',
  'ca:my_policies:my_policies:p:pet_insurance_title': 'Pet Insurance',
  'ca:my_policies:cancer_add:p:need_to_update': 'Need to update?',

  // One policy: travel dates and extensions
  'ca:my_policies:single_trip_medical:p:from': 'From:',
  'ca:my_policies:single_trip_medical:p:to': 'To:',
  'ca:my_policies:single_trip_medical:p:need_to_extend': 'Need to extend?',
  // the next three are followed by the date
  'ca:my_policies:multiple_trip_medical:p:auto_renew': 'Your policy will auto-renew on',
  'ca:my_policies:multiple_trip_medical:p:will_expire_on': 'Your policy will expire on',
  'ca:my_policies:multi_trip_medical:p:will_expire_on': 'Your policy will expire on',
  'ca:my_policies:multiple_trip_medical:p:extensions': 'Extensions',
  'ca:my_policies:multiple_trip_medical:p:make_trip_longer':
    'Need to make a trip longer than {{number}} days?',
  'ca:my_policies:multiple_trip_medical:p:request_to_extend': 'Request an extension',

  // One policy: how it is paid
  'ca:my_policies:velko_credits': 'Used Velko Credits',
  'ca:my_policies:covid:p:made_payment': 'Payment made:',
  'ca:my_policies:life:p:credit_card_expire':
    'Credit card expiring soon. Please update your payment method.',
  'ca:my_policies:life:p:payment_fail':
    'Your last payment didn’t go through. Please update your payment method.',
  'ca:my_policies:life:button:update_payment_info': 'Update Payment Info',

  // One policy: claims, and help from an agent
  'ca:my_policies:cancer_add:p:need_to_start_claim': 'Need to start a claim?',
  'ca:my_policies:cancer_add:p:claim_text':
    'We’ll show you who to contact, and which numbers to have ready.',
  'ca:my_policies:cancer_add:button:start_claim': 'Start A Claim',
  'ca:my_policies:life:modal:help_title': 'We’re happy to help!',
  'ca:my_policies:life:modal:help_text':
    'In order to proceed with your request, get in touch with one of our licensed agents.',

  // One policy: cancellation and refunds
  'ca:my_policies:cancer_add:p:cancellation_refund': 'Cancellations & Refunds',
  'my_policies:p:cancellation_text':
    'You may be eligible for a refund.\r\nPlease continue to learn more.',
  'my_policies:p:claim_first':
    'Are you calling off or cutting short your trip? If this policy covers that, start a claim instead: cancelling the policy doesn’t pay back your trip.',
  'ca:my_policies:my_policies:p:cease':
    'Your coverage ends on the cancellation date you choose. To stop only a yearly renewal, contact us.',
  'policy:link:cancel_policy': 'Cancel Policy',
  'ca:my_policies:cancer_add:p:cancellation_refund_text':
    'You receive a full refund of your {{coverages}} coverage if you ask us to cancel it within 30 days of its effective date. After that, there is no refund.',
  'ca:my_policies:covid:p:cancellation_refund_text':
    'You receive a full refund if you cancel within 10 days of your purchase and haven’t travelled. After that, there is no refund.',
  'ca:my_policies:single_trip_medical:p:travel_cancellation_refund_text':
    'You receive a full refund if you cancel before your policy takes effect. After that, you may receive a partial refund if you haven’t made a claim. A minimum premium of $25 is kept.',
  'ca:my_policies:trip_can_int:p:cancellation_refund_text':
    'You may receive a refund if you cancel before your departure date and haven’t made a claim. If your policy has already taken effect, a minimum premium of $25 is kept.',
  'ca:my_policies:my_policies:p:cancellation': 'Cancellation',
  'ca:my_policies:my_policies:p:life_cancellation': 'Life Insurance Cancellation',
  'ca:my_policies:my_policies:p:kids_cancellation': 'Kids Insurance Cancellation',
  'ca:my_policies:my_policies:p:pandemic_cancellation': 'COVID-19 Insurance Cancellation',
  'ca:access_life_cancel:p:text':
    'To cancel your life insurance, get in touch with one of our licensed agents.',
  'ca:my_policies:kids_cancellation:p:text':
    'You receive a full refund if you cancel within 10 days of your purchase. After that, there is no refund.',
  'ca:my_policies:kids_cancellation_date:p:effective_date':
    'From what date would you like to cancel your Kids Insurance?',
  'ca:my_policies:kids_cancellation_reason:p:text1': 'We don’t need the coverage anymore',
  'ca:my_policies:kids_cancellation_reason:p:text2': 'We bought coverage from another provider',
  'ca:my_policies:kids_cancellation_reason:p:text3': 'Other',

  // Cancellation request: what it means for a refund
  'cancel:p:title': 'Cancellation Request',
  'cancel_policy:p:title': 'Cancellation Request',
  // one sentence in three pieces, the second in bold
  'cancel_policy:p:text_1': 'Please note that a',
  'cancel_policy:p:text_2': '$25 minimum retained premium',
  'cancel_policy:p:text_3':
    'applies if your policy has taken effect. This means only eligible refunds that exceed $25 will be returned to you.',
  'cancel_life:p:text':
    'Please note that if you are cancelling your Life, Critical Illness, Cancer, and/or Accidental Death or Dismemberment Insurance coverage(s), you are not eligible for a refund if your request is submitted after the 30 Day Moneyback Guarantee period which starts from the effective date of your coverage.',
  'cancel_term_life:p:text':
    'Please note that if you are cancelling your Velko Term Life Insurance policy you may not be eligible for a refund and we may call you to verify your request.',
  'cancel_kids:p:text':
    'You are eligible for a full refund on your Kids Insurance policy if your request to cancel your coverage is within 10 days of your purchase. Cancellation requests received after the 10 day period are nonrefundable.',
  'cancel_hospitalcash:p:text':
    'Please note that if you are cancelling your Hospital Cash coverage(s), you are not eligible for a refund if your request is submitted after the 30 Day Moneyback Guarantee period which starts from the effective date of your coverage.',
  'cancel_incomeprotection:p:text':
    'Please note that if you are cancelling your Income Protection coverage(s), you are not eligible for a refund if your request is submitted after the 30 Day Moneyback Guarantee period which starts from the effective date of your coverage.',
  'cancel_covid:p:text':
    'You are only eligible for a refund if you cancel your COVID-19 (Pandemic) Policy within the 10-day free look and you have not travelled. Otherwise, the COVID-19 (Pandemic) Policy is non-refundable.',

  // Cancellation request: the date
  'request_cancel:p:effective_date_title':
    'Effective what date would you like to cancel the policy?',
  'cancel_life:p:effective_date_title':
    'Effective what date would you like to cancel your coverage(s)?',
  'calendar:button:previous_month': 'Previous month',
  'calendar:button:next_month': 'Next month',
  'request_cancel:p:is_that_correct': 'Is this date correct?',
  'request_cancel:p:no_go_back': 'No, go back',

  // Cancellation request: the reason
  'cancel_reason:p:title': 'Why would you like to cancel the policy?',
  'cancel_reason:p:text_1': 'I/we am not going (or did not go) on the trip',
  'cancel_reason:p:text_2': 'I/we returned early from the trip',
  'cancel_reason:p:text_3': 'Other',
  'cancel_life_reason:p:text_1': "I/we don't need the coverage anymore",
  'cancel_life_reason:p:text_2': 'I/we purchased coverage from another provider',
  'cancel_life_reason:p:text_3': 'Other',
  'cancel_reason:button:submit_request': 'Submit request',

  // Cancellation request: received
  'cancel_received:p:title': 'Cancellation Request Submitted',
  'cancel_received:p:text':
    'Thank you for submitting your request. One of our licensed agents will review it and contact you within one business day. If eligible for a refund, additional documentation may be required. Thank you for your patience.',
  'cancel_failed:p:title': 'Cannot complete request',
  'cancel_failed:p:text':
    'Sorry, we cannot process your request at this time. Please try again later, or contact Velko support.',

  // Leaving the health questions of a trip
  'cancel_quiz:p:title': 'Leave the questionnaire?',
  'cancel_quiz:p:text': 'Your answers won’t be saved.',

  // A bought policy, and the offer below it
  'policy:link:my_policies': 'My Policies',
  'policy:p:congrats': 'Congratulations!',
  'policy:p:subtitle': 'You’re covered!',
  'policy:p:sub_text':
    'We’ve sent your policy to you by e-mail. You can also find it here at any time.',
  'policy_invite:p:build_group_text': 'Invite your friends:',
  'policy_invite:p:invite_text': 'Invite your friends for a chance to win a $100 Amazon gift card.',
  'policy_invite:p:life_invite_text': 'Get Life Insurance for a low monthly price.',
  'policy_invite:p:term_life_invite_text': 'Get Term Life Insurance for a low monthly price.',
  'policy_invite:p:finetext':
    'Friends who open a Velko account through your referral link receive a $10 credit toward a Velko policy. It can’t be paid out in cash.',
  'policy_invite:p:_kids_finetext':
    'Friends who open a Velko account through your referral link receive a $10 credit, which they can also use for Kids Insurance. It can’t be paid out in cash.',

  // Claims tab
  'claims:button:life_title': 'Life & Health',
  'claims:button:travel_title': 'Travel',
  'claims:button:covid_title': 'COVID-19',

  // Whom to contact for a claim
  'report_claim:p:sub_title': 'Make a claim for:',
  'report_claim:p:phone': 'Phone',
  'report_claim:p:email': 'Email',
  'report_claim:p:certificate_num': 'Certificate Number:',
  'report_claim:p:master_policy_num': 'Master Group Policy Number:',
  'report_claim_3:p:policy_number': 'Policy Number:',
  'report_claim:p:term_life_title': 'Term Life Insurance',
  'report_claim:p:term_life_toll_free': contacts.termLifeClaimsPhoneTollFree,
  'report_claim:p:term_life_phone': contacts.termLifeClaimsPhone,
  'report_claim:p:teachers_life_email': contacts.termLifeClaimsEmail,
  'report_claim:p:teachers_life_note':
    'Claims for Term Life Insurance are administered by Teachers Life.',
  'report_claim:p:group_life_title': 'Group Insurance',
  'report_claim:p:group_life_subtitle': 'Life, Critical Illness, AD&D, Cancer',
  'report_claim:p:life_phone': contacts.groupLifeClaimsPhone,
  'report_claim:p:life_email': contacts.groupLifeClaimsEmail,
  'report_claim:p:footer_life_note':
    'Claims for Life Insurance, Critical Illness, Cancer Insurance, and Accidental Death and Dismemberment Insurance are administered by Industrial Alliance Financial Group.',
  'report_claim:p:kids_insurance_title': 'Kids Insurance',
  'report_claim:p:covid_ca_phone': contacts.kidsAndPandemicClaimsPhoneNorthAmerica,
  'report_claim:p:covid_int_phone': contacts.kidsAndPandemicClaimsPhoneCollect,
  'report_claim:p:footer_kids_prefix_email_note': 'Or write to',
  'report_claim:p:footer_kids_email_note': contacts.kidsAndPandemicClaimsEmail,
  'report_claim:p:footer_kids_note':
    'Claims for Kids Insurance is administered by MSH INTERNATIONAL (CANADA) LTD, a Lloyd’s Approved Coverholder.',
  'report_claim:p:hospital_income_insurance_title': 'Income Protection\r\n& Hospital Cash',
  'report_claim:p:aig_phone': contacts.incomeAndHospitalClaimsPhone,
  'report_claim:p:aig_email': contacts.incomeAndHospitalClaimsEmail,
  'report_claim:p:travel_title': 'Travel Medical Insurance',
  'report_claim:p:travel_subtitle':
    'Single-Trip, Multi-Trip, Trip Cancellation / Interruption, Top-ups',
  'report_claim:p:footer_travel_note':
    'Claims for Travel Medical, Trip Cancellation and Interruption, Top-ups, and Baggage are administered by TuGo.',
  'report_claim:p:covid_title': 'COVID-19 Annual Insurance',
  'report_covid_claim:p:master_policy_num': 'Master Policy Number:',
  'report_covid_claim:p:ca_phone_title': 'Within Canada and USA',
  'report_covid_claim:p:int_phone_title': 'International & Collect',
  'report_covid_claim:p:email_title': 'Or write to',
  'report_covid_claim:p:email': contacts.kidsAndPandemicClaimsEmail,
  'report_covid_claim:p:footer_note':
    'Claims for COVID-19/Pandemic Insurance is administered by MSH INTERNATIONAL (CANADA) LTD. a Lloyd’s Approved Coverholder.',

  // Travel claims by telephone
  'report_claim_3:p:title': 'Report a Claim',
  'report_claim_3:p:within_canada': 'Within Canada and USA',
  'report_claim_3:p:travel_within_canada_phone': contacts.travelClaimsPhoneNorthAmerica,
  'report_claim_3:p:from_mexico': 'From Mexico',
  'report_claim_3:p:travel_from_mexico_phone': contacts.travelClaimsPhoneMexico,
  'report_claim_3:p:international': 'International & Collect',
  'report_claim_3:p:travel_international_phone': contacts.travelClaimsPhoneCollect,
  'report_claim_3:p:outside': 'Outside North America',
  'report_claim_3:p:travel_outside_phone': `*${contacts.travelClaimsPhoneElsewhere}`,
  // one line: "Visit", the address, "for a list of access codes"
  'report_claim_3:p:visit': 'Visit',
  'report_claim_3:p:tugo_claim_link': '{{page}}',
  'report_claim_3:p:list_access_code': 'for a list of access codes',
  'report_claim_3:p:visit_tugo': 'Visit TuGo’s claims page',

  // Before a travel claim: getting care
  'report_claim_1:p:title': 'Do you need medical care now?',
  'report_claim_2:p:title': 'Find a hospital or clinic near you',
  'report_claim_2:p:text1': 'If it’s an emergency, call the local emergency number first.',
  'report_claim_2:p:text2': 'Then call the claims line, before you’re treated if you can.',
  'report_claim_2:button:open_map': 'Open the map',
};

/**
 * The contact entries were read once, when this module was first loaded, so replacing a value in
 * contacts afterwards doesn't alter these texts. One contact can feed several keys: the claims
 * e-mail for Kids Insurance and the one for COVID-19 come from the same field, so they can't be
 * changed separately there. The telephone number for calls from outside North America is built in
 * a template literal that puts an asterisk in front, so the asterisk doesn't belong in the
 * contacts value.
 */
export default texts;
