const run = '[^<>()[\\]\\\\.,;:\\s@"]+';
const localPart = `(${run}(\\.${run})*|".+")`;
const addressNumber = '\\[\\d{1,3}(\\.\\d{1,3}){3}\\]';
const domain = '([a-z0-9-]+\\.)+[a-z]{2,}';

export const REGEX_EMAIL = new RegExp(`^${localPart}@(${addressNumber}|${domain})$`, 'i');

export const validateEmail = (email: string) => REGEX_EMAIL.test(email);

/** For a landlord's address: only letters, digits and ". _ % + -" before the "@". */
export const checkEmailFormat = (email: string) =>
  /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(email);
