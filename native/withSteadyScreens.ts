import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withMainActivity,
} from 'expo/config-plugins';
import { addCode } from './addCode';

/** Changes of the phone's settings for which Android would build our only activity anew, and so close an open product. */
const settings = ['locale', 'layoutDirection', 'fontScale', 'density'];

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
    const handled = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...handled, ...settings])].join('|');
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
