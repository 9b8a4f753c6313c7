/** How a shown number or address is changed before it is dialled or written to. */
export const dialRules = {
  unchanged: (text: string) => text,
  firstHyphenRemoved: (text: string) => text.replace('-', ''),
  /** A hyphen with a space after it only marks where a long text may wrap. */
  lineBreaksRemoved: (text: string) => text.replaceAll('- ', ''),
};

export type DialRule = keyof typeof dialRules;
