/*
 * Supplies wording for the app's shared buttons and messages, and for screens such as sign-up,
 * home, claims, contact and profile, as one flat object from key to string. Phone numbers, e-mail
 * addresses and the logo picture are read from `contacts` once, when the module loads, so a change
 * there reaches the sentences built with them without an edit here. Names, amounts and other
 * values known only at run time stay in the strings as `{{...}}` markers, which the code that
 * shows the text has to fill. The finished object goes to `en-CA.ts`, which spreads it together
 * with the other topics.
 */
import { contacts } from '@/config/contacts';

/**
 * Two kinds of insertion meet here. In backticks, `${contacts.supportPhoneTollFree}` is resolved
 * by JavaScript at load. In ordinary quotes, `${{value}}` is a literal dollar sign before a
 * marker: with value 12 and date May 1 the text reads "You'll be charged $12 monthly starting on
 * May 1." Turning that string into a template literal would make JavaScript evaluate the braces
 * instead. Marker names must match what the caller passes, letter for letter: `home:p:welcome`
 * takes `first_name`, but `travellers:p:delete_title` takes `firstName`. Signs such as the % in
 * `p:percent` are already in the text, so the caller passes the bare number.
 */
const texts = {
  // Buttons of the whole app
  yes: 'Yes',
  no: 'No',
  'button:continue': 'Continue',
  'button:next': 'Next',
  'button:confirm': 'Confirm',
  'button:accept_continue': 'Accept and Continue',
  'button:complete': 'Complete',
  'button:done': 'Done',
  'button:finish': 'Finish',
  'button:ok': 'OK',
  'button:got_it': 'Got It',
  'link_failed:dial': 'This device can’t make the call',
  'link_failed:mail': 'No e-mail app could be opened',
  'link_failed:page': 'The page could not be opened',
  'link_failed:settings': 'The settings could not be opened',
  'button:get_started': 'Get Started',
  'button:let_go': 'Let’s Go',
  'button:calculate': 'Calculate',
  'button:cancel': 'Cancel',
  'button:delete': 'Delete',
  'button:go_back': 'Go Back',
  'button:hide': 'Close',
  'button:close': 'Close',
  'button:do_it_later': 'Do It Later',
  'button:settings': 'Settings',
  'button:no_thanks': 'No thanks',
  'button:buy_now': 'Buy Now',
  'button:contact_now': 'Contact Now',
  'link:learn_more': 'Learn more',
  'link:policy_wording': 'Policy Wording',
  'p:no_thanks': 'No, thanks',
  'p:save': 'Save',
  'p:try_again': 'Try Again',

  // Words of the whole app
  'p:home': 'Home',
  /** Above questions that say "you", when somebody else is insured. */
  'p:answer_for': 'Answer for {{name}}',
  'p:or': 'Or',
  'p:to': 'to',
  'p:note': 'Note',
  'p:step': 'Step',
  'p:optional': 'Optional',
  'p:others': 'Others',
  'p:trip': 'Trip',
  'p:contact_us': 'Contact us',
  'p:toll_free': 'Toll-Free',
  'p:percent': '{{share}}%',
  'p:coming_soon': 'Coming Soon',
  'p:unavailable': 'Unavailable',
  'i18n:not_eligible_region': 'Unavailable in your region',
  general: 'General',
  purchased: 'Purchased',

  // Lists to choose from
  'p:type_to_search': 'Type to search',
  'p:no_results': 'No results',
  // one line: "Can't find?", "Select", and a link that names the choice
  'p:cant_find': "Can't find?",
  'p:select': 'Select',
  'p:more_options': 'More options',
  'p:view_more_options': 'View more options',
  'p:view_less_options': 'View less options',

  // Dates and periods
  'p:month': 'Month',
  'p:month_short': 'mm',
  // also counts days: the screen adds the "s"
  'p:date': 'Date',
  'p:day': 'day',
  'p:day_short': 'dd',
  'p:days': 'days',
  'p:year': 'Year',
  'p:year_short': 'yyyy',
  'p:years': 'years',
  'p:yr': 'yr',
  'p:per_month': '/ mo',
  'p:per_year': '/ yr',

  // About a person
  'p:age': 'Age',
  'p:male': 'Male',
  'p:female': 'Female',
  'p:height': 'Height',
  'p:ft': 'ft',
  'p:in': 'in',
  'p:weight': 'Weight',
  'p:lbs': 'lbs',

  // Coverage and price
  'p:coverage_amount': 'Coverage Amount',
  'p:coverage_upto': 'Coverage up to',
  'p:annual_coverage': 'Annual coverage',
  'p:coverage_start_date': 'Coverage start date',
  'p:coverage_end_date': 'Coverage end date',
  'p:term_length': 'Term Length',
  'p:see_full_list_benefits': 'See full list of benefits',
  'p:sample_wording': 'Sample policy wording',
  'p:recommended': 'Recommended',
  'p:popular': 'POPULAR',
  'p:limited_time_offer': 'LIMITED TIME OFFER',
  'p:included': 'Included',
  'p:premium': 'Premium',
  'p:cost': 'Cost',
  'p:discount': 'Discount',
  instalment_fee_included: 'Monthly Instalment Fee (Included)',
  'cc:p:ending_in': 'ending in',
  'p:policy_purchase_text': 'Congratulations, you’re covered!',

  // An offer that comes with a mobile phone plan
  'p:fido_offer:title': 'An offer for you',
  'p:fido:campaign:text': "You'll be charged ${{value}} monthly starting on {{date}}.",

  // Who sells and who insures
  velko_disclaimer:
    'Velko Insurance is a licensed insurance agency. Your coverage comes from the insurer named in your policy.',
  'p:life_insurance_underwriter': 'Life Insurance is underwritten by iA.',
  'p:life_insurance_underwriter_addupsell': 'AD&D Insurance is underwritten by iA.',
  'p:teacher_life_contact': `To make a claim, call Teachers Life at ${contacts.termLifeClaimsPhoneTollFree} or write to ${contacts.termLifeClaimsEmail}.`,

  // While something loads
  'loading:p:loading': 'Loading…',
  'loading:p:slow': 'This is taking longer than usual.',
  'loading:button:leave': 'Stop Waiting',
  'loading:p:gathering_data': 'Gathering your information…',
  'loading:p:saving_data': 'Saving your information…',
  'loading:p:loading_traveller': 'Loading your travellers…',
  'loading:p:loading_map': 'Loading the map…',
  'loading:p:creating_quote': 'Creating your quote…',
  'loading:p:generating_quote': 'Calculating your price…',
  'loading:p:summarizing_quote': 'Adding up your quote…',
  'loading:p:adding_card': 'Adding your card…',
  'loading:p:finishing_purchase': 'Finishing your purchase…',
  'loading:p:updating_policy': 'Updating your policy…',
  'loading:p:setting_language': 'Changing the language…',

  // No connection
  'connection:modal:p:title': 'No internet connection',
  'connection:modal:p:main_text': 'We can’t reach Velko from your phone.',
  'connection:modal:p:sub_text_1': 'Check your Wi-Fi or mobile data.',
  'connection:modal:p:sub_text_2': 'Then try again.',

  // Something went wrong
  'error:modal:p:title': 'Something went wrong',
  'error:modal:p:main_text_1': 'We couldn’t do what you asked.',
  'error:modal:p:main_text_2': 'Please try again in a few minutes.',
  'error:modal:p:sub_text': `If it still doesn’t work, call us at ${contacts.supportPhoneTollFree}.`,
  'error:login:p:text': 'This e-mail address and password don’t match. Please try again.',
  'error:p:field_invalid': 'Not valid: {{field}}',
  'error:p:too_long': 'Please use at most {{count}} characters.',
  'error:p:questions_missing':
    'We couldn’t load all of the insurer’s questions. Please try again later.',
  'error:p:ruled_out':
    'With this answer, we can’t offer this coverage. To buy the rest, go back and take it off.',
  'error:p:network': 'Network request failed',
  'error:p:session_expired': 'Session expired, please login again.',

  // A new version of the app is needed
  'app_upgrade:modal:p:title': 'Time for an update',
  'app_upgrade:modal:p:text_1': 'There’s a new version of Velko.',
  'app_upgrade:modal:p:text_2': 'Please install it to keep using the app.',
  'app_upgrade:modal:button:update': 'Update Now',

  // Welcome: country and language
  'intro:p:title': 'Your insurance in one app',
  'signup_country_residence:p:title': 'Where do you live?',
  'signup_country_residence:p:canada': 'Canada',
  'signup_country_residence:p:united_states': 'United States',
  'p:english': 'English',
  'p:french': 'French',
  'language:p:title': 'Choose your language',
  'language:p:text': 'You can change it later in your profile.',
  'language_pick:p:en': 'English',
  'language_pick:p:fr': 'French',
  // the same names for readers of the other language
  'language_pick:p:reverse_en': 'Anglais',
  'language_pick:p:reverse_fr': 'Français',

  // Welcome: ways to sign in
  'intro:button:facebook': 'Continue with Facebook',
  'intro:button:google': 'Continue with Google',
  'intro:button:apple': 'Continue with Apple',
  'intro:button:email': 'Sign up with Email',
  'intro:facebook:p:title': 'Facebook can’t sign you in',
  'intro:facebook:p:text':
    'It signs in only people who allow tracking. Please continue with Apple, Google or your e-mail address.',
  'intro:p:already_have_account': 'Already have an account?',
  'intro:p:login': 'Log in',
  'intro:link:take_tour': 'Take a tour',

  // Welcome: small print
  'intro:p:terms_service': 'Terms of Service',
  'intro:p:privacy_policy': 'Privacy Policy',
  'intro:p:fineprint':
    'Insurance is sold by Velko Insurance and underwritten by various companies.',

  // Tour, page 1: what the app does
  'tour_1:p:title': 'Insurance in a few taps',
  'tour_1:b:1': 'Get a quote in minutes',
  'tour_1:b:2': 'Buy with your phone',
  'tour_1:b:3': 'Find your policies here',

  // Tour, page 2: what can be insured
  'tour_2:p:title': 'Protect what matters',
  'tour_2:p:sub_title': 'One app for:',
  'tour_2:b:1': 'Your trips',
  'tour_2:b:2': 'Your life',
  'tour_2:b:3': 'Your health',
  'tour_2:b:4': 'Your family',

  // Tour, page 3: notifications
  'tour_3:p:title': 'Don’t let a policy run out',
  'tour_3:p:sub_title': 'Turn on notifications and we’ll remind you in time.',
  'tour_3:button:enable_push': 'Turn On Notifications',

  // Tour, page 4: location
  'tour_4:p:title': 'Find help nearby',
  'tour_4:p:sub_title_1':
    'Share your location and we’ll show you the hospitals near you, wherever you are.',
  'tour_4:p:sub_title_2': 'You can change this at any time in your phone’s settings.',
  'tour_4:button:enable_geo': 'Share My Location',
  'tour_4:p:push_enabled': 'Notifications are on',
  'tour_4:p:location_enabled': 'Location is on',

  // Log in
  'signup:p:text_login': 'Login',
  'signup:p:label_email': 'Enter Your E-mail',
  'signup:p:label_login_password': 'Password',
  'signup:p:text_show_password': 'Show Password',
  'signup:p:text_hide_password': 'Hide Password',
  'signup:p:login_forgot_password': 'Forgot your password?',
  'signup:p:donot_have_account': "Don't have an account?",
  'signup:p:no_account': 'Don’t have an account yet?',
  'signup:p:login_signup': 'Sign up',

  // Forgotten password
  'signup:p:forgot_password': 'Forgot password',
  'signup:p:forgot_password_subtext': 'We will send a reset link to the email below',
  'signup:button:send_email': 'Send E-mail',
  'profile:p:password_reset_title': 'Password reset e-mail sent',
  'profile:p:password_reset_text': 'Please check your e-mail for a link to reset your password',

  // Sign-up: e-mail and password
  'signup:p:title': 'Sign Up',
  'signup:p:label_password': 'Choose a Password',
  'signup:p:text_password_length': 'Password must be alphanumeric and at least 8 characters long.',
  'signup:p:text_have_account': 'Already have an account?',
  'signup:link:why_signup': 'Why do I need to sign-up?',

  // Sign-up: why
  'signup:modal:p:why_signup_title': 'Sign up for a better experience!',
  // the link to the policy ends the paragraph
  'signup:modal:p:why_signup_text_1':
    'Which insurance you can buy, and what it costs, depends on your age, your address and your family. Tell us once, and we can show you quotes that fit you without asking again. How we protect your information:',
  'signup:modal:p:why_signup_text_privacy': 'Privacy Policy',
  'signup:modal:p:why_signup_text_2':
    'Your account is also where you find your policies and get help with a claim. It’s free, and you don’t have to buy anything.',

  // Sign-up: name
  'signup_name:p:title': "What's your name?",
  'signup_name:p:label_firstname': 'First name',
  'signup_name:p:label_lastname': 'Last name',

  // Sign-up: date of birth
  'signup:p:title_birthday': 'When is your birthday?',
  'signup:p:subtitle_birthday':
    'We need your correct birthday to provide accurate pricing and coverage.',
  'signup:p:label_birthday': 'Date of birth',
  'signup:p:birthday_error': 'Account holder must be 18 years of age or older.',
  'signup:p:birthday_newborn_error': 'A child must be at least 15 days old to be insured.',
  'birthday:p:only_numbers_accepted': 'Only numbers accepted.',
  'birthday:p:impossible_date': 'Please check the date of birth.',
  'confirm:p:birthday_title': 'Date of Birth',

  // Sign-up: phone number
  'signup:p:title_phone': "What's your phone number?",
  'phone:p:ten_digits': 'Please enter a 10-digit number.',

  // Sign-up: check and confirm
  'signup_confirmation:p:title': 'Confirmation Page',
  'signup_confirmation:p:subtitle': 'Please review and confirm the following details',
  'signup_confirmation:p:first_name': 'First name',
  'signup_confirmation:p:last_name': 'Last name',
  'signup_confirmation:p:email': 'Email',
  'signup_confirmation:p:phone': 'Phone',
  'signup_confirmation:p:address': 'Address',
  'signup_confirmation:p:birthday': 'Birthday',
  // one sentence: 1 and 3 are text, 2 and 4 are links
  'signup_confirmation:p:fineprint_1': "By tapping “Continue”, I agree to Velko's",
  'signup_confirmation:p:fineprint_2': 'Terms of Use',
  'signup_confirmation:p:fineprint_3': 'and',
  'signup_confirmation:p:fineprint_4': 'Privacy Policy',
  'signup_confirmation:p:subscription':
    'I agree to receive offers from Velko about travel, life and health insurance and other products. I can unsubscribe at any time.',

  // After the sign-up: invite friends
  'welcome:p:title': 'Welcome to Velko!',
  'welcome:p:subtitle': 'Your account is ready.',
  'welcome:p:invite_friends_title': 'Know someone who’d like Velko?',
  'welcome:p:invite_friends_text':
    'A friend who signs up with your link gets a $10 credit, and you get a chance to win a $100 Amazon gift card.',
  'welcome:button:invite_friends': 'Invite Friends',
  'welcome:button:skip': 'Skip',
  'welcome:p:fineprint': 'The terms and conditions of the referral program apply.',

  // Address
  'address:p:title': "What's your home address?",
  'address:p:placeholder': 'e.g. 21 Jump Street',
  'address:link:label_manual_input': 'Manually input address',
  'address:p:error_review_address': 'Please review address. It must be in Canada.',
  'profile:p:apt_number': 'ENTER UNIT NO. (OPTIONAL)',
  'address:p:label_home_address': 'Home address',
  'address:p:label_street': 'Street address',
  'address:p:label_city': 'City',
  'address:p:city': 'City',
  'address:p:city_placeholder': 'City',
  'address:p:province': 'Province',
  'address:p:province_placeholder': 'LL',
  'address:p:postal': 'Postal code',
  'address:p:postal_placeholder': 'Postal code',
  'address:p:country': 'Country',
  'address:p:country_placeholder': 'Country',
  'warning_address:p:text':
    'We couldn’t find this address. Please check it: your coverage and your price depend on it.',

  // Address of a spouse or another family member
  'traveller_address:p:title': "{{firstName}}'s address",
  'traveller_profile:p:address_title': 'Home address',
  'traveller_profile:p:enter_address_placeholder': 'Enter an address',
  'traveller_profile:p:example_address_placeholder': 'e.g. 21 Jump Street',
  'traveller_profile:p:same_address': 'Same as my address',
  'traveller_profile:p:spouse_cohabiting':
    'Spouses or common-law partners must be cohabiting to be eligible for coverage.',

  // Adding a family member
  'travellers:p:add_traveller_name': "What's their name?",
  'traveller:p:relationship': 'Relationship',
  'traveller:p:relationship_title': '{{firstName}} is your',
  'traveller:p:birthday_title': '{{firstName}}’s date of birth',
  'traveller:p:title_birthday': 'Date of birth',
  'traveller_profile:p:birthday_subtext':
    'We need the correct date of birth to work out the price and the coverage.',
  'add_member:birthdate:p:title': '{{firstName}}’s date of birth',
  'add_member:address:p:title': '{{firstName}}’s address:',
  'add_member:email_phone:p:title': "{{firstName}}'s contact info",
  'traveller:p:too_old': 'To buy insurance, travellers must be under the age of 99.',
  'travellers:p:traveller_add': 'Family member added!',

  // Changing or deleting a family member
  'travellers:p:traveller_updated': 'Family member updated',
  'travellers:p:delete_traveller': 'Delete family member',
  'travellers:p:delete_title': 'Delete {{firstName}}?',
  'travellers:p:delete_traveller_confirmation':
    'Are you sure you want to delete {{firstName}} {{lastName}} from your travellers?',
  'travellers:p:traveller_deleted': 'Family member deleted!',
  'traveller:p:family_member_deleted_success': 'Family member deleted!',

  // Adding someone to insure
  'add_insurer:name:p:title': 'Who would you like to insure?',
  'text:whats_their_name': 'What’s their name?',
  'birthday:input:title': "{{firstName}}'s Birthday?",
  'birthday:input:description':
    'We need the correct birthday to provide accurate pricing and coverage.',
  'birthday:error:message': 'Insureds must be between 15 days to 84 years of age.',
  'text:citizenship:country:question': "{{firstName}}'s Country of Citizenship",
  'text:residency:country:question': '{{firstName}}’s Country of Residence',

  // Travellers
  'travellers:p:title': 'Travellers',
  'travellers:p:no_travellers': 'No travellers yet',
  'travellers:p:no_traveller_text':
    'Add the people you travel with, so that you can insure them faster.',
  'travellers:button:add_traveller': 'Add Traveller',
  'travellers:add_traveller_title': 'Add a traveller',
  'travellers:p:add_traveller_title': 'Add a traveller',
  'travellers:p:over_59': 'Travellers aged 60 or older fill out a health questionnaire first.',
  'travellers:p:medical_question_incomplete': 'Health questionnaire not finished',
  'traveller:p:title_invalid_province': 'Invalid Province',
  'traveller:p:text_invalid_province':
    'A policy cannot cover travellers from different provinces. You will need to buy separate policies for these individuals.',

  // Tabs at the bottom
  'bottomtab:p:home': 'Home',
  'bottomtab:p:claims': 'Claims',
  'bottomtab:p:my_policies': 'My Policies',
  'bottomtab:p:contact': 'Contact',
  'bottomtab:p:profile': 'Profile',

  // Home: kinds of insurance and products
  'home:p:welcome': 'Hi {{first_name}}, what would you like to protect?',
  'home:p:title': 'What would you like to do?',
  'toptab:p:life': 'Life & Health',
  'toptab:p:travel': 'Travel',
  'toptab:p:property': 'Property',
  'toptab:p:mobility': 'Mobility',
  'home:button:single_trip': 'Single Trip Medical',
  'home:button:multi_trip': 'Multi Trip Medical',
  'home:button:trip_can_int': 'Trip Cancellation / Interruption',
  'home:button:top_up': 'Single Trip Top-up',
  'home:button:covid_insurance': 'COVID-19 Insurance',
  'home:button:passport_protect': 'Passport Protection',
  'home:button:rental_car': 'Rental Car Insurance',
  'property_home:button:renters_insurance': 'Renters Insurance',
  'property_home:button:pet_insurance': 'Pet Insurance',
  'property_home:button:jewelry_insurance': 'Jewellery Insurance',
  'home:button:get_quote': 'Get A Quote',
  'home:button:my_policies': 'My Policies',
  'home:button:emergencies': 'Emergencies',
  'home:button:contact': 'Contact Us',
  'home:p:fineprint': 'Insurance is sold by Velko Insurance and underwritten by various companies.',
  'home_travel:link:reach_us': 'Need help? Connect with a licensed agent.',
  'life_home:p:title': 'Life & Health',
  'life_home:p:subtext': 'Look after yourself and the people who count on you.',
  'travel_home:p:subtext':
    'Cover your medical care while you travel, and the cost of your trip if you have to cancel it.',
  'property_home:p:subtext': 'Protect what’s in your home.',

  // Home: notifications and location
  'home_push:modal:p:title': 'We’ll Keep You Posted',
  'home_push:modal:p:sub_title': 'Smart Velko notifications and Location Services.',
  'home_push:modal:p:text':
    'Velko will send you personalized notifications about your insurance policies, remind you to buy travel insurance and to help you locate emergency medical assistance near you.',
  'home_push:modal:button:enable_push': 'Continue',

  // Names of products in lists
  'product:p:life_insurance': 'Life Insurance',
  'product:p:ci_insurance': 'Critical Illness Insurance',
  'product:p:cancer_insurance': 'Cancer Insurance',
  'product:p:add_insurance': 'AD&D Insurance',
  'product:p:covid_insurance': 'COVID-19 Insurance',
  'product:p:single_trip': 'Single Trip Medical',
  'product:p:single_trip_topup': 'Single Trip Top-up',
  'product:p:multi_trip_annual': 'Multi-Trip Annual',
  'product:p:post_departure': 'Single Trip Medical (after departure)',
  'product:p:trip_cancellation': 'Trip Cancellation',
  'product:p:trip_interruption': 'Trip Interruption',

  // Overview of the kinds of insurance; the claims tab shows the same product names
  'dashboard:p:title': 'What would you like to protect?',
  'dashboard:button:life': 'Life & Health',
  'dashboard:p:life_subtitle_col1':
    '<subtitle>Life Insurance</subtitle><subtitle>AD&D Insurance</subtitle><subtitle>Income Protection</subtitle><subtitle>Cancer Insurance</subtitle>',
  'dashboard:p:life_subtitle_col2':
    '<subtitle>Critical Illness</subtitle><subtitle>Kids Insurance</subtitle><subtitle>Hospital Cash</subtitle>',
  'dashboard:button:travel': 'Travel',
  'dashboard:p:travel_subtitle_col1':
    '<subtitle>Single-Trip Medical</subtitle><subtitle>COVID-19 Insurance</subtitle><subtitle>Single Trip Top-up</subtitle>',
  'dashboard:p:travel_subtitle_col2':
    '<subtitle>Multi-Trip Annual</subtitle><subtitle>Trip Cancellation</subtitle>',
  'dashboard:button:property': 'Property',
  'dashboard:p:property_subtitle': '<subtitle>Coming Soon</subtitle>',
  'dashboard:button:mobility': 'Mobility',
  'dashboard:p:mobility_subtitle': '<subtitle>Coming Soon</subtitle>',
  'dashboard:link:my_policies': 'My policies',
  'dashboard:link:claims': 'Make a claim',
  'dashboard:link:education': 'Insurance explained',
  'dashboard:link:reach_us': 'Contact us',

  // Menu
  'sidemenu:button:buy': 'Buy Insurance',
  'sidemenu:p:my_policies': 'My Policies',
  'sidemenu:p:emergency_claims': 'Emergencies & Claims',
  'sidemenu:p:contact': 'Contact',
  'sidemenu:p:faq': 'FAQ',
  'sidemenu:p:gifts_and_rewards': 'Gifts & Rewards',
  'sidemenu:p:gifts_and_rewards:gift_card': 'Gift Card',
  'sidemenu:p:gifts_and_rewards:invite_friends': 'Invite Friends',
  'sidemenu:p:settings': 'Settings',
  'sidemenu:p:settings:profile': 'Profile',
  'sidemenu:p:settings:travellers': 'Travellers',
  'sidemenu:p:settings:payment_cards': 'Payment Cards',
  'sidemenu:p:logout': 'Logout',

  // Rewards
  'rewards:title': 'Velko Rewards',
  'invite_friends:p:credit_balance': 'Gift Card Balance:',
  'redeem:gift:card': 'Redeem a Gift Card',
  'redeem:button:text': 'Redeem',
  'rewards:invite-friends-and-get-rewarded': 'Invite Friends and Get Rewarded!',
  'amazon:card:title': 'AMAZON GIFT CARD',
  'amazon:card:description': 'Restrictions apply. See Amazon’s gift card terms and conditions.',
  'rewards:description':
    'Each friend who signs up with your link gives you one entry in our monthly draw for a $100 Amazon gift card.',
  'invite_friends:button:invite_friends': 'Invite Friends',
  'button:link:text': 'Copy Link',
  'invite_friends:link:copy': 'Copy link',
  'invite_friends:p:link_copied': 'Link copied to clipboard!',
  'intro:p:terms_referral': 'Referral Program Terms and Conditions',

  // Inviting friends
  'invite_friends:p:title': 'Invite your friends',
  'invite_friends:p:text': 'A friend who signs up with your link gets a $10 credit.',
  // the sender's name comes before it
  'invite_friends:p:share_title': 'sent you $10 Credit',
  // the link comes after it
  'invite_friends:p:share_message':
    'I get my insurance with the Velko app. Sign up with my link and you get a $10 credit. Check out',
  'invite_friends:p:image': contacts.logoPicture,
  'invite_friends:p:unable_fb_title': 'Facebook can’t be opened',
  'invite_friends:p:unable_fb_text': 'Is it installed on your phone? You can also copy your link.',
  'invite_friends:p:unable_messenger_title': 'Messenger can’t be opened',
  'invite_friends:p:unable_messenger_text':
    'Is it installed on your phone? You can also copy your link.',
  'invite_friends:p:unable_twitter_title': 'Twitter can’t be opened',
  'invite_friends:p:unable_twitter_text':
    'Is it installed on your phone? You can also copy your link.',
  'invite_friends:button:get_quote': 'Get a Quote Now',

  // Claims tab
  'help_emergency:p:title': 'Emergency Help',
  'help_and_claims:button:911': '911 Equivalent',
  'claims_assistant:p:title': 'Need to make a claim?',
  'p:claims': 'Claims',
  'help_and_claims:button:report_a_claim': 'Report a Claim',
  'help_and_claims:button:talk_to_doctor': 'Talk to a Doctor',
  'help_and_claims:button:country_map': 'Emergency Numbers by Country',

  // Emergency numbers
  '911_equivalent:p:title': '911 Equivalent',
  '911_equivalent:button:ambulance': 'Ambulance',
  '911_equivalent:button:fire': 'Fire',
  '911_equivalent:button:police': 'Police',

  // Map of the hospitals nearby
  'emergency_map:p:enable_location_text': 'Where are you?',
  'emergency_map:p:alert_text': 'We need your location to show you the hospitals nearby.',
  'emergency_map:p:location_details_text':
    'Open your phone’s settings and allow Velko to use your location.',
  'emergency_map:button:settings': 'Open Settings',
  'location_permission:p:title': 'Find hospitals nearby',
  'location_permission:p:subtext':
    'Allow Velko to use your location. We use it to show you the hospitals near you.',
  'location_permission:p:denied':
    'Velko isn’t allowed to use your location. You can change this in your phone’s settings.',
  'location_service:p:title': 'Location is turned off',
  'location_service:p:text':
    'Turn on location in your phone’s settings to see the hospitals near you.',

  // Contact tab
  'contact:p:title': 'Contact Velko',
  'contact:we_d_love_to_hear_from_you': 'We’d love to hear from you!',
  'contact:p:chat': 'Chat',
  'contact:with_a_velko_agent': 'With a friendly Velko agent!',
  'contact:p:replied': '{{name}} replied: {{text}}',
  'contact:p:email': 'Email',
  'support:email': contacts.supportEmail,
  'contact:call': 'Call',
  north_america: 'N.America',
  'contact:p:north_america': 'North America',
  'contact:p:north_america_phone': contacts.supportPhoneTollFree,
  'contact:p:international': 'International',
  'contact:p:international_phone': contacts.supportPhoneInternational,
  'contact:customer-service': 'Customer Service',
  // subject of an e-mail to the agency
  'contact:customer_service_inquiry': 'Question for customer service',
  got_a_question: 'Got a question?',
  'contact:we_have_answers':
    'We have answers! Check out our community site for frequently asked questions.',
  'contact:view_faq': 'View FAQ’s',
  'faq:short_title': "FAQ's",
  'faq:title': 'Frequently Asked Questions',

  // Profile: family and pets
  'manage_family:p:title': 'My Family',
  'manage_family:p:no_traveller_text': 'You haven’t added any family members yet.',
  'manage_family:button:add': 'Add Family Member',
  'profile:my_pets': 'My Pets',
  'profile:add_pets': 'Add Pets',

  // Profile: payment cards
  'profile:payment_methods': 'Payment Methods',
  'profile:add_payment_method': 'Add Payment Method',
  'payment_cards:p:title': 'Payment Cards',
  'payment_cards:p:expires': 'Expires',
  'payment_cards:p:added': 'Card added. To pay a policy with it, open that policy.',
  'payment_cards:p:removed': 'Card removed',
  'payment_cards:button:add_payment_method': 'Add Payment Method',
  'payment_cards:button:delete': 'Remove Card',
  'payment_cards:modal:p:delete_title': 'Remove card ending in {{number}}?',
  'payment_cards:modal:p:delete_text':
    'This card will be deleted from your Velko account. It would still remain attached to any active policies unless a new payment method has been specified.',

  // Profile: language, messages and account
  'profile:p:change_language': 'Language',
  'profile:communication_permissions': 'Communication & Permissions',
  'profile:app_permissions': 'App Permissions',
  'profile:change': 'Change',
  'profile:marketing_emails': 'Marketing Emails',
  'profile:delete_my_account': 'Delete My Account',

  // Profile: changing the language
  'profile:p:change_language_title': 'Change language to Français?',
  'profile:p:change_language_text':
    'Changing language will refresh the app in your new chosen language.',

  // Profile: logging out
  'profile:logout:confirm': 'Logout of your Velko account?',

  // Profile: deleting the account
  'profile:p:delete_account_title': 'Delete your account?',
  'profile:p:delete_account_text_1':
    'Hi {{firstName}}, we’re sorry to see you go! Kindly review the following before you proceed:',
  'profile:p:delete_account_text_2':
    '• By continuing, you will be logged out and an agent will process the deletion of your account.\r\n• If you have ever bought a Velko policy, your information will remain in our system for 7 years since the date of policy termination as per insurance regulatory requirements.\r\n• If you have active policies, we will not be able to delete your account.',
  'profile:delete_account_button': 'Request Deletion',
  'profile:p:request_sent_message': 'Request sent with success.',

  // My profile
  'profile:p:title': 'My Profile',
  'profile:p:first_name': 'FIRST NAME',
  'profile:p:last_name': 'LAST NAME',
  'profile:p:email': 'EMAIL',
  'profile:p:phone': 'PHONE',
  'profile:p:email_phone_title': 'E-mail and phone',
  'profile:p:address': 'Address',
  'profile:p:birthday': 'BIRTHDAY',
  'profile:p:traveller_birthday': 'Date of birth',
  'profile:button:save': 'Save',
  'profile:p:age_limits': 'The account holder must be 18 to 98 years old.',
  'profile:p:profile_updated': 'Profile updated',
  'profile:p:address_updated': 'Address updated',

  // My profile: photo
  'profile:photo:title': 'Profile photo',
  'profile:photo:description': 'Add a photo of yourself to your account.',
  'profile:photo:select:image': 'Choose a Photo',

  // My profile: new password
  'profile:p:change_password': 'Change Password',
  'profile:p:change_your_password': 'Change your password',
  'profile:p:change_password_text': 'Please enter and confirm your new password',
  'profile:p:new_password': 'New Password',
  'profile:p:confirm_new_password': 'Confirm New Password',
  'profile:p:password_updated': 'Password updated.',
  'profile:p:password_effective': 'Use your new password the next time you log in.',
  'profile:p:password_invalid': 'Your password needs at least 8 characters.',
  'profile:p:please_try_again': 'Please try again.',
  'profile:p:reset_password_title': 'Reset your password',
  'profile:p:reset_password_text':
    'We’ll send you an e-mail with a link. Open it to choose a new password.',
  'profile:modal:p:reset_password_title': 'Reset your password?',
  'profile:modal:p:forget_username':
    'We never forget a friend, or an e-mail address. Yours is {{email}}',

  // Canadian life insurance: the province is not served
  'no_service:p:title': "Sorry, we haven't launched in your service area yet.",
  'no_service:p:subtext_1':
    'You can buy this insurance if you live in British Columbia, Alberta, Saskatchewan, Manitoba, Nova Scotia, Ontario or Québec. We’ll let you know as soon as we’ve added your area. This insurance isn’t for people who live in another country: for their stay in Canada, choose Visitors to Canada.',
  'no_service:p:subtext_2':
    'If you reside in one of the provinces listed above, please update your address by clicking the button below.',
  'no_service:button:edit_profile': 'Edit My Profile',

  // Sample of a list
  'test:bullet': 'One item of a list',
};

/**
 * `en-CA.ts` spreads this object first, so a key repeated in a later topic shows that topic's
 * wording, and an edit here has no effect. Keys are matched by their exact spelling, and their
 * endings count too: where `TranslationKey` includes them, `KeyStart<':p:title'>` takes "language"
 * from `language:p:title` and "home_push:modal" from `home_push:modal:p:title`, so renaming a key
 * can change such a type. `text` puts its prefix before any key, even one that starts the same
 * way: `i18n:not_eligible_region` becomes `i18n:i18n:not_eligible_region`, and taking off one
 * prefix gives the key back.
 */
export default texts;
