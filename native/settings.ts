import { existsSync } from 'node:fs';

/** Whoever starts a build with a setting missing or wrong reads one line that names it. */
const orStop = <Result>(load: () => Result): Result => {
  try {
    return load();
  } catch (error) {
    if (!(error instanceof Error && error.name === 'SettingError')) throw error;
    process.stderr.write(`${error.message}\n`);
    process.exit(1);
  }
};

const file = {
  test: { test: (path: string) => existsSync(path) },
  like: 'the path of a file that exists',
};
const appId = {
  test: /^[a-z]\w*(\.[a-z]\w*)+$/i,
  like: 'an id such as com.velko.app: letters, digits and dots',
};
const buildNumber = { test: /^[1-9]\d{0,8}$/, like: 'a whole number above 0' };
const version = { test: /^\d+\.\d+\.\d+$/, like: 'three numbers such as 1.4.0' };
const googleClientId = {
  test: /^[\w-]+\.apps\.googleusercontent\.com$/,
  like: 'a client id that ends in .apps.googleusercontent.com',
};

/** Everything that the build needs to know. What only the app reads is checked too, so that a wrong one stops the build. */
export const { app, build, environment } = orStop(() => {
  const { check, environment, readForBuild } =
    require('../src/config/buildSetting') as typeof import('../src/config/buildSetting');
  const { settings } = require('../src/config/settings') as typeof import('../src/config/settings');
  require('../src/config/contacts');
  require('../src/config/documents');

  check('EXPO_PUBLIC_GOOGLE_CLIENT_ID_IOS', settings.googleClientIdIos, googleClientId);
  return {
    environment,
    app: settings,
    build: {
      appId: readForBuild('APP_ID', process.env.APP_ID, 'com.velko.trial', appId),
      version: readForBuild('APP_VERSION', process.env.APP_VERSION, '1.0.0', version),
      number: readForBuild('BUILD_NUMBER', process.env.BUILD_NUMBER, '2000', buildNumber),
      firebaseAndroid: readForBuild(
        'GOOGLE_SERVICES_JSON',
        process.env.GOOGLE_SERVICES_JSON,
        './native/firebase/google-services.json',
        file,
      ),
      firebaseIos: readForBuild(
        'GOOGLE_SERVICE_INFO_PLIST',
        process.env.GOOGLE_SERVICE_INFO_PLIST,
        './native/firebase/GoogleService-Info.plist',
        file,
      ),
    },
  };
});
