/** Area, exchange and line of a North American number. */
export const REGEX_PHONE_NUMBER = /(\d{3})(\d{3})(\d{4})/;

/** "4165550123" as "(416) 555-0123". What isn't whole yet stays as it is. */
export const formatPhoneNumber = (phone: string) => phone.replace(REGEX_PHONE_NUMBER, '($1) $2-$3');

/** The length of "(416) 555-0123". */
export const wholePhoneLength = 14;

export const digitsOf = (text: string) => text.replace(/\D/g, '');
