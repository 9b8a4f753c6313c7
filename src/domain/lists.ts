export const groupBy = <Item extends object>(list: readonly Item[], field: keyof Item) => {
  const groups: Record<string, Item[]> = {};
  for (const item of list) (groups[String(item[field])] ??= []).push(item);
  return groups;
};

/** Waits until all have ended, whether they worked or failed. */
export const waitForAll = (work: readonly Promise<unknown>[]) =>
  Promise.all(work.map((one) => one.catch(() => undefined)));

/** A copy with its keys in ascending order. */
export const sortObject = <Value>(record: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(Object.entries(record).sort(([one], [other]) => (one < other ? -1 : 1)));
