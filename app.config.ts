import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { app, build, environment } from './native/settings';
import { withLightAndroid } from './native/withLightAndroid';
import { withNativeKits } from './native/withNativeKits';
import { withNewestLink } from './native/withNewestLink';
import { withSafeRequests } from './native/withSafeRequests';
import { withSteadyScreens } from './native/withSteadyScreens';
import { withUprightTablets } from './native/withUprightTablets';
import { colors } from './src/presentation/theme/colors';

const picture = (name: string) => `./native/pictures/${name}.png`;

/** What an iPhone tells customers when it asks for their permission. */
const reasons = {
  NSLocationWhenInUseUsageDescription: {
    en: 'Your location helps us show what is available where you are.',
    fr: 'Votre position nous aide à vous montrer ce qui est offert là où vous êtes.',
  },
  NSUserTrackingUsageDescription: {
    en: 'This tells us which ads bring people to us.',
    fr: 'Ceci nous indique quelles publicités nous font connaître.',
  },
  NSCameraUsageDescription: {
    en: 'Take a picture to send it to our agents in the chat.',
    fr: 'Prenez une photo pour l’envoyer à nos agents dans le clavardage.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'Choose a picture to send it to our agents in the chat.',
    fr: 'Choisissez une photo pour l’envoyer à nos agents dans le clavardage.',
  },
  // The chat and the help centre also take videos and save pictures. Without these reasons, iOS ends the app there.
  NSMicrophoneUsageDescription: {
    en: 'Record a video with sound to send it to our agents.',
    fr: 'Enregistrez une vidéo avec le son pour l’envoyer à nos agents.',
  },
  NSPhotoLibraryAddUsageDescription: {
    en: 'Keep a picture from the chat or the help pages.',
    fr: 'Conservez une image du clavardage ou des pages d’aide.',
  },
};
const reasonsIn = (language: 'en' | 'fr') =>
  Object.fromEntries(Object.entries(reasons).map(([name, texts]) => [name, texts[language]]));

/**
 * What the app sends about customers, and what for, by Apple's names. The kits' own privacy manifests say what they collect
 * beside it, and whether they track.
 */
const collectedData = {
  Name: ['AppFunctionality'],
  EmailAddress: ['AppFunctionality', 'DeveloperAdvertising'],
  PhoneNumber: ['AppFunctionality'],
  PhysicalAddress: ['AppFunctionality'],
  Health: ['AppFunctionality'],
  // Questionnaires ask about disability.
  SensitiveInfo: ['AppFunctionality'],
  PaymentInfo: ['AppFunctionality'],
  // Income and debts, from which a life coverage is estimated.
  OtherFinancialInfo: ['AppFunctionality'],
  // Finds the nearest hospitals.
  PreciseLocation: ['AppFunctionality'],
  // What is sent to the agents in the chat.
  PhotosorVideos: ['AppFunctionality'],
  CustomerSupport: ['AppFunctionality'],
  UserID: ['AppFunctionality', 'Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics'],
  PurchaseHistory: ['AppFunctionality', 'Analytics'],
  ProductInteraction: ['Analytics'],
  // The advertisement that led to the installation.
  AdvertisingData: ['Analytics'],
  // Birthdays, family members and pets.
  OtherDataTypes: ['AppFunctionality'],
};

/** Links to these pages of the agency's site open the app, also below a folder such as /fr; other pages stay there. */
const linkedPages = ['shopping-cart', 'tab', 'product'].flatMap((page) => [
  `/${page}/.*`,
  `/.*/${page}/.*`,
]);

