/*
 * Reads the build settings once, while the module loads, and offers them as one object. Each goes
 * through `read` with its name, its value, a trial value and, where the form matters, a check. A
 * malformed value throws during import, so the app stops at the start and not at the first use of
 * the setting. Write each process.env.EXPO_PUBLIC_ name out in full: Expo replaces these
 * expressions in the bundle by their literal names, and a computed name would not be found. A new
 * setting also needs its line in .env.example, or settings.test.ts fails.
 */
import { environment, read, serverAddress, webAddress } from './buildSetting';

/**
 * A check pairs a pattern with words for the error message. This one is anchored at both ends and
 * allows only letters, digits, dots and hyphens, so a value with a scheme, a port or a path is
 * refused because of its colon or slash.
 */
const hostName = { test: /^[a-z0-9.-]+$/i, like: 'a host name' };
/** Only a production build may charge real cards, and it must not take test cards. */
const stripeKey =
  environment === 'production'
    ? { test: /^pk_live_\w+$/, like: 'a live publishable key, which begins with pk_live_' }
    : { test: /^pk_test_\w+$/, like: 'a test publishable key, which begins with pk_test_' };

/** Where the app finds the agency's server and the outside services, and the keys it shows them. */
export const settings = {
  apiUrl: read(
    'API_URL',
    process.env.EXPO_PUBLIC_API_URL,
    'http://localhost:4000/api',
    serverAddress,
  ),
  linkHost: read('LINK_HOST', process.env.EXPO_PUBLIC_LINK_HOST, 'app.velko.example', hostName),

  googleClientIdIos: read(
    'GOOGLE_CLIENT_ID_IOS',
    process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS,
    '0000000000000-trial.apps.googleusercontent.com',
  ),
  googleClientIdWeb: read(
    'GOOGLE_CLIENT_ID_WEB',
    process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID_WEB,
    '0000000000000-trial-web.apps.googleusercontent.com',
  ),
  facebookAppId: read(
    'FACEBOOK_APP_ID',
    process.env.EXPO_PUBLIC_FACEBOOK_APP_ID,
    '0000000000000000',
  ),
  facebookClientToken: read(
    'FACEBOOK_CLIENT_TOKEN',
    process.env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN,
    'trial',
  ),

  stripeKeyCa: read(
    'STRIPE_KEY_CA',
    process.env.EXPO_PUBLIC_STRIPE_KEY_CA,
    'pk_test_trialCanada',
    stripeKey,
  ),
  stripeKeyUs: read(
    'STRIPE_KEY_US',
    process.env.EXPO_PUBLIC_STRIPE_KEY_US,
    'pk_test_trialUsa',
    stripeKey,
  ),
  appleMerchantId: read(
    'APPLE_MERCHANT_ID',
    process.env.EXPO_PUBLIC_APPLE_MERCHANT_ID,
    'merchant.com.velko.trial',
  ),
  /** Who is paid, on the sheet of Apple Pay. */
  payee: read('PAYEE', process.env.EXPO_PUBLIC_PAYEE, 'Velko'),

  mapsAddress: read(
    'MAPS_ADDRESS',
    process.env.EXPO_PUBLIC_MAPS_ADDRESS,
    'https://maps.googleapis.com',
    serverAddress,
  ),
  mapsKey: read('MAPS_KEY', process.env.EXPO_PUBLIC_MAPS_KEY, 'trial'),
  placesKey: read('PLACES_KEY', process.env.EXPO_PUBLIC_PLACES_KEY, 'trial'),

  helpCentreCa: read(
    'HELP_CENTRE_CA',
    process.env.EXPO_PUBLIC_HELP_CENTRE_CA,
    'https://help-ca.velko.example',
    webAddress,
  ),
  helpCentreUs: read(
    'HELP_CENTRE_US',
    process.env.EXPO_PUBLIC_HELP_CENTRE_US,
    'https://help-us.velko.example',
    webAddress,
  ),
  chatKeyIos: read('CHAT_KEY_IOS', process.env.EXPO_PUBLIC_CHAT_KEY_IOS, 'trial'),
  chatKeyAndroid: read('CHAT_KEY_ANDROID', process.env.EXPO_PUBLIC_CHAT_KEY_ANDROID, 'trial'),

  attributionKey: read('ATTRIBUTION_KEY', process.env.EXPO_PUBLIC_ATTRIBUTION_KEY, 'trial'),
  appStoreId: read('APP_STORE_ID', process.env.EXPO_PUBLIC_APP_STORE_ID, '0000000000'),
  analyticsAccount: read('ANALYTICS_ACCOUNT', process.env.EXPO_PUBLIC_ANALYTICS_ACCOUNT, 'trial'),
  analyticsToken: read('ANALYTICS_TOKEN', process.env.EXPO_PUBLIC_ANALYTICS_TOKEN, 'trial'),
};
