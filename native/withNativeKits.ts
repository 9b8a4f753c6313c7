import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
  withPodfile,
  withProjectBuildGradle,
} from 'expo/config-plugins';
import { addCode, type Insertion } from './addCode';

/** The campaign kit must see the app start, which is before any of our code runs. */
const androidStart: Insertion[] = [
  {
    // The kit shows any page that a start brings along as a "preview", even if another app on the phone started ours and
    // the page is a false sign-in. So previews are dropped before the kit sees them; a campaign's own messages have none.
    name: 'no-outside-pages',
    code: `    registerActivityLifecycleCallbacks(object : ActivityLifecycleCallbacks {
      override fun onActivityCreated(activity: android.app.Activity, state: android.os.Bundle?) {
        val previews = listOf("wzrk_inapp", "wzrk_inapp_type", "wzrk_inbox", "wzrk_adunit")
        try {
          previews.forEach { activity.intent?.removeExtra(it) }
        } catch (unreadable: RuntimeException) {
          activity.intent?.replaceExtras(null as android.os.Bundle?)
        }
      }
      override fun onActivityStarted(activity: android.app.Activity) {}
      override fun onActivityResumed(activity: android.app.Activity) {}
      override fun onActivityPaused(activity: android.app.Activity) {}
      override fun onActivityStopped(activity: android.app.Activity) {}
      override fun onActivitySaveInstanceState(activity: android.app.Activity, state: android.os.Bundle) {}
      override fun onActivityDestroyed(activity: android.app.Activity) {}
    })`,
    anchor: /super\.onCreate\(\)/,
    offset: 0,
  },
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
    anchor: /^import React$/,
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

/**
 * The chat's package asks for an old version of it, whose window lies under the keyboard and the system bars of Android 15
 * and later. The package was written for version 2. Its last ones for Android are built with Kotlin 2.3, which React
 * Native's 2.1 can't read.
 */
const chatVersions: Record<'android' | 'ios', Insertion[]> = {
  android: [
    {
      name: 'chat-version',
      code: "ext.zendeskSdkVersion = '2.37.0'",
      anchor: /^allprojects/,
      offset: 0,
    },
  ],
  ios: [
    { name: 'chat-version', code: "$ZendeskSDKVersion = '2.39.0'", anchor: /^target /, offset: 0 },
  ],
};

/** Kits use classes that Android 7 doesn't have, such as those for dates: the build brings them along. */
const laterClasses: Insertion[] = [
  {
    name: 'later-classes',
    code: '    compileOptions { coreLibraryDesugaringEnabled true }',
    anchor: /^android \{/,
    offset: 1,
  },
  {
    name: 'later-classes-library',
    code: "    coreLibraryDesugaring('com.android.tools:desugar_jdk_libs:2.1.5')",
    anchor: /^dependencies \{/,
    offset: 1,
  },
];

/** What the kits for campaigns and chat need in the native projects; neither brings a plugin of its own. */
export const withNativeKits: ConfigPlugin<{ account: string; token: string }> = (
  config,
  { account, token },
) => {
  config = addCode(config, withProjectBuildGradle, chatVersions.android);
  config = addCode(config, withPodfile, chatVersions.ios);
  config = addCode(config, withAppBuildGradle, laterClasses);
  config = addCode(config, withMainApplication, androidStart);
  config = addCode(config, withAppDelegate, iphoneStart);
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
  return withInfoPlist(config, (plist) => {
    plist.modResults.CleverTapAccountID = account;
    plist.modResults.CleverTapToken = token;
    return plist;
  });
};
