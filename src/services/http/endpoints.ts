/**
 * Turns names into request paths for the agency's server. A row of `API` is a plain string where
 * nothing varies and a function where ids go in, so a caller writes `API.GET_PROFILE` but
 * `API.GET_TRAVELLER(7)`. The functions build their text with `path`, which passes whatever is
 * inserted through `encode`. Paths that several rows use are declared once, above the table. No
 * row fixes the HTTP method: the caller passes it, and `request` takes GET if it gets none,
 * whatever the row is called. `request` also matches the path against `insurersWork` to choose the
 * timeout, so the spelling matters there too.
 */
type Id = number | string;

/** Servers resolve a segment of dots, even an encoded one; encoded twice it is an id that nobody has. */
const encode = (value: Id) =>
  encodeURIComponent(value).replace(/^\.+$/, (dots) => '%252E'.repeat(dots.length));

/**
 * Whatever is inserted stays one segment or one value: an id that came in with a link or a reply can't lead anywhere
 * else.
 */
const path = (texts: TemplateStringsArray, ...inserted: Id[]) =>
  texts.reduce((sofar, text, i) => sofar + encode(inserted[i - 1] ?? '') + text);

/**
 * These declarations have to stay above `API`, which reads them as soon as the module loads; a
 * `const` read before its declaration throws.
 */
const cards = '/card';
/**
 * With the id 7, `texts` is ['/card/', '']. `reduce` has no start value, so it begins with
 * '/card/' and i = 1, adds `encode(inserted[0])` and the empty rest, and gives '/card/7'.
 */
const card = (id: Id) => path`/card/${id}`;
/**
 * The id stays one segment: 'a/b' gives '/policies/a%2Fb' and '..' gives '/policies/%252E%252E'.
 * `GET_QUOTE` and `GET_POLICY` are both this function.
 */
const policy = (id: Id) => path`/policies/${id}`;
/**
 * All three cross-sell rows use this. It names just the cart, so even `DELETE_CROSS_SELLS` doesn't
 * say in the path what is to go.
 */
const crossSells = (cart: Id) => path`/user/shopping-cart/cross-sells/${cart}`;
const travellers = '/travellers';
/**
 * `GET_TRAVELLER`, `EDIT_TRAVELLER` and `DELETE_TRAVELLER` are this one function, so a change here
 * moves all three.
 */
const traveller = (id: Id) => path`/travellers/${id}`;
/**
 * Ends in 'health-info', which `insurersWork` matches: sent through `request` with another method
 * than GET, it may take up to 180 seconds.
 */
const travellerHealthInfo = (id: Id) => path`/travellers/${id}/health-info`;
const profile = '/users/profile';
/**
 * Needs a real id. `path` turns null or undefined into an empty text, and that would give
 * '/property/', which is the path of `ADD_PET`.
 */
const pet = (id: Id) => path`/property/${id}`;
/**
 * Both arguments have the type `Id`, so the compiler doesn't notice if they are swapped. The
 * provider comes first: 'TUGO' and 'tugo_mhq' give the same text as the fixed row `GET_CA_MHQ`.
 */
const questionnaire = (provider: Id, name: Id) => path`/provider/questionnaire/${provider}/${name}`;
/**
 * The holder's answers need no id, while a traveller's do. The questionnaire's name is written out
 * here, in `travellerHealthAnswers` and in `GET_CA_MHQ`, so a new name has to go into all three.
 */
const holderHealthAnswers = '/user/questionnaire-answers/TUGO/tugo_mhq';
const travellerHealthAnswers = (id: Id) =>
  path`/travellers/${id}/questionnaire-answers/TUGO/tugo_mhq`;
const interestedParty = (id: Id) => path`/policies/interested-party/${id}`;
/**
 * Inside this function `policy` is the id and hides the function `policy` above. The same goes for
 * the rows of `API` with a parameter of that name.
 */
const beneficiaries = (policy: Id) => path`/policies/life/${policy}/beneficiaries`;
/**
 * Takes the id of one beneficiary, whereas listing and adding go by the policy's id. Both ids have
 * the same type, so a mix-up compiles.
 */
