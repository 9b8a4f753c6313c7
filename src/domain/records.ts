/** Whether a value from outside the app (a reply, saved data) is a plain object. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The app sends a `meta` back to the server exactly as it came, so nothing inside one is changed. */
const isOpaque = (name: string) => name === 'meta';

/** Removes `null` from every list inside freshly parsed JSON. Changes the value in place, since replies can be large. */
export const dropNullEntries = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(dropNullEntries);
  if (!isRecord(value)) return value;
  for (const name in value) {
    const field = value[name];
    if (typeof field === 'object' && !isOpaque(name)) value[name] = dropNullEntries(field);
  }
  return value;
};

/** Returns a copy without the fields that are `null`, at any depth, except those named in `kept`. */
export const withoutNullFields = <Value>(value: Value, kept: readonly string[]): Value => {
  if (Array.isArray(value)) return value.map((entry) => withoutNullFields(entry, kept)) as Value;
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name, field]) => field !== null || isOpaque(name) || kept.includes(name))
      .map(([name, field]) => [name, isOpaque(name) ? field : withoutNullFields(field, kept)]),
  ) as Value;
};
