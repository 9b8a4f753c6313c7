import type { ProductDocument, ProductSettings } from './serverSettings';
import type { LocalizedText } from './texts';

/** A document as the viewer takes it. Without an address there is nothing to show. */
export type DocumentSource = { uri?: string; cache?: boolean };

/**
 * The address of a document that the settings name by language, or for each plan. Empty where there is none for this
 * one, undefined where the settings know no such documents.
 */
export const pickDocument = (
  documents: LocalizedText | ProductDocument[] | undefined,
  language: keyof LocalizedText,
  product = '',
) => {
  if (!Array.isArray(documents)) return documents && (documents[language] ?? '');
  // A later entry replaces an earlier one of the same plan.
  return documents.filter((entry) => entry.product === product).at(-1)?.lang.en ?? '';
};

/** What an insurer says about a plan to people of one province or state. */
export const regionalDocuments = (
  { products }: ProductSettings,
  planCode: string,
  region: string | undefined,
): LocalizedText | undefined =>
  Array.isArray(products)
    ? (products
        .find(({ code }) => code === planCode)
        ?.regions?.find((entry) => entry.region === region)?.documents ?? {})
    : undefined;