const beneficiary = (id: Id) => path`/policies/beneficiary/${id}`;
const personQuestionnaire = (id: Id) => path`/policies/person/questionnaire/${id}`;
/**
 * `UPDATE_COVID_QUOTE` and `SET_COVID_RENEW_POLICY` are both this function, so the path doesn't
 * tell a renewal from a changed quote.
 */
const pandemicQuote = (id: Id) => path`/policies/travel/msh/update/${id}`;
const lifeQuote = (id: Id) => path`/policies/life/ia/update/${id}`;
/**
 * Serves the estimate as well as the price. Whatever sets them apart has to be in the rest of the
 * request.
 */
const termLifePricing = '/policies/life/teachers-life/pricing/quote';
/**
 * The upsell row shares this path with the row that creates a quote, so it has no quote id in it.
 * `UPDATE_US_TERM_LIFE_QUOTE` does put the id into its path.
 */
const usTermLifeQuote = '/policies/life/occidental-life/quote';
/**
 * Reading and creating need no cart id. `UPDATE_SHOPPING_CART` adds one: 5 gives
 * '/user/shopping-cart/5'.
 */
const shoppingCart = '/user/shopping-cart';

/**
 * The paths of the agency's server, by name. It offers more than the screens use. A new request starts with a row here.
 */
