/**
 * Reads one setting of the build. Defaults are for trying the app out against the server in `server/`; a staging or
 * production build must name every setting (see `.env.example`), so that none of them goes out with a trial value.
 */
type Form = { test: RegExp; like: string };

export const anyText: Form = { test: /\S/, like: 'a text' };
export const webAddress: Form = {
  test: /^https?:\/\/[^\s/]+\S*$/,
  like: 'an address that begins with http:// or https://',
};
export const phoneNumber: Form = { test: /^[+\d][\d\s().-]{2,}$/, like: 'a telephone number' };
export const emailAddress: Form = { test: /^[^\s@]+@[^\s@]+$/, like: 'an e-mail address' };

const check = (name: string, value: string, { test, like }: Form) => {
  if (!test.test(value)) throw new Error(`The setting EXPO_PUBLIC_${name} must be ${like}.`);
  return value;
};

export const environment = check('ENVIRONMENT', process.env.EXPO_PUBLIC_ENVIRONMENT || 'trial', {
  test: /^(trial|staging|production)$/,
  like: 'trial, staging or production',
}) as 'trial' | 'staging' | 'production';

/** `value` is written out as `process.env.EXPO_PUBLIC_<name>`, because Expo fills in only what it can read there. */
export const read = (
  name: string,
  value: string | undefined,
  forTrying: string,
  form: Form = anyText,
) => {
  if (!value && environment !== 'trial') {
    throw new Error(`The setting EXPO_PUBLIC_${name} is missing: a ${environment} build needs it.`);
  }
  return check(name, value || forTrying, form);
};
