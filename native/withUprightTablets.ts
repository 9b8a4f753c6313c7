import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Android 16 turns every app on a tablet, whatever its orientation, unless it asks for the old way. Ours stays upright. */
export const withUprightTablets: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const property = {
      'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
      'android:value': 'true',
    };
    Object.assign(application, { property: [{ $: property }] });
    return manifest;
  });
