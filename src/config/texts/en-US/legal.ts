/*
 * Supplies the legal wording for customers in the USA: the privacy policy, the terms of service,
 * and the conditions to accept for travel, pandemic, renters and pet insurance. Each document is a
 * run of numbered keys, one paragraph to a key, and the number gives the place of the paragraph.
 * Contact details come from the shared configuration and are built into the strings once, when the
 * module loads. The finished map is then spread over the Canadian texts, where an equal key
 * replaces the Canadian paragraph.
 */
import { contacts } from '@/config/contacts';

/**
 * In the privacy policy and the terms of service, nothing in a string marks it as a heading, a
 * list item or plain text. Privacy paragraph 4 is a heading, 5 leads into a list, and 6 to 12 are
 * its items; in the terms, 16 leads into 17 to 23. A paragraph inserted in the middle shifts the
 * ones after it into other roles, so the code that lays them out by number has to change along
 * with it. A change of wording also calls for a new date in paragraph 1, because privacy paragraph
 * 59 and terms paragraph 35 promise a published new version.
 */
const texts = {
  // Privacy policy, USA
  'intro_privacy_us:p:text_1':
    'Last updated: January 5, 2026. Velko Insurance (“Velko”, “we”) sells insurance through this app. This document explains what personal information we collect, what we use it for, who else sees it and what you can ask us to do with it.',
  'intro_privacy_us:p:text_2': 'Your consent',
  'intro_privacy_us:p:text_3':
    'When you create an account, ask for a quote or buy a policy, you agree that we collect, use and share your personal information as described here. Before you give us information about someone else, such as a traveler or a beneficiary, make sure that they agree or that you may decide for them.',
  'intro_privacy_us:p:text_4': 'What we collect',
  'intro_privacy_us:p:text_5':
    'We collect only what we need to insure you and to look after your policies:',
  'intro_privacy_us:p:text_6':
    'Who you are: your name, date of birth, address, phone number and e-mail address.',
  'intro_privacy_us:p:text_7':
    'The people you insure or name: the same details of travelers, family members and beneficiaries, and how they are related to you.',
  'intro_privacy_us:p:text_8':
    'Your health: your gender at birth, your height and weight, whether you smoke, and your answers to health questions.',
  'intro_privacy_us:p:text_9':
    'When you apply for term life insurance: your driver’s license, the life insurance you already have and, if you authorize it, your medical and prescription records.',
  'intro_privacy_us:p:text_10':
    'What you insure: where and when you travel and what your trip costs, the home you rent and its landlord, and your pets.',
  'intro_privacy_us:p:text_11':
    'Your payments: what you have paid, and the brand, last four digits and expiration date of your payment card. The full card number goes straight to our payment processor; we don’t store it.',
  'intro_privacy_us:p:text_12':
    'Your use of the app: your device model, app version, language, the screens you open and, if you allow it, your location.',
  'intro_privacy_us:p:text_13':
    'Some of this is sensitive, above all your health information. Only people who need it to insure you or to handle a claim can see it.',
  'intro_privacy_us:p:text_14':
    'You may leave a question unanswered, but then we may not be able to give you a quote or a policy.',
  'intro_privacy_us:p:text_15': 'Where we get it',
  'intro_privacy_us:p:text_16':
    'Most of it comes from you, when you use the app, call, write or chat with us. The rest comes from:',
  'intro_privacy_us:p:text_17':
    'Facebook, Google or Apple, if you sign in with one of them: your name and e-mail address.',
  'intro_privacy_us:p:text_18':
    'The person who insures you or names you as a beneficiary, often a member of your family. Details of children come from a parent or guardian, because only adults can have an account.',
  'intro_privacy_us:p:text_19':
    'The insurer of your policy and its claims administrator: how your policy and your claims are progressing.',
  'intro_privacy_us:p:text_20':
    'Insurance and prescription databases and consumer reporting agencies: your claims history, health records and credit information, if the product requires them and you have authorized it or the law allows it.',
  'intro_privacy_us:p:text_21': 'What we use it for',
  'intro_privacy_us:p:text_22': 'We use your personal information to:',
  'intro_privacy_us:p:text_23': 'Open your account and make sure that it is you who is signing in.',
  'intro_privacy_us:p:text_24': 'Find out which products you can buy, and calculate their price.',
  'intro_privacy_us:p:text_25': 'Issue, change, renew and cancel your policies.',
  'intro_privacy_us:p:text_26': 'Charge your payment card and pay refunds.',
  'intro_privacy_us:p:text_27': 'Answer your questions and help you with claims.',
  'intro_privacy_us:p:text_28': 'Detect and prevent fraud, and keep the app secure.',
  'intro_privacy_us:p:text_29': 'Do what insurance, tax and privacy laws require of us.',
  'intro_privacy_us:p:text_30': 'We also use it to stay in touch and to improve our service:',
  'intro_privacy_us:p:text_31':
    'If you have agreed to it, we send you offers about travel, life, renters and other insurance.',
  'intro_privacy_us:p:text_32':
    'If your phone allows it, we send you notifications, for example before a policy expires.',
  'intro_privacy_us:p:text_33':
    'We study how the app is used and which advertisements bring people to it.',
  'intro_privacy_us:p:text_34':
    'You can change your mind at any time: turn off marketing e-mails in your profile, and notifications in the settings of your phone. You will still receive the messages that your policies require.',
  'intro_privacy_us:p:text_35':
    'Prices, and whether you can buy a product, are often worked out automatically from your answers. If you are declined or pay more because of them, you can ask for the reason and the information behind it, have that information corrected, and have a person look at the result again.',
  'intro_privacy_us:p:text_36': 'Who else sees it',
  'intro_privacy_us:p:text_37':
    'We don’t sell your personal information. We share only what is needed, and only with those who need it.',
  'intro_privacy_us:p:text_38': 'They are:',
  'intro_privacy_us:p:text_39':
    'Insurers and their reinsurers, claims administrators, and the assistance companies that help you in an emergency.',
  'intro_privacy_us:p:text_40':
    'Companies that work for us, for example to process payments, store data, send messages, run our support chat or measure how the app is used. They may use your information only for that work.',
  'intro_privacy_us:p:text_41': 'Authorities, regulators and courts, when the law requires it.',
  'intro_privacy_us:p:text_42':
    'Some of them keep information outside the United States, for example in Canada, where local authorities may be entitled to see it. Before we send information there, we check that it will be well protected.',
  'intro_privacy_us:p:text_43': 'Your rights',
  'intro_privacy_us:p:text_44': 'Whichever state you live in, you can ask us at any time to:',
  'intro_privacy_us:p:text_45':
    'Show you the personal information that we hold about you, give you a copy, and tell you who has received it.',
  'intro_privacy_us:p:text_46':
    'Correct it, delete it, or stop using it for something that you had agreed to. If we need it for a policy or the law requires us to keep it, we will tell you.',
  'intro_privacy_us:p:text_47': 'How we keep it',
  'intro_privacy_us:p:text_48':
    'We keep your information only as long as we need it, and we protect it:',
  'intro_privacy_us:p:text_49':
    'If you have ever bought a policy, we keep your information for 7 years after that policy ends, as insurance regulations require.',
  'intro_privacy_us:p:text_50':
    'If you have never bought one, we delete your information when you ask us to delete your account.',
  'intro_privacy_us:p:text_51':
    'Everything that travels between your phone and our servers is encrypted.',
  'intro_privacy_us:p:text_52':
    'Our employees and partners see only what they need for their work.',
  'intro_privacy_us:p:text_53':
    'If your information is ever lost or stolen and this could harm you, we will tell you and the authorities of your state as soon as we can.',
  'intro_privacy_us:p:text_54': 'Questions and complaints',
  'intro_privacy_us:p:text_55': `To use one of your rights, ask a question or make a complaint, write to our Privacy Officer at ${contacts.privacyEmail} or call ${contacts.supportPhoneTollFree}.`,
  'intro_privacy_us:p:text_56':
    'We will answer within 30 days, free of charge. We may first ask you to prove who you are. Using your rights never changes your price or our service.',
  'intro_privacy_us:p:text_57':
    'In your profile you can correct most of your details yourself and ask us to delete your account. We can’t delete an account that has an active policy.',
  'intro_privacy_us:p:text_58':
    'If you aren’t satisfied with our answer, you can contact the insurance department or the attorney general of your state.',
  'intro_privacy_us:p:text_59':
    'When we change this document, we publish the new version here with its date. If a change affects how we use your information, we will tell you before it applies.',

  // Terms of service, USA
  'intro_terms_us:p:text_1':
    'Last updated: January 5, 2026. These terms are an agreement between you and Velko Insurance (“Velko”, “we”) about the Velko app. By creating an account or using the app, you accept them.',
  'intro_terms_us:p:text_2': 'What we do',
  'intro_terms_us:p:text_3':
    'Velko is an insurance agency. We sell policies and look after them for you. The insurer named in your policy decides its conditions and pays the claims.',
  'intro_terms_us:p:text_4': 'This means that:',
  'intro_terms_us:p:text_5':
    'Your policy is a contract between you and the insurer. For everything about your coverage, the policy wording applies, not these terms.',
  'intro_terms_us:p:text_6':
    'What you read about a product in the app is a summary. Only the policy wording lists all the benefits, limits and exclusions.',
  'intro_terms_us:p:text_7': 'Who can use the app',
  'intro_terms_us:p:text_8':
    'To open an account, you must be at least 18 years old and live in the United States. Some products have other age limits or aren’t sold in every state. The app tells you so before you pay.',
  'intro_terms_us:p:text_9': 'Your account',
  'intro_terms_us:p:text_10': `Keep your details up to date and your password to yourself. If you think that someone else has used your account, change your password and call us right away at ${contacts.supportPhoneTollFree}.`,
  'intro_terms_us:p:text_11': 'Your answers',
  'intro_terms_us:p:text_12':
    'Your price and your coverage depend on what you tell us. Answer every question truthfully and completely, for yourself and for everyone you insure. If an answer is wrong or incomplete, the insurer may refuse a claim, change the price or cancel the policy from its start.',
  'intro_terms_us:p:text_13': 'Quotes and prices',
  'intro_terms_us:p:text_14':
    'A quote isn’t insurance. You are insured from the start date of your policy, and only once your payment has gone through and we have confirmed your purchase. Prices are in US dollars, and you see the taxes and fees before you pay. Until you buy, a price can change.',
  'intro_terms_us:p:text_15': 'Payment and renewal',
  'intro_terms_us:p:text_16': 'When you buy a policy:',
  'intro_terms_us:p:text_17':
    'You confirm that the payment card is yours or that you may use it, and you allow us to charge it the amount shown.',
  'intro_terms_us:p:text_18':
    'If the price is paid in installments or every year, we charge the same card on each due date until the policy ends.',
  'intro_terms_us:p:text_19':
    'If auto-renew is on, we renew the policy when it expires and charge your card the new price. We send you an e-mail at least 30 days before, and until the day of the renewal you can ask us to turn auto-renew off.',
  'intro_terms_us:p:text_20':
    'If a payment fails, we tell you so that you can pay another way. If the price stays unpaid, the insurer can end your coverage.',
  'intro_terms_us:p:text_21':
    'When your card expires or is replaced, add the new one in the app and choose it for each policy before the next payment.',
  'intro_terms_us:p:text_22':
    'If you have gift card credit, we use it first and charge your card only the rest.',
  'intro_terms_us:p:text_23':
    'You can see your policies, their next payment and the card they are charged to in the app at any time.',
  'intro_terms_us:p:text_24': 'Cancellations and refunds',
  'intro_terms_us:p:text_25':
    'You can ask to cancel a policy in the app or by calling us. What you get back depends on the product:',
  'intro_terms_us:p:text_26':
    'Travel Medical (Velko USA Plus) and Trip Protection: a full refund within 10 days of your purchase if you haven’t traveled, and none after that.',
  'intro_terms_us:p:text_27':
    'International Travel Medical Insurance (Velko International): a full refund before the policy takes effect. After that, if you have traveled, a minimum premium of $50 is kept, and you receive part of the rest only if there are no claims on the policy.',
  'intro_terms_us:p:text_28':
    'COVID-19 (pandemic) insurance: a full refund within 10 days of your purchase if you haven’t traveled, and none after that.',
  'intro_terms_us:p:text_29':
    'Accidental death and dismemberment insurance: a full refund within 30 days (10 days in Oklahoma) of the start of your coverage, and none after that.',
  'intro_terms_us:p:text_30':
    'For all other products, one of our licensed agents will tell you what you get back. If the law or your policy wording gives you a longer period or a larger refund, you will get it.',
  'intro_terms_us:p:text_31': 'Also good to know',
  'intro_terms_us:p:text_32':
    'Use the app only for yourself and the people you insure, and only for lawful purposes. Don’t copy it, disrupt it or try to open accounts that aren’t yours. We may close an account that is misused. Policies that you have paid for stay in force.',
  'intro_terms_us:p:text_33':
    'We do our best to keep the app correct and available, but we can’t promise that it always will be. In an emergency, don’t wait for the app: call the number on your policy. These terms don’t take away any right that the law gives you.',
  'intro_terms_us:p:text_34':
    'The laws of the United States and of the state where you live apply to these terms, and you can take a dispute to the courts there. Please call us first: we can solve most problems together.',
  'intro_terms_us:p:text_35': `We may change these terms. We publish the new version here and tell you about important changes at least 30 days before they apply. If you have a question, write to ${contacts.supportEmail} or call ${contacts.supportPhoneTollFree}.`,

  // Quote summary: terms and conditions, travel medical and trip protection. Odd paragraphs from 3 on are headings.
  'quote_terms_usa:modal:p:text':
    'You accept these terms for yourself and for every traveler you insure.',
  'quote_terms_international:modal:p:content_1':
    'You have read the policy wording or had the chance to do so. It sets out the benefits, limits and exclusions that apply. The descriptions in the app are only summaries.',
  'quote_terms_international:modal:p:content_2':
    'Every answer you have given is true and complete, including the trip cost if you were asked for it. If an answer is wrong, the insurer may refuse a claim.',
  'quote_terms_international:modal:p:content_3': 'Who can be insured',
  'quote_terms_international:modal:p:content_4':
    'Every traveler lives in the United States and is within the age limit of the plan. No traveler has been advised by a doctor not to travel.',
  'quote_terms_international:modal:p:content_5': 'Pre-existing conditions',
  'quote_terms_international:modal:p:content_6':
    'A condition that a traveler already had before the trip is not covered if it was unstable, except where your plan includes a benefit for its sudden return. A stable condition can have a lower limit, which is in the table of benefits. The policy wording says when a condition counts as stable.',
  'quote_terms_international:modal:p:content_7': 'Emergencies and claims',
  'quote_terms_international:modal:p:content_8':
    'In a medical emergency, call the assistance number on your policy before treatment or, if that is impossible, as soon as you can. Keep your receipts and medical reports: the insurer needs them to pay a claim.',
  'quote_terms_international:modal:p:content_9': 'Cancellations and refunds',
  'quote_terms_international:modal:p:content_10':
    'Travel Medical (Velko USA Plus) and Trip Protection are refunded in full if you cancel within 10 days of your purchase and haven’t traveled, and not at all after that. International Travel Medical Insurance (Velko International) is refunded in full before it takes effect. After that, if you have traveled, a minimum premium of $50 is kept, and part of the rest is refunded only if there are no claims on the policy.',
  'quote_terms_international:modal:p:content_11': 'Insurance fraud',
  'quote_terms_international:modal:p:content_12':
    'Anyone who knowingly gives an insurer false information or makes a false claim may be committing a crime and can be fined or sent to prison.',

  // Terms and conditions of US travel insurance in one list
  'quote_terms_usa:modal:p:title': 'Terms and Conditions',
  'quote_terms_usa:modal:button:accept_continue': 'Accept and Continue',
  'quote_terms_usa:modal:p:content_1':
    'You have read the policy wording or had the chance to do so. It applies if a description in the app says something else.',
  'quote_terms_usa:modal:p:content_2':
    'Every answer you have given, for yourself and for the other travelers, is true and complete.',
  'quote_terms_usa:modal:p:content_3':
    'Every traveler lives in the United States and is within the age limit of the plan.',
  'quote_terms_usa:modal:p:content_4': 'Coverage starts and ends on the dates shown in your quote.',
  'quote_terms_usa:modal:p:content_5':
    'The most that the insurer pays for medical expenses depends on the age of each traveler and is shown in your quote.',
  'quote_terms_usa:modal:p:content_6':
    'If you have chosen a deductible, you pay that amount yourself for each traveler before the insurer pays.',
  'quote_terms_usa:modal:p:content_7':
    'Unstable pre-existing conditions are not covered, except where your plan includes a benefit for their sudden return. Stable ones can have a lower limit, which is in the table of benefits.',
  'quote_terms_usa:modal:p:content_8':
    'If your plan covers trip cancellation, the trip cost you entered is the full cost of your trip. The insurer pays no more than the amount you have insured.',
  'quote_terms_usa:modal:p:content_9':
    'Some benefits are different for residents of Florida, Kansas, Missouri, Virginia and Washington.',
  'quote_terms_usa:modal:p:content_10':
    'In a medical emergency, call the assistance number on your policy before treatment or, if that is impossible, as soon as you can.',
  'quote_terms_usa:modal:p:content_11':
    'If you have to cancel or interrupt your trip, tell us right away and keep all your receipts.',
  'quote_terms_usa:modal:p:content_12':
    'If other insurance covers the same expenses, the insurers share the cost. You can’t be paid twice.',
  'quote_terms_usa:modal:p:content_13':
    'Velko USA Plus and trip protection plans are refunded only if you cancel within 10 days of your purchase and haven’t traveled.',
  'quote_terms_usa:modal:p:content_14':
    'Velko International plans are refunded in full before they take effect. After that, if you have traveled, a minimum premium of $50 is kept, and part of the rest is refunded only if there are no claims on the policy.',
  'quote_terms_usa:modal:p:content_15':
    'Anyone who knowingly makes a false claim may be committing a crime.',
  'quote_terms_usa:modal:p:content_16':
    'We send your policy to your e-mail address. You can also open it in the app.',

  // Quote summary: terms and conditions, COVID-19 (pandemic) insurance
  'covid_quote_terms:modal:p:content_2':
    'Every answer you have given about smoking and health, for yourself and for the other travelers, is true and complete. If an answer is wrong, the insurer may refuse a claim.',
  'covid_quote_terms:modal:p:content_9':
    'You receive a full refund if you cancel within 10 days of your purchase and haven’t traveled. After that, there is no refund.',

  // Quote summary: terms and conditions, renters insurance
  'msi_quote_terms_usa:text:1':
    'You have read the policy wording or had the chance to do so. It sets out the coverage, limits and exclusions that apply. The descriptions in the app are only summaries.',
  'msi_quote_terms_usa:text:2':
    'You rent the home shown in your quote and live in it when your coverage starts, and every answer you have given about it is true and complete. If an answer is wrong, the insurer may refuse a claim or cancel the policy. If you move, tell us before you do, so that your new home is insured.',
  'msi_quote_terms_usa:text:3': `You agree to receive your policy and all notices by e-mail. If you would rather have them on paper, write to <mailto email="${contacts.supportEmail}">${contacts.supportEmail}</mailto>.`,
  'msi_quote_terms_usa:text:4':
    'You have read the <pdf source="{extra.insurance_fraud_warnings}">Insurance Fraud Warnings</pdf> for your state.',
  'msi_quote_terms_usa:text:5':
    'The insurer may obtain your claims history and, where your state allows it, a credit-based insurance score to calculate your price.',
  'msi_quote_terms_usa:text:6':
    'The belongings of your roommates are not covered. They need a policy of their own.',
  'msi_quote_terms_usa:text:7':
    'Optional coverages, such as water backup, bed bugs, pet damage and earthquake, apply only if you have added them.',
  'msi_quote_terms_usa:text:8':
    'For each claim for your belongings, you pay the deductible of your policy, and the insurer pays the rest up to your coverage amount.',
  'msi_quote_terms_usa:text:9':
    'If you pay monthly, we charge your payment card every month, including the installment fee, until your policy ends.',
  'msi_quote_terms_usa:text:10':
    'You can ask to cancel your policy at any time. One of our licensed agents will review your request and tell you whether you get money back.',

  // Terms and conditions of renters insurance in one list
  'us:renter_insurance_terms:modal:p:content_1':
    'You have read the policy wording or had the chance to do so, and you accept its limits and exclusions.',
  'us:renter_insurance_terms:modal:p:content_2':
    'Every answer you have given about yourself and your home is true and complete.',
  'us:renter_insurance_terms:modal:p:content_3':
    'You rent the home shown in your quote and live in it.',
  'us:renter_insurance_terms:modal:p:content_4':
    'The policy covers your own belongings, not those of your roommates.',
  'us:renter_insurance_terms:modal:p:content_5':
    'For each claim for your belongings, you pay the deductible shown in your quote.',
  'us:renter_insurance_terms:modal:p:content_6': 'Optional coverages apply only if you added them.',
  'us:renter_insurance_terms:modal:p:content_7':
    'If you pay monthly, we charge your payment card every month, including the installment fee, until your policy ends.',
  'us:renter_insurance_terms:modal:p:content_8':
    'If you move, tell us before you do, so that your new home is insured.',
  'us:renter_insurance_terms:modal:p:content_81':
    'If your new home is in another state, you may need a new policy.',

  // Terms and conditions of pet insurance
  'us:pet_insurance_terms:modal:p:content_1':
    'You have read the policy wording or had the chance to do so. It sets out the coverage, limits and exclusions that apply.',
  'us:pet_insurance_terms:modal:p:content_2':
    'You own your pet and are the person who mainly takes care of it.',
  'us:pet_insurance_terms:modal:p:content_3':
    'Every answer you have given about your pet’s age, breed and health is true and complete.',
  'us:pet_insurance_terms:modal:p:content_4':
    'Today your pet is healthy, in good condition and free from any illness.',
  'us:pet_insurance_terms:modal:p:content_5':
    'Your vet may give the insurer your pet’s medical records.',
  'us:pet_insurance_terms:modal:p:content_6':
    'You understand that coverage is limited, and you have noted the next three points:',
  'us:pet_insurance_terms:modal:p:content_61': 'Pre-existing conditions are not covered.',
  'us:pet_insurance_terms:modal:p:content_62':
    'You pay the annual deductible and the part of each bill that your plan leaves to you.',
  'us:pet_insurance_terms:modal:p:content_63':
    'The insurer pays up to $40,000 a year and up to $200,000 over your pet’s lifetime.',
  'us:pet_insurance_terms:modal:p:content_7':
    'Coverage begins after the waiting period stated in the policy wording.',
  'us:pet_insurance_terms:modal:p:content_8':
    'We charge your payment card every month until your policy ends.',
  'us:pet_insurance_terms:modal:p:content_9':
    'You can ask to cancel your policy at any time. One of our licensed agents will review your request and tell you whether you get money back.',

  // Gift card
  'gift_card:modal:p:text_12': 'Value and expiration',
};

/**
 * Two-digit endings in the renters and pet lists mark points under a parent, not a place in the
 * count: 81 belongs below 8, and 61 to 63 below 6. Sorting by number would move the pet points
 * behind 9. Pet paragraph 6 announces three points, so adding a 64 means changing that word too.
 * The limits in 63 apply together: five years at the full $40,000 use up the $200,000 for the
 * pet's lifetime.
 */
export default texts;
