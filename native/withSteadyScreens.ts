import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
} from 'expo/config-plugins';
import { addCode } from './addCode';

/**
 * What Expo's manifest leaves out. For a change of the phone that isn't named there, Android builds our only activity anew
 * and so closes an open product.
 */
const changes =
  'locale|layoutDirection|grammaticalGender|density|fontScale|fontWeightAdjustment|colorMode|navigation|touchscreen|mcc|mnc';

/** React Native tells an open modal its new size only when its pixels change, and a new display size changes none. */
const remeasure = `  override fun onConfigurationChanged(newConfig: android.content.res.Configuration) {
    super.onConfigurationChanged(newConfig)
    window.decorView.post { remeasureModals(window.decorView) }
  }

  private fun remeasureModals(view: android.view.View) {
    if (view !is android.view.ViewGroup) return
    val modal = view.getChildAt(0)?.parent as? com.facebook.react.views.modal.ReactModalHostView.DialogRootViewGroup
    modal?.updateState(modal.width, modal.height)
    for (index in 0 until view.childCount) remeasureModals(view.getChildAt(index))
  }
`;

/** On Android, what is open stays open when the customer changes the phone's language, font size or display size. */
export const withSteadyScreens: ConfigPlugin = (config) => {
  config = withAndroidManifest(config, (manifest) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const all = `${activity['android:configChanges']}|${changes}`.split('|');
    activity['android:configChanges'] = [...new Set(all)].join('|');
    return manifest;
  });
  return addCode(config, withMainActivity, [
    {
      name: 'remeasure-modals',
      code: remeasure,
      anchor: /override fun onCreate\(savedInstanceState: Bundle\?\)/,
      offset: 0,
    },
  ]);
};
