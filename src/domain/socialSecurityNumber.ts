import { digitsOf } from './phoneNumbers';

const wholeLength = 9;

/**
 * Puts the dashes of "123-45-6789" while a number is typed, and takes them away while it is deleted. A whole number always
 * has them, also when one of its digits was replaced or another number pasted over it.
 */
export const maskSNN = (previous: { value: string }, text: string) => {
  const digits = digitsOf(text);
  const isDeleting = digits.length <= digitsOf(previous.value).length;
  if (digits.length < 3 || (isDeleting && digits.length < wholeLength)) return digits;
  return digits.length > 4
    ? `${digits.slice(0, 3)}-${digits.slice(3, 5)}-${digits.slice(5)}`
    : `${digits.slice(0, 3)}-${digits.slice(3)}`;
};
