/** Area, exchange and line of a North American number. */
export const REGEX_PHONE_NUMBER = /(\d{3})(\d{3})(\d{4})/;
