import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
} from 'expo/config-plugins';
import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';

export type Insertion = { name: string; code: string; anchor: RegExp; offset: 0 | 1 };

/** Stops the build where a newer Expo writes the file differently; the kit would otherwise be silently off. */
export const insert = (source: string, insertions: Insertion[]) =>
  insertions.reduce(
    (src, { name, code, anchor, offset }) =>
      mergeContents({ src, tag: name, newSrc: code, anchor, offset, comment: '//' }).contents,
    source,
  );

/** The campaign kit must see the app start, which is before any of our code runs. */
const androidStart: Insertion[] = [
  {
    name: 'campaigns-before-start',
    code: '    com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)',
    anchor: /super\.onCreate\(\)/,
    offset: 0,
  },
  {
    name: 'campaigns-after-start',
    code: '    com.clevertap.react.CleverTapRnAPI.initReactNativeIntegration(this)',
    anchor: /super\.onCreate\(\)/,
    offset: 1,
  },
];

/** An iPhone hands the token for messages to the app itself: the campaign kit listens in, the chat has to be told. */
const iphoneStart: Insertion[] = [
  {
    name: 'campaign-and-chat-kits',
    code: 'import CleverTapSDK\nimport ZendeskSDKMessaging',
    anchor: /^import React$/m,
    offset: 1,
  },
  {
    name: 'campaigns-start',
    code: '    CleverTap.autoIntegrate()',
    anchor: /return super\.application\(application, didFinishLaunchingWithOptions/,
    offset: 0,
  },
  {
    name: 'chat-token',
    code: `  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    PushNotifications.updatePushNotificationToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }
`,
    anchor: /\/\/ Linking API/,
    offset: 0,
  },
];

/** What the kits for campaigns and chat need in the native projects; neither brings a plugin of its own. */
export const withNativeKits: ConfigPlugin<{ account: string; token: string }> = (
  config,
  { account, token },
) => {
  config = withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const { addMetaDataItemToMainApplication: add } = AndroidConfig.Manifest;
    add(application, 'CLEVERTAP_ACCOUNT_ID', account);
    add(application, 'CLEVERTAP_TOKEN', token);
    // The attribution kit brings rules of its own about what a backup holds; ours, which keep keys out of it, hold.
    AndroidConfig.Manifest.ensureToolsAvailable(manifest.modResults);
    Object.assign(application.$, {
      'tools:replace': 'android:allowBackup,android:fullBackupContent,android:dataExtractionRules',
    });
    return manifest;
  });
  config = withMainApplication(config, (file) => {
    file.modResults.contents = insert(file.modResults.contents, androidStart);
    return file;
  });
  config = withInfoPlist(config, (plist) => {
    plist.modResults.CleverTapAccountID = account;
    plist.modResults.CleverTapToken = token;
    return plist;
  });
  return withAppDelegate(config, (file) => {
    file.modResults.contents = insert(file.modResults.contents, iphoneStart);
    return file;
  });
};