const config: ExpoConfig = {
  name: 'Velko',
  slug: 'velko',
  scheme: 'velko',
  version: build.version,
  platforms: ['ios', 'android', 'web'],
  orientation: 'portrait',
  icon: picture('icon'),
  locales: { en: { ios: reasonsIn('en') }, fr: { ios: reasonsIn('fr') } },
  ios: {
    bundleIdentifier: build.appId,
    buildNumber: build.number,
    googleServicesFile: build.firebaseIos,
    userInterfaceStyle: 'light',
    supportsTablet: true,
    // An iPad app that can share the screen must rotate. From iOS 27 on, windows can be resized all the same.
    requireFullScreen: true,
    usesAppleSignIn: true,
    privacyManifests: {
      NSPrivacyCollectedDataTypes: Object.entries(collectedData).map(([type, purposes]) => ({
        NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
        // The maps service isn't told whose position it is.
        NSPrivacyCollectedDataTypeLinked: type !== 'PreciseLocation',
        NSPrivacyCollectedDataTypeTracking: false,
        NSPrivacyCollectedDataTypePurposes: purposes.map(
          (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
        ),
      })),
    },
    associatedDomains: [`applinks:${app.linkHost}`],
    infoPlist: {
      ...reasonsIn('en'),
      // Lets the app ask whether the phone can call.
      LSApplicationQueriesSchemes: ['tel'],
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationPortraitUpsideDown',
      ],
    },
  },
  android: {
    package: build.appId,
    versionCode: Number(build.number),
    googleServicesFile: build.firebaseAndroid,
    adaptiveIcon: {
      foregroundImage: picture('androidMark'),
      monochromeImage: picture('androidMark'),
      backgroundImage: picture('androidGround'),
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkedPages.map((pathPattern) => ({
          scheme: 'https',
          host: app.linkHost,
          pathPattern,
        })),
      },
    ],
    // What the app saves can only be read with a key that stays on the phone.
    allowBackup: false,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // Packages ask for these on behalf of features that we don't use.
    blockedPermissions: [
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: picture('browserTab') },
  // A browser isn't told what only the phones need.
  extra: { buildNumber: build.number },
  experiments: { reactCompiler: true },
  plugins: [
    // Development builds are opened by the app's own scheme.
    ['expo-dev-client', { addGeneratedScheme: false }],
    [
      'expo-build-properties',
      {
        android: {
          extraMavenRepos: ['https://zendesk.jfrog.io/artifactory/repo'],
          // Several packages bring this file once a kit uses OkHttp 5, and Gradle would stop. The app doesn't read it.
          packagingOptions: { pickFirst: ['META-INF/versions/9/OSGI-INF/MANIFEST.MF'] },
        },
        ios: {
          // Firebase is written in Swift and comes as frameworks, which then all packages must be. These can't: their
          // headers include React's. Expo finds others like them by itself, as those name the pod React-Core.
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'react-native-appsflyer'],
          // Built with Xcode 27, an app without the scene life cycle is ended at launch.
          enableSceneSupport: true,
        },
      },
    ],
    [
      'expo-splash-screen',
      { image: picture('splash'), imageWidth: 160, backgroundColor: '#FFFFFF' },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-location',
      {
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // The reason to read motion stays: we never ask for it, but Apple refuses an app that could and gives none.
      },
    ],
    'expo-tracking-transparency',
    [
      'expo-notifications',
      {
        icon: picture('notification'),
        color: colors.persianRose,
        mode: environment === 'trial' ? 'development' : 'production',
      },
    ],
    'expo-apple-authentication',
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/messaging',
    [
      '@react-native-google-signin/google-signin',
      { iosUrlScheme: app.googleClientIdIos.split('.').reverse().join('.') },
    ],
    [
      'react-native-fbsdk-next',
      { appID: app.facebookAppId, clientToken: app.facebookClientToken, displayName: 'Velko' },
    ],
    [
      '@stripe/stripe-react-native',
      { merchantIdentifier: app.appleMerchantId, enableGooglePay: true },
    ],
    'react-native-appsflyer',
  ],
};

export default withNativeKits(
  withNewestLink(withSteadyScreens(withUprightTablets(withSafeRequests(withLightAndroid(config))))),
  {
    account: app.analyticsAccount,
    token: app.analyticsToken,
  },
);
