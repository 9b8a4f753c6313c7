import { type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** Our screens are light. On a phone set to dark, Android would otherwise write white text into their white fields. */
export const withLightAndroid: ConfigPlugin = (config) =>
  withAndroidStyles(config, (file) => {
    const theme = file.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no style AppTheme to make light.');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return file;
  });
