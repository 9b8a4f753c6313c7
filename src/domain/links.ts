const tabs = ['home', 'claims', 'my-policies', 'contact', 'profile'] as const;

/** Where a link leads in the app. */
export type LinkedPlace =
  { cart: number } | { tab: (typeof tabs)[number] } | { product: { line: string; flow: string } };

/** Parses the rest of a link, by its first segment. Undefined if it is malformed. */
const places: Record<string, (value: string) => LinkedPlace | undefined> = {
  'shopping-cart': (value) => {
    const cart = parseInt(value, 10);
    return cart > 0 && Number.isSafeInteger(cart) ? { cart } : undefined;
  },
  tab: (value) => {
    const tab = tabs.find((name) => name === value);
    return tab && { tab };
  },
  product: (value) => {
    const [line, flow, ...more] = value.split('/');
    return line?.trim() && flow?.trim() && more.length === 0
      ? { product: { line, flow } }
      : undefined;
  },
};

/** The app's own links name the place at once; on the web it can lie below other folders. */
const pattern = /^(?:velko:\/|(?!velko:).*?)\/(shopping-cart|tab|product)\/([^?#]*?)\/?(?:[?#]|$)/;

/** Mail programs and campaigns write "%2B" for "+". */
const decoded = (value: string) => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};

/** Reads "velko://tab/claims" and web links that end alike, such as "https://host/fr/tab/claims". Others lead nowhere. */
export const readLink = (link?: string | null) => {
  const [, path = '', value = ''] = pattern.exec(link ?? '') ?? [];
  return path ? places[path]?.(decoded(value)) : undefined;
};
