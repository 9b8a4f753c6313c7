export type CardFields = { number: string; expiry: string; code: string };

const digits = (text: string) => text.replace(/\D/g, '');

/** The check digit: every second digit from the right counts twice, and the digits of all results add up to tens. */
const hasCheckDigit = (number: string) =>
  [...number].reverse().reduce((sum, digit, place) => {
    const value = Number(digit) * (place % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0) %
    10 ===
  0;

/** The card as the agency's server takes it; nothing while a field is incomplete or can't be right. */
export const readCard = (fields: CardFields, now = new Date()) => {
  const number = digits(fields.number);
  const [, month, year] = /^(\d\d)(?:20)?(\d\d)$/.exec(digits(fields.expiry)) ?? [];
  const code = digits(fields.code);
  const codeLength = /^3[47]/.test(number) ? 4 : 3;

  const expMonth = Number(month);
  const expYear = 2000 + Number(year);
  const isValid =
    number.length >= 12 &&
    number.length <= 19 &&
    hasCheckDigit(number) &&
    expMonth >= 1 &&
    expMonth <= 12 &&
    new Date(expYear, expMonth) > now &&
    code.length === codeLength;
  return isValid ? { number, exp_month: expMonth, exp_year: expYear, cvc: code } : undefined;
};
