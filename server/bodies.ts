export const text = { type: 'string', minLength: 1 };

export const record = (properties: Record<string, object>) => ({
  type: 'object',
  required: Object.keys(properties),
  properties,
});

/** Routes that need these fields in what they're sent; others are let through. */
export const bodyWith = (properties: Record<string, object>) => ({
  schema: { body: record(properties) },
});
