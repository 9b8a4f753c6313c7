/** Written "English | French", or in English alone where only customers in the USA read it. */
export const words = (text: string): { en: string; fr?: string } => {
  const [en = '', fr] = text.split(' | ');
  return fr ? { en, fr } : { en };
};
