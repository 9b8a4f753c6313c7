/** Here only the length counts; what else makes a good password is up to the agency. */
export const validatePassword = (password: string) => password.length > 7;
