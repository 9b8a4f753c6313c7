import { digitsOf } from './phoneNumbers';

/** Puts the dashes of "123-45-6789" while a number is typed, and takes them away while it is deleted. */
export const maskSNN = (previous: { value: string }, text: string) => {
  const digits = digitsOf(text);
  if (digits.length <= digitsOf(previous.value).length || digits.length < 3) return digits;
  return digits.length > 4
    ? `${digits.slice(0, 3)}-${digits.slice(3, 5)}-${digits.slice(5, 9)}`
    : `${digits.slice(0, 3)}-${digits.slice(3)}`;
};
