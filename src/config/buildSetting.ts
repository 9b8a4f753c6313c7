/**
 * Reads one setting of the build. Defaults are for trying the app out against the server in `server/`; a staging or
 * production build must name every setting (see `.env.example`), so that none of them goes out with a trial value.
 */
type Form = { test: Pick<RegExp, 'test'>; like: string };

const anyText: Form = { test: /\S/, like: 'a text' };
export const webAddress: Form = {
  test: /^https?:\/\/[^\s/]+\S*$/,
  like: 'an address that begins with http:// or https://',
};
/** A browser build may be served by the agency's server itself: then a path on the same host will do. */
export const serverAddress: Form = { ...webAddress, test: /^(https?:\/\/[^\s/]+\S*|\/\S*)$/ };
export const phoneNumber: Form = { test: /^[+\d][\d\s().-]{2,}$/, like: 'a telephone number' };
export const emailAddress: Form = { test: /^[^\s@]+@[^\s@]+$/, like: 'an e-mail address' };

/** A missing or malformed setting. The build scripts print it as one line, without a stack trace. */
class SettingError extends Error {
  readonly name = 'SettingError';
}

/** Returns the value, or throws if it is malformed. `setting` is the full name of the environment variable. */
export const check = (setting: string, value: string, { test, like }: Form) => {
  if (!test.test(value)) throw new SettingError(`The setting ${setting} must be ${like}.`);
  return value;
};

export const environment = check(
  'EXPO_PUBLIC_ENVIRONMENT',
  process.env.EXPO_PUBLIC_ENVIRONMENT || 'trial',
  {
    test: /^(trial|staging|production)$/,
    like: 'trial, staging or production',
  },
) as 'trial' | 'staging' | 'production';

/** A build that talks to the agency's staging server and says so wherever it shows its version. */
export const isStaging = () => environment === 'staging';

/** A setting that only the build itself reads, so that the app doesn't carry it. */
export const readForBuild = (
  setting: string,
  value: string | undefined,
  forTrying: string,
  form: Form = anyText,
) => {
  if (!value && environment !== 'trial') {
    throw new SettingError(`The setting ${setting} is missing: a ${environment} build needs it.`);
  }
  return check(setting, value || forTrying, form);
};

/** `value` is written out as `process.env.EXPO_PUBLIC_<name>`, because Expo fills in only what it can read there. */
export const read = (name: string, value: string | undefined, forTrying: string, form?: Form) =>
  readForBuild(`EXPO_PUBLIC_${name}`, value, forTrying, form);
