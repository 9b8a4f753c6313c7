import { type ConfigPlugin, withAndroidStyles, withMainApplication } from 'expo/config-plugins';
import { addCode } from './addCode';

/**
 * Our screens are light. On a phone set to dark, Android would otherwise write white text into their white fields, and
 * draw a dark band behind its buttons below them.
 */
export const withLightAndroid: ConfigPlugin = (config) => {
  config = withAndroidStyles(config, (file) => {
    const theme = file.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no style AppTheme to make light.');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return file;
  });
  const delegate = 'androidx.appcompat.app.AppCompatDelegate';
  return addCode(config, withMainApplication, [
    {
      name: 'always-light',
      code: `    ${delegate}.setDefaultNightMode(${delegate}.MODE_NIGHT_NO)`,
      anchor: /super\.onCreate\(\)/,
      offset: 1,
    },
  ]);
};
