import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { settings } from './src/config/settings';

const googleUrlScheme = settings.googleClientIdIos.split('.').reverse().join('.');

const config: ExpoConfig = {
  name: 'Velko',
  slug: 'velko',
  scheme: 'velko',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
};
void googleUrlScheme;
export default config;
