/** Checks the length only; the server checks the rest. */
export const validatePassword = (password: string) => password.length > 7;
