export const long = 'Une réponse plutôt longue, comme le français en demande souvent';
export const nothing = () => undefined;
