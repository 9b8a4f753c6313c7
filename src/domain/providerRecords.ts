/*
 * Turns the written provider configuration into the records that screens read: the document is
 * checked as a whole first, then the fields of two nested maps are renamed while their keys stay.
 */
import type {
  ProductGroupConfig,
  ProductGroupRecord,
  ProviderConfig,
  ProviderRecord,
  ProviderRecords,
} from './providers';

const mapValues = <Value, Result>(
  record: Record<string, Value>,
  change: (value: Value) => Result,
): Record<string, Result> =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

const readProductGroup = (group: ProductGroupConfig): ProductGroupRecord => ({
  productGroupName: group.product_group_name,
  iconName: group.icon_name,
  routeName: group.route_name,
  screen: group.screen,
});

type ProviderDocument = { version: number; provider?: ProviderConfig['provider'] | null };

/** Converts a provider document to camelCase records. If any provider is malformed the whole map is null, never partial. */
export const parseProviderDTOtoProvider = ({
  provider,
  version,
}: ProviderDocument): { provider: ProviderRecords | null; version: number } => {
  // Optional chaining makes a null entry fail the check instead of throwing. An empty provider map
  // passes, as there is no entry to fail, and gives an empty map, not null.
  const isWhole =
    provider && Object.values(provider).every((entry) => entry?.product_group instanceof Object);
  return {
    provider: isWhole
      ? mapValues(provider, ({ description, product_group }): ProviderRecord => ({
          description,
          productGroup: mapValues(product_group, readProductGroup),
        }))
      : null,
    version,
  };
};
