/** The shortest of the rising lengths that covers the days asked for, or the longest when none does. */
export const getClosetHigherValueInArray = (lengths: readonly number[], days: number) =>
  lengths.find((length) => length >= days) ?? lengths.at(-1);

/** Four lengths to offer: one shorter than the chosen one where there is one, and longer ones. */
export const getPossibleUpsellOptions = (lengths: readonly number[], chosen: string) => {
  const position = lengths.indexOf(Number(chosen));
  if (position < 0) return [];
  const first = Math.max(0, Math.min(position - 1, lengths.length - 4));
  return lengths.slice(first, first + 4);
};
