/*
 * Builds the table of long-form English wording: the Canadian privacy policy and terms of service,
 * the referral rules, the terms accepted at purchase, and the gift card and sign-up texts. Most
 * documents are cut into numbered entries that hold headings, lead-in sentences and list items
 * alike, so the number gives a paragraph its place but not its role. The referral rules are the
 * exception, with their whole text in one string divided by \r\n. Four entries splice in contact
 * details as the module loads, so contacts must be ready first. The same promises recur in several
 * documents, and the wording has to agree.
 */
import { contacts } from '@/config/contacts';

/**
 * Lead-in lines depend on what follows: privacy text_5 ends in a colon and introduces text_6 to
 * text_12, so an insertion means renumbering the later keys. In the travel terms, content_61 to
 * content_64 stand between content_5 and content_7; sorting by the number alone would put them
 * after content_10. Rules stated twice must change together: the $25 minimum premium is in
 * intro_terms_ca text_26 and quote_terms content_8, and the kids 10-day refund is in text_28 and
 * kids content_8. The travel lead-in quotes “Accept and Continue”, which must match the button
 * label. Entries that read contacts need backticks; in ordinary quotes the expression would be
 * displayed literally.
 */
const texts = {
  // Privacy policy, Canada
  'intro_privacy_ca:p:text_1':
    'Last updated: January 5, 2026. Velko Insurance (“Velko”, “we”) sells insurance through this app. This document explains what personal information we collect, what we use it for, who else sees it and what you can ask us to do with it.',
  'intro_privacy_ca:p:text_2': 'Your consent',
  'intro_privacy_ca:p:text_3':
    'When you create an account, ask for a quote or buy a policy, you agree that we collect, use and share your personal information as described here. Before you give us information about someone else, such as a traveller or a beneficiary, make sure that they agree or that you may decide for them.',
  'intro_privacy_ca:p:text_4': 'What we collect',
  'intro_privacy_ca:p:text_5':
    'We collect only what we need to insure you and to look after your policies:',
  'intro_privacy_ca:p:text_6':
    'Who you are: your name, date of birth, address, phone number and e-mail address.',
  'intro_privacy_ca:p:text_7':
    'The people you insure or name: the same details of travellers, family members and beneficiaries, and how they are related to you.',
  'intro_privacy_ca:p:text_8':
    'Your health: your gender at birth, your height and weight, whether you smoke, and your answers to health questionnaires.',
  'intro_privacy_ca:p:text_9':
    'Your work, when you ask for income protection: whether you are employed, your occupation and your income range.',
  'intro_privacy_ca:p:text_10': 'Your trips: where you are going, when, and for how long.',
  'intro_privacy_ca:p:text_11':
    'Your payments: what you have paid, and the brand, last four digits and expiry date of your payment card. The full card number goes straight to our payment processor; we don’t store it.',
  'intro_privacy_ca:p:text_12':
    'Your use of the app: your device model, app version, language, the screens you open and, if you allow it, your location.',
  'intro_privacy_ca:p:text_13':
    'Some of this is sensitive, above all your health answers. Only people who need them to insure you or to handle a claim can see them.',
  'intro_privacy_ca:p:text_14':
    'You may leave a question unanswered, but then we may not be able to give you a quote or a policy.',
  'intro_privacy_ca:p:text_15': 'Where we get it',
  'intro_privacy_ca:p:text_16':
    'Most of it comes from you, when you use the app, call, write or chat with us. The rest comes from:',
  'intro_privacy_ca:p:text_17':
    'Facebook, Google or Apple, if you sign in with one of them: your name and e-mail address.',
  'intro_privacy_ca:p:text_18':
    'The person who insures you or names you as a beneficiary, often a member of your family.',
  'intro_privacy_ca:p:text_19':
    'The insurer of your policy and its claims administrator: how your policy and your claims are progressing.',
  'intro_privacy_ca:p:text_20':
    'Insurance databases and credit reporting agencies: your claims history and credit information, if the product requires them and the law allows it.',
  'intro_privacy_ca:p:text_21': 'What we use it for',
  'intro_privacy_ca:p:text_22': 'We use your personal information to:',
  'intro_privacy_ca:p:text_23': 'Open your account and make sure that it is you who is signing in.',
  'intro_privacy_ca:p:text_24': 'Find out which products you can buy, and calculate their price.',
  'intro_privacy_ca:p:text_25': 'Issue, change, renew and cancel your policies.',
  'intro_privacy_ca:p:text_26': 'Charge your payment card and pay refunds.',
  'intro_privacy_ca:p:text_27': 'Answer your questions and help you with claims.',
  'intro_privacy_ca:p:text_28': 'Detect and prevent fraud, and keep the app secure.',
  'intro_privacy_ca:p:text_29': 'Do what insurance, tax and privacy laws require of us.',
  'intro_privacy_ca:p:text_30': 'We also use it to stay in touch and to improve our service:',
  'intro_privacy_ca:p:text_31':
    'If you have agreed to it, we send you offers about travel, life, health and other insurance.',
  'intro_privacy_ca:p:text_32':
    'If your phone allows it, we send you notifications, for example before a policy expires.',
  'intro_privacy_ca:p:text_33':
    'We study how the app is used and which advertisements bring people to it.',
  'intro_privacy_ca:p:text_34':
    'You can change your mind at any time: turn off marketing e-mails in your profile, and notifications in the settings of your phone. You will still receive the messages that your policies require.',
  'intro_privacy_ca:p:text_35':
    'Prices, and whether you can buy a product, are often worked out automatically from your answers. You can ask us which information led to the result, have it corrected, and have a person look at it again.',
  'intro_privacy_ca:p:text_36': 'Who else sees it',
  'intro_privacy_ca:p:text_37':
    'We don’t sell your personal information. We share only what is needed, and only with those who need it.',
  'intro_privacy_ca:p:text_38': 'They are:',
  'intro_privacy_ca:p:text_39':
    'Insurers and their reinsurers, claims administrators, and the assistance companies that help you in an emergency.',
  'intro_privacy_ca:p:text_40':
    'Companies that work for us, for example to process payments, store data, send messages, run our support chat or measure how the app is used. They may use your information only for that work.',
  'intro_privacy_ca:p:text_41': 'Authorities, regulators and courts, when the law requires it.',
  'intro_privacy_ca:p:text_42':
    'Some of them keep information outside your province or outside Canada, for example in the United States, where local authorities may be entitled to see it. Before we send information there, we check that it will be well protected.',
  'intro_privacy_ca:p:text_43': 'Your rights',
  'intro_privacy_ca:p:text_44': 'You can ask us at any time to:',
  'intro_privacy_ca:p:text_45':
    'Show you the personal information that we hold about you, give you a copy, and tell you who has received it.',
  'intro_privacy_ca:p:text_46':
    'Correct it, delete it, or stop using it for something that you had agreed to. If we need it for a policy or the law requires us to keep it, we will tell you.',
  'intro_privacy_ca:p:text_47': 'How we keep it',
  'intro_privacy_ca:p:text_48':
    'We keep your information only as long as we need it, and we protect it:',
  'intro_privacy_ca:p:text_49':
    'If you have ever bought a policy, we keep your information for 7 years after that policy ends, as insurance regulations require.',
  'intro_privacy_ca:p:text_50':
    'If you have never bought one, we delete your information when you ask us to delete your account.',
  'intro_privacy_ca:p:text_51':
    'Everything that travels between your phone and our servers is encrypted.',
  'intro_privacy_ca:p:text_52':
    'Our employees and partners see only what they need for their work.',
  'intro_privacy_ca:p:text_53':
    'If your information is ever lost or stolen and this could seriously harm you, we will tell you and the privacy authorities as soon as we can.',
  'intro_privacy_ca:p:text_54':
    'You can help: choose a password that you use nowhere else, keep it to yourself, and lock your phone.',
  'intro_privacy_ca:p:text_55': 'Questions and complaints',
  'intro_privacy_ca:p:text_56': `To use one of your rights, ask a question or make a complaint, write to our Privacy Officer at ${contacts.privacyEmail} or call ${contacts.supportPhoneTollFree}.`,
  'intro_privacy_ca:p:text_57':
    'We will answer within 30 days, free of charge. We may first ask you to prove who you are.',
  'intro_privacy_ca:p:text_58':
    'In your profile you can correct most of your details yourself and ask us to delete your account. We can’t delete an account that has an active policy.',
  'intro_privacy_ca:p:text_59':
    'If you aren’t satisfied with our answer, you can contact the Office of the Privacy Commissioner of Canada or the privacy authority of your province (in Québec, the Commission d’accès à l’information).',
  'intro_privacy_ca:p:text_60':
    'When we change this document, we publish the new version here with its date. If a change affects how we use your information, we will tell you before it applies.',

  // Terms of service, Canada
  'intro_terms_ca:p:text_1':
    'Last updated: January 5, 2026. These terms are an agreement between you and Velko Insurance (“Velko”, “we”) about the Velko app. By creating an account or using the app, you accept them.',
  'intro_terms_ca:p:text_2': 'What we do',
  'intro_terms_ca:p:text_3':
    'Velko is an insurance agency. We sell policies and look after them for you. The insurer named in your policy decides its conditions and pays the claims.',
  'intro_terms_ca:p:text_4': 'This means that:',
  'intro_terms_ca:p:text_5':
    'Your policy is a contract between you and the insurer. For everything about your coverage, the policy wording applies, not these terms.',
  'intro_terms_ca:p:text_6':
    'What you read about a product in the app is a summary. Only the policy wording lists all the benefits, limits and exclusions.',
  'intro_terms_ca:p:text_7': 'Who can use the app',
  'intro_terms_ca:p:text_8':
    'To open an account, you must be at least 18 years old and live in Canada. Some products have other age limits or aren’t sold in every province and territory. The app tells you so before you pay.',
  'intro_terms_ca:p:text_9': 'Your account',
  'intro_terms_ca:p:text_10': `Keep your details up to date and your password to yourself. If you think that someone else has used your account, change your password and call us right away at ${contacts.supportPhoneTollFree}.`,
  'intro_terms_ca:p:text_11': 'Your answers',
  'intro_terms_ca:p:text_12':
    'Your price and your coverage depend on what you tell us. Answer every question truthfully and completely, for yourself and for everyone you insure. If an answer is wrong or incomplete, the insurer may refuse a claim, change the price or cancel the policy from its start.',
  'intro_terms_ca:p:text_13': 'Quotes and prices',
  'intro_terms_ca:p:text_14':
    'A quote isn’t insurance. You are insured from the start date of your policy, and only once your payment has gone through and we have confirmed your purchase. Prices are in Canadian dollars, and you see the taxes before you pay. Until you buy, a price can change.',
  'intro_terms_ca:p:text_15': 'Payment and renewal',
  'intro_terms_ca:p:text_16': 'When you buy a policy:',
  'intro_terms_ca:p:text_17':
    'You confirm that the payment card is yours or that you may use it, and you allow us to charge it the amount shown.',
  'intro_terms_ca:p:text_18':
    'If the price is paid in instalments or every year, we charge the same card on each due date until the policy ends.',
  'intro_terms_ca:p:text_19':
    'If auto-renew is on, we renew the policy when it expires and charge your card the new price. We send you an e-mail at least 30 days before, and until the day of the renewal you can ask us to turn auto-renew off.',
  'intro_terms_ca:p:text_20':
    'If a payment fails, we tell you so that you can pay another way. If the price stays unpaid, the insurer can end your coverage.',
  'intro_terms_ca:p:text_21':
    'When your card expires or is replaced, add the new one in the app and choose it for each policy before the next payment.',
  'intro_terms_ca:p:text_22':
    'If you have gift card credit, we use it first and charge your card only the rest.',
  'intro_terms_ca:p:text_23':
    'You can see your policies, their next payment and the card they are charged to in the app at any time.',
  'intro_terms_ca:p:text_24': 'Cancellations and refunds',
  'intro_terms_ca:p:text_25':
    'You can ask to cancel a policy in the app or by calling us. What you get back depends on the product:',
  'intro_terms_ca:p:text_26':
    'Travel insurance: once your policy has taken effect, a minimum premium of $25 is kept. You receive a refund only if it is more than $25.',
  'intro_terms_ca:p:text_27':
    'COVID-19 (pandemic) insurance: a full refund within 10 days of your purchase if you haven’t travelled, and none after that.',
  'intro_terms_ca:p:text_28':
    'Kids insurance: a full refund within 10 days of your purchase, and none after that.',
  'intro_terms_ca:p:text_29':
    'Group life, critical illness, cancer, accident, hospital cash and income protection insurance: a full refund within 30 days of the start of your coverage, and none after that.',
  'intro_terms_ca:p:text_30':
    'For all other products, one of our licensed agents will tell you what you get back. If the law or your policy wording gives you a longer period or a larger refund, you will get it.',
  'intro_terms_ca:p:text_31': 'Also good to know',
  'intro_terms_ca:p:text_32':
    'Use the app only for yourself and the people you insure, and only for lawful purposes. Don’t copy it, disrupt it or try to open accounts that aren’t yours. We may close an account that is misused. Policies that you have paid for stay in force.',
  'intro_terms_ca:p:text_33':
    'We do our best to keep the app correct and available, but we can’t promise that it always will be. In an emergency, don’t wait for the app: call the number on your policy. These terms don’t take away any right that the law gives you.',
  'intro_terms_ca:p:text_34':
    'The laws of Canada and of the province or territory where you live apply to these terms, and you can take a dispute to the courts there. Please call us first: we can solve most problems together.',
  'intro_terms_ca:p:text_35': `We may change these terms. We publish the new version here and tell you about important changes at least 30 days before they apply. If you have a question, write to ${contacts.supportEmail} or call ${contacts.supportPhoneTollFree}.`,

  // Rewards: referral program terms, shown in both countries
  'terms:conditions:text': 'Terms & Conditions',
  'intro_terms_referral_ca:p:text':
    'Last updated: January 5, 2026. These terms apply when you invite friends to Velko with your referral link.\r\n\r\n1. Who can take part\r\nAnyone who has a Velko account, is at least 18 years old and lives in Canada or the United States, where the law allows such draws. You don’t need to buy anything.\r\n\r\n2. How to enter\r\nShare your referral link. Each friend who opens a new Velko account through your link gives you one entry into that month’s draw. Each friend counts once. You can’t refer yourself, and a friend who already has an account doesn’t count.\r\n\r\n3. The draw\r\nWithin the first 10 days of each month, we draw one winner at random from all entries of the month before. The more entries there are, the smaller the chance of each one.\r\n\r\n4. The prize\r\nOne $100 Amazon gift card, in the currency of the country where the winner lives. It can’t be exchanged for money or given to someone else. Amazon doesn’t sponsor or run this program.\r\n\r\n5. If you win\r\nWe write to the e-mail address of your account. You have 10 days to answer. If you live in Canada, you must also answer a math question correctly before you receive the prize. If we don’t hear from you, we draw another winner.\r\n\r\n6. Your friend’s credit\r\nA friend who opens an account through your link receives a $10 credit toward a Velko policy. It can’t be paid out in cash.\r\n\r\n7. Fair play\r\nSend your link only to people you know and who are happy to receive it. We may cancel entries and credits that come from false accounts, purchased traffic or bulk messages.\r\n\r\n8. Changes\r\nWe may change or end the program at any time. Entries that you already have stay in that month’s draw.',

  // Quote summary: terms and conditions, all products
  'quote_terms:general':
    'You authorize Velko and the insurers of the policies in your cart to collect, use and share your personal information, and that of the people you insure, in order to calculate your price, issue and manage your policies, and handle claims. For this they may also obtain your claims history and, where the law allows it, your credit information.',

  // Quote summary: terms and conditions, Canadian travel insurance
  'quote_terms:modal:p:title': 'Terms and Conditions',
  'quote_terms:modal:p:text': 'By tapping “Accept and Continue”, you agree to the following:',
  'quote_terms:modal:button:accept_continue': 'Accept and Continue',
  'quote_terms:modal:p:content_1':
    'You have read the policy wording or had the chance to do so. It sets out the benefits, limits and exclusions that apply. The descriptions in the app are only summaries.',
  'quote_terms:modal:p:content_2':
    'Every answer you have given, for yourself and for the other travellers, is true and complete. If an answer in a health questionnaire is wrong, an extra deductible of $15,000 USD applies to every claim.',
  'quote_terms:modal:p:content_3':
    'Every traveller meets the eligibility requirements of the policy wording, both today and on the day coverage starts.',
  'quote_terms:modal:p:content_4':
    'In particular, no traveller has a terminal illness or has been advised by a doctor not to travel.',
  'quote_terms:modal:p:content_5':
    'You understand that coverage is limited, and you have noted the next three points:',
  'quote_terms:modal:p:content_61':
    'If we offered you coverage for unstable pre-existing conditions, travellers who are 60 or older, and everybody on a trip of 35 days or more, have it only if you added it. For a Single Trip Top-up, only the days it covers count.',
  'quote_terms:modal:p:content_62':
    'If your policy includes emergency medical coverage, it is limited to $50,000 for a traveller who has no provincial or territorial health plan.',
  'quote_terms:modal:p:content_63':
    'If your policy has a deductible, you pay that amount yourself for each traveller and each medical condition or event.',
  'quote_terms:modal:p:content_64':
    'If the Government of Canada advised against travelling to your destination before you left, some expenses there may not be covered.',
  'quote_terms:modal:p:content_7':
    'In a medical emergency, call the assistance number on your policy before treatment or, if that is impossible, as soon as you can. If you have to cancel or interrupt your trip, tell us right away. If you wait, the insurer may pay less.',
  'quote_terms:modal:p:content_8':
    'Once your policy has taken effect, a minimum premium of $25 is kept if you cancel. You receive a refund only if it is more than $25.',
  'quote_terms:modal:p:content_9':
    'This insurance pays after your provincial or territorial health plan and any other insurance that covers the same expenses.',
  'quote_terms:modal:p:content_10':
    'If your trip becomes longer than planned, ask us for more coverage before your policy expires.',

  // Quote summary: terms and conditions, COVID-19 (pandemic) insurance
  'covid_quote_terms:modal:p:content_1':
    'You have read the policy wording or had the chance to do so. It sets out the benefits, limits and exclusions that apply. The descriptions in the app are only summaries.',
  'covid_quote_terms:modal:p:content_2':
    'Every answer you have given about smoking and health, for yourself and for the other travellers, is true and complete. If an answer is wrong, the insurer may refuse a claim.',
  'covid_quote_terms:modal:p:content_3':
    'This insurance covers only expenses related to the COVID-19 pandemic. It doesn’t replace your emergency travel medical insurance, which covers other illnesses and injuries.',
  'covid_quote_terms:modal:p:content_4': 'Pre-existing conditions are not covered.',
  'covid_quote_terms:modal:p:content_5':
    'Each trip is covered for up to 30 days. If you plan to stay away longer, contact us before you leave.',
  'covid_quote_terms:modal:p:content_6':
    'If you have chosen the family plan, everyone insured lives in the same home and fits the definition of a family shown in the app.',
  'covid_quote_terms:modal:p:content_7':
    'All benefits must be arranged in advance with MSH Assistance. In an emergency, call the number on your policy as soon as you can.',
  'covid_quote_terms:modal:p:content_8':
    'Your policy lasts one year. If auto-renew is on, we renew it at the end of that year and charge your payment card. We send you an e-mail at least 30 days before, so that you can ask us to turn auto-renew off.',
  'covid_quote_terms:modal:p:content_9':
    'You receive a full refund if you cancel within 10 days of your purchase and haven’t travelled. After that, there is no refund.',

  // Quote summary: terms and conditions, kids insurance
  'ca:kids_insurance_terms:modal:p:content_1':
    'You have read the policy wording or had the chance to do so. It sets out the benefits, limits and exclusions that apply. The descriptions in the app are only summaries.',
  'ca:kids_insurance_terms:modal:p:content_2':
    'You insure yourself, or children whose parent or legal guardian you are. A child who is 18 or older has agreed to be insured.',
  'ca:kids_insurance_terms:modal:p:content_3':
    'Every child is 26 years old or younger, and every child aged 18 to 26 attends school full-time.',
  'ca:kids_insurance_terms:modal:p:content_4':
    'If you receive the family price, the children are siblings in your immediate family.',
  'ca:kids_insurance_terms:modal:p:content_5':
    'This insurance adds to your provincial or territorial health plan. It pays only what that plan doesn’t.',
  'ca:kids_insurance_terms:modal:p:content_6':
    'All benefits must be arranged in advance with MSH Assistance. In an emergency, call the number on your policy as soon as you can.',
  'ca:kids_insurance_terms:modal:p:content_7':
    'You pay once a year. The price of the following years can differ from that of the first year.',
  'ca:kids_insurance_terms:modal:p:content_8':
    'You receive a full refund if you cancel within 10 days of your purchase. After that, there is no refund.',

  // Gift card
  'gift_card:p:title': 'Gift Card',
  'gift_card:p:subtitle': 'Enter the code of your gift card to add its value to your balance.',
  'gift_card:p:your_balance': 'Your balance',
  'gift_card:p:enter_code': 'Enter code',
  'gift_card:button:apply': 'Apply',
  'gift_card:p:code_applied': 'Your gift card has been added to your balance.',
  'gift_card:p:code_didnot_work': "That code didn't work.",
  'gift_card:button:buy_insurance': 'Buy Insurance',
  'gift_card:button:earn_more_credits': 'Earn More Credit',
  'gift_card:link:toc_1': 'Terms and conditions',
  'gift_card:p:toc_2': 'apply to gift cards.',

  // Gift card: terms and conditions
  'gift_card:modal:p:title': 'Gift Card Terms and Conditions',
  'gift_card:modal:p:text_1':
    'These terms apply to Velko gift cards and to the credit on your account. By redeeming a gift card, you accept them.',
  'gift_card:modal:p:text_2': 'Redeeming a gift card',
  'gift_card:modal:p:text_3':
    'To redeem a gift card, enter its code in the app. Its full value is added to your balance at once.',
  'gift_card:modal:p:text_4': 'Each code works once and for one account.',
  'gift_card:modal:p:text_5':
    'Once a gift card has been redeemed, it can’t be moved to another account.',
  'gift_card:modal:p:text_6': 'Using your credit',
  'gift_card:modal:p:text_7':
    'You can use your credit to buy any policy that Velko sells in the app.',
  'gift_card:modal:p:text_8':
    'We use your credit first and charge your payment card only the rest. Your quote shows both amounts.',
  'gift_card:modal:p:text_9': 'What you don’t use stays in your balance.',
  'gift_card:modal:p:text_10': 'Credit can’t be used for a policy that you have already paid for.',
  'gift_card:modal:p:text_11':
    'Credit can’t be exchanged for money, unless the law where you live requires it.',
  'gift_card:modal:p:text_12': 'Value and expiry',
  'gift_card:modal:p:text_13':
    'A gift card has the value, in the currency of your country of residence, for which it was issued.',
  'gift_card:modal:p:text_14': 'Gift cards that were paid for never expire, and we charge no fees.',
  'gift_card:modal:p:text_15':
    'Credit that we give away, for example in a promotion, can have an end date. If it has one, we tell you when you receive it.',
  'gift_card:modal:p:text_16': 'Refunds',
  'gift_card:modal:p:text_17':
    'If you cancel a policy that you paid for with credit, any refund of that part goes back to your balance.',
  'gift_card:modal:p:text_18': 'Gift cards themselves can’t be returned, unless the law allows it.',
  'gift_card:modal:p:text_19': 'Lost or misused gift cards',
  'gift_card:modal:p:text_20':
    'Keep the code as safe as money. If someone else redeems it, we may not be able to replace it.',
  'gift_card:modal:p:text_21':
    'We may block gift cards and credit that were obtained by fraud or by mistake.',
  'gift_card:modal:p:text_22': 'Questions',
  'gift_card:modal:p:text_23': `If a code doesn’t work or your balance looks wrong, write to ${contacts.supportEmail} or call ${contacts.supportPhoneTollFree}.`,

  // End of the sign-up: what the customer agrees to
  'signup_finish:modal:p:terms_title': 'Before you start',
  'signup_finish:modal:p:terms_1': 'By finishing your sign-up, you confirm the following:',
  'signup_finish:modal:p:terms_2': 'You are at least 18 years old.',
  'signup_finish:modal:p:terms_3':
    'The details you have given us are your own, and they are correct.',
  'signup_finish:modal:p:terms_4':
    'You live in the country you have chosen. If you move, you will tell us, because your coverage may depend on it.',
  'signup_finish:modal:p:terms_5': 'You will keep your password to yourself.',
  'signup_finish:modal:p:terms_6':
    'You will add other people to your account only if they agree or if you may decide for them.',
  'signup_finish:modal:p:terms_7':
    'You will answer our questions truthfully. A wrong answer can cost you your coverage.',
  'signup_finish:modal:p:terms_8':
    'You know that an account is free and isn’t insurance. You are insured only once you have bought a policy.',
  'signup_finish:modal:p:terms_9':
    'We may contact you by e-mail, phone or notification about your account and your policies.',
  'signup_finish:modal:p:terms_10': 'We send you offers only if you have agreed to receive them.',
  'signup_finish:modal:p:terms_11':
    'We handle your personal information as our Privacy Policy describes.',
  'signup_finish:modal:p:terms_12':
    'You can ask us to delete your account in your profile whenever you have no active policy.',
};

/**
 * Importers receive one shared object whose contact details are already part of the strings, so
 * changing contacts afterwards doesn't alter these texts. Being a default export, it takes
 * whatever name the importer picks, and the local name texts can't clash with the same name in
 * another module. If this table is spread into one object with others, a key present in two of
 * them silently keeps the value spread last, so new keys should stay distinct across the tables.
 */
export default texts;
