export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The digits of a typed or pasted number, without the country's 1: "+1 (604) 555-0199" gives "6045550199". */
export const readPhone = (typed: string) => digitsOf(typed).replace(/^1(?=\d{10}$)/, '');

/** Ten digits. No area code begins with 1: there it is the country's, and a digit is still to come. */
export const isWholePhone = (phone: string) => /^[^1]\d{9}$/.test(readPhone(phone));

export const isTooLongForPhone = (phone: string) => readPhone(phone).length > 10;

/** "4165550123" as "(416) 555-0123". What isn't whole yet stays as it is. */
export const formatPhoneNumber = (phone: string) =>
  isWholePhone(phone) ? readPhone(phone).replace(/(\d{3})(\d{3})(\d{4})/, '($1) $2-$3') : phone;