export const API = {
  // Settings and texts
  GET_LOCALIZATION: '/settings/localization',
  GET_APP_SETTINGS: '/settings/app',
  GET_GLOBAL_SETTINGS: '/settings/global',
  // For 'AIG_USA' this gives the same path as the fixed row `GET_SETTINGS_PRODUCTS_ADD`.
  GET_PRODUCT_SETTINGS: (provider: Id) => path`/settings/products/${provider}`,
  GET_AIG_PRODUCT_SETTINGS: '/settings/products/AIG_CANADA',
  GET_SETTINGS_PRODUCTS_ADD: '/settings/products/AIG_USA',
  GET_SETTINGS_PRODUCTS_OCCIDENTAL_LIFE: '/settings/products/OCCIDENTAL_LIFE',
  GET_PET_SETTINGS: '/settings/products/BOOST_PET',
  ADD_DEVICE_INFO: '/device/info',
  UPDATE_ATTRIBUTION: '/users/attribution',

  // Signing in
  AUTH_LOGIN: '/auth/jwt',
  AUTH_FACEBOOK: '/auth/jwt/facebook/',
  AUTH_GOOGLE: '/auth/jwt/google/',
  AUTH_APPLE: '/auth/jwt/apple/',
  GET_CHAT_TOKEN: '/user/zendesk/messaging-token',
  USER_REGISTRATION: '/users/jwt/registration/',
  RESET_PASSWORD: '/users/password/reset/request/',
  UPDATE_PASSWORD: '/auth/password/change/',
  VERIFY_PHONE: '/users/verify',
  VERIFY_CODE: '/users/verify-code',

  // The customer, the family and their pets
  GET_USER_RECORD: '/user/',
  GET_PROFILE: profile,
  UPDATE_PROFILE: profile,
  DELETE_ACCOUNT: '/user/delete-account',
  APPLY_COUPON: '/coupon',
  REFERRAL_LINK: '/referral-link',
  GET_TRAVELLERS: travellers,
  GET_TRAVELLER: traveller,
  ADD_TRAVELLER: travellers,
  EDIT_TRAVELLER: traveller,
  DELETE_TRAVELLER: traveller,
  ADD_USER_HEALTH_INFO: '/user/health-info',
  ADD_SPOUSE_HEALTH_INFO: travellerHealthInfo,
  ADD_MEMBER_HEALTH_INFO: travellerHealthInfo,
  GET_PETS: '/property/list?property_type=PET',
  ADD_PET: '/property/',
  MODIFY_PET: pet,
  DELETE_PET: pet,

  // Who may buy what
  GET_ACTIVE_COVERAGE: '/user/active-coverages',
  INSURED_PET_LIST: '/user/active-property-coverages?property_type=PET',
  INSURED_ADDRESS_LIST: '/user/active-property-coverages?property_type=ADDRESS',
  GET_ELIGIBLE_PRODUCT: '/user/product-eligibility',
  GET_ELIGIBLE_PERSONS: (provider: Id, productGroup: Id) =>
    path`/user/eligibility/${provider}/${productGroup}`,

  // Questions and answers
  GET_QUESTIONNAIRE: questionnaire,
  GET_CA_MHQ: '/provider/questionnaire/TUGO/tugo_mhq',
  GET_CA_PD_QUESTIONS: '/provider/questionnaire/TUGO/post_departure_questions?lang=en',
  GET_US_PD_QUESTIONS: '/provider/questionnaire/IMG/imglobal_post_departure_questions',
  GET_COVID_QUESTIONS: questionnaire,
  GET_QUESTIONS: '/provider/questionnaire/IA/health_questions',
  GET_ELIGIBILITY_QUESTIONS: '/provider/questionnaire/IA/life_eligibility',
  GET_TERM_LIFE_QUESTIONS: '/provider/questionnaire/TEACHERS_LIFE/health',
  GET_TERM_ELIGIBILITY_QUESTION: '/provider/questionnaire/TEACHERS_LIFE/eligibility',
  GET_REPLACEMENT_QUESTION: '/provider/questionnaire/TEACHERS_LIFE/replacement',
  GET_INCOME_PROTECTION_QUESTIONS: '/provider/questionnaire/AIG_CANADA/income_protection_1',
  GET_US_LIFE_QUESTIONNAIRES_INFO: '/provider/questionnaire/OCCIDENTAL_LIFE/info',
  GET_US_LIFE_QUESTIONNAIRES_HEALTH1: '/provider/questionnaire/OCCIDENTAL_LIFE/health_1',
  GET_US_LIFE_QUESTIONNAIRES_HEALTH2: '/provider/questionnaire/OCCIDENTAL_LIFE/health_2',
  GET_US_LIFE_QUESTIONNAIRES_SIGNATURE1: '/provider/questionnaire/OCCIDENTAL_LIFE/signature_1',
  GET_US_ADD_QUESTIONNAIRES_REPLACEMENT: '/provider/questionnaire/AIG_USA/replacement',
  GET_PETS_QUESTIONS: '/provider/questionnaire/BOOST_PET/pet',
  GET_MULTI_PET_QUESTION: '/provider/questionnaire/BOOST_PET/pet_multi',
  GET_RENTER_QUESTIONS: '/provider/questionnaire/BOOST_RENTER/renter',
  GET_ALL_USER_ANSWERS: holderHealthAnswers,
  ADD_CA_USER_MHQ_ANSWERS: holderHealthAnswers,
  ADD_ALL_USER_ANSWERS: '/user/all-answers',
  CONFIRM_ALL_USER_ANSWERS: '/user/confirm-answers',
  GET_ALL_TRAVEL_ANSWERS: travellerHealthAnswers,
  ADD_CA_TRAVELLER_MHQ_ANSWERS: travellerHealthAnswers,
  ADD_CA_MHQ_ANSWERS: '/traveller/answers',
  ADD_ALL_TRAVELLER_ANSWERS: '/traveller/all-answers',
  // The '?' and '=' of the template stay as they are, and just the id is encoded. '5&a=1' becomes
  // '5%26a%3D1', so it can't add a second parameter.
  CONFIRM_ALL_TRAVELLER_ANSWERS: (id: Id) => path`/traveller/confirm-answers?traveller=${id}`,
  ADD_POLICY_ANSWERS: (policy: Id) => path`/policies/${policy}/questionnaires`,
  UPDATE_QUESTIONNAIRE: personQuestionnaire,
  UPDATE_LIFE_QUOTE_WITH_ELIGIBILITY: personQuestionnaire,

  // Travel: prices and quotes
  GET_PRICING: '/policies/travel/pricing/quote',
  CREATE_QUOTE: '/policies/travel/quote/',
  // `insurersWork` recognises the segment '/update/' here and in the other quote updates. Spelled
  // otherwise, they would lose the longer timeout.
  UPDATE_QUOTE: (quote: Id) => path`/policies/travel/update/${quote}`,
  GET_QUOTE: policy,
  UPDATE_INSURED_PERSON_PLAN: (plan: Id) => path`/policies/person/plan/${plan}`,
  GET_COVID_PRICING: '/policies/travel/msh/pricing/quote',
  CREATE_COVID_QUOTE: '/policies/travel/msh/quote/',
  UPDATE_COVID_QUOTE: pandemicQuote,

  // Life and health: prices and quotes
  GET_LIFE_PRICING: '/policies/life/ia/pricing/quote',
  CREATE_LIFE_QUOTE: '/policies/life/ia/quote/',
  UPDATE_LIFE_QUOTE: lifeQuote,
  UPDATE_UPSELL_QUOTE: lifeQuote,
  NEEDS_CALCULATOR: '/policies/life/teachers-life/needs-calculator',
  GET_TERM_LIFE_ESTIMATE: termLifePricing,
  GET_TERM_LIFE_PRICING: termLifePricing,
  CREATE_TERM_LIFE_QUOTE: '/policies/life/teachers-life/quote',
  UPDATE_TERM_LIFE_QUOTE: (quote: Id) => path`/policies/life/teachers-life/update/${quote}`,
  GET_KIDS_PRICING: '/policies/life/kids/pricing/quote',
  CREATE_KIDS_QUOTE: '/policies/life/kids/quote/',
  UPDATE_KIDS_QUOTE: (quote: Id) => path`/policies/life/kids/update/${quote}`,
  GET_HOSPITAL_CASH_PRICING: '/policies/life/hospital-cash-ca/pricing/quote',
  CREATE_HOSPITAL_CASH_QUOTE: '/policies/life/hospital-cash-ca/quote/',
  UPDATE_HOSPITAL_CASH_QUOTE: (quote: Id) => path`/policies/life/hospital-cash-ca/update/${quote}`,
  GET_INCOME_PROTECTION_PRICING: '/policies/life/income-protection-ca/pricing/quote',
  CREATE_INCOME_PROTECTION_QUOTE: '/policies/life/income-protection-ca/quote/',
  UPDATE_INCOME_PROTECTION_QUOTE: (quote: Id) =>
    path`/policies/life/income-protection-ca/update/${quote}`,
  US_TERM_PROVIDER_TAGS: '/provider/tags/OCCIDENTAL_LIFE',
  NEEDS_US_CALCULATOR: '/policies/life/occidental-life/needs-calculator',
  GET_US_LIFE_MIB_RX_AUTHORIZATION: '/policies/life/occidental-life/mib-rx-authorization',
  GET_US_LIFE_MIB_RX_RESULT: '/policies/life/occidental-life/mib-rx-results',
  GET_US_TERM_LIFE_ESTIMATE: '/policies/life/occidental-life/pricing/quote',
  CREATE_US_TERM_LIFE_QUOTE: usTermLifeQuote,
  UPDATE_US_TERM_LIFE_QUOTE_UPSELL: usTermLifeQuote,
  UPDATE_US_TERM_LIFE_QUOTE: (quote: Id) => path`/policies/life/occidental-life/update/${quote}`,
  GET_US_TERM_PDF_APPLICATION: (quote: Id) =>
    path`/policies/life/occidental-life/application/${quote}`,
  GET_US_ADD_PRICING: '/policies/life/add-us/pricing/quote',
  CREATE_US_ADD_QUOTE: '/policies/life/add-us/quote/',
  UPDATE_US_ADD_QUOTE: (quote: Id) => path`/policies/life/add-us/update/${quote}`,
  GET_BENEFICIARY: beneficiaries,
  ADD_BENEFICIARY: beneficiaries,
  UPDATE_BENEFICIARY: beneficiary,
  DELETE_BENEFICIARY: beneficiary,

  // Renters, and products that configuration describes: prices and quotes
  GET_MSI_RENTER_PRICING: '/policies/property/renter-msi/pricing/quote',
  CREATE_MSI_RENTER_QUOTE: '/policies/property/renter-msi/quote/',
  UPDATE_MSI_RENTER_QUOTE: (quote: Id) => path`/policies/property/renter-msi/update/${quote}`,
  ADD_INTERESTED_PARTY: (policy: Id) => path`/policies/${policy}/interested-parties`,
  UPDATE_INTERESTED_PARTY: interestedParty,
  DELETE_INTERESTED_PARTY: interestedParty,
  // Builds the path from the product's configuration: 'life' and 'kids' give
  // '/policies/life/kids/pricing/quote', the same as `GET_KIDS_PRICING`.
  GET_PROVIDER_PRICING: (type: Id, provider: Id) =>
    path`/policies/${type}/${provider}/pricing/quote`,
  CREATE_PROVIDER_QUOTE: (type: Id, provider: Id) => path`/policies/${type}/${provider}/quote`,
  // The order is type, provider, quote. All three are of the type `Id`, so the compiler accepts
  // any other order.
  UPDATE_PROVIDER_QUOTE: (type: Id, provider: Id, quote: Id) =>
    path`/policies/${type}/${provider}/update/${quote}`,

  // Pets and renters with the insurer Boost, which no flow sells at present
  GET_PETS_PRICING: '/policies/property/pet/us/pricing/quote',
  CREATE_PETS_QUOTE: '/policies/property/pet/us/quote/',
  // 'pet/us' is two segments. `UPDATE_PROVIDER_QUOTE` couldn't build this path from a provider
  // 'pet/us', since `encode` turns the slash into '%2F'.
  UPDATE_PETS_QUOTE: (quote: Id) => path`/policies/property/pet/us/update/${quote}`,
  GET_RENTER_PRICING: '/policies/property/renter/us/pricing/quote',
  CREATE_RENTER_QUOTE: '/policies/property/renter/us/quote/',
  UPDATE_RENTER_QUOTE: (quote: Id) => path`/policies/property/renter/us/update/${quote}`,

  // Cart and payment
  GET_SHOPPING_CART: shoppingCart,
  CREATE_SHOPPING_CART: shoppingCart,
  UPDATE_SHOPPING_CART: (cart: Id) => path`/user/shopping-cart/${cart}`,
  // `insurersWork` doesn't take this for '/quote', because a slash, a question mark or the end
  // must follow that word, and here it is a hyphen.
  GET_QUOTE_SUMMARY: (cart: Id) => path`/user/shopping-cart/quote-summary/${cart}`,
  GET_CROSS_SELLS: crossSells,
  ADD_CROSS_SELLS: crossSells,
  DELETE_CROSS_SELLS: crossSells,
  GET_BILLING_OPTIONS: (type: Id, provider: Id, policy: Id) =>
    path`/policies/${type}/${provider}/billing-options/${policy}`,
  UPDATE_BILLING_TYPE: (type: Id, provider: Id, policy: Id) =>
    path`/policies/${type}/${provider}/update-billing-type/${policy}`,
  GET_ALL_CREDIT_CARD: cards,
  ADD_CREDIT_CARD: cards,
  UPDATE_PAYMENT_CARD: card,
  DELETE_CREDIT_CARD: card,
  // None of the fixed segments in the purchase rows matches `insurersWork`, so `request` sets no
  // longer timeout for them.
  PURCHASE_SHOPPING_CART: (cart: Id) => path`/purchase/shopping-cart/${cart}`,
  PURCHASE_INTENT_SHOPPING_CART: (cart: Id) => path`/purchase-intent/shopping-cart/${cart}`,
  PURCHASE_DIRECT_SHOPPING_CART: (cart: Id) => path`/purchase-direct/shopping-cart/${cart}`,
  // Takes a policy's id, not a cart's. 'shopping-cart/5' would give '/purchase/shopping-cart%2F5'
  // and not the path of a cart.
  PURCHASE_POLICY: (policy: Id) => path`/purchase/${policy}`,
  PURCHASE_DIRECT: (policy: Id) => path`/purchase-direct/${policy}`,

  // Policies that were bought
  GET_FILTERED_POLICIES: (status: string, expired: boolean) =>
    path`/policies?policy_status=${status}&expired=${String(expired)}`,
  GET_POLICY: policy,
  POLICY: '/policy/',
  GET_POLICY_PDF: (language: string, policy: Id) => path`/policies/pdf/${language}/${policy}`,
  // Expects the id of the insured person; the policy's id would compile as well.
  GET_INSURED_PERSON: (person: Id) => path`/policies/person/${person}`,
  SET_AUTO_RENEW: (policy: Id) => path`/policies/auto-renew/${policy}`,
  SET_RENEW_POLICY: (policy: Id) => path`/policies/update/${policy}`,
  SET_COVID_RENEW_POLICY: pandemicQuote,
  // Names the policy whose payments change. The card isn't part of the path.
  UPDATE_RECURRING_CARD: (policy: Id) => path`/recurring-payment-method/${policy}`,
  REQUEST_CANCELLATION: (policy: Id) => path`/cancel/${policy}`,
};
