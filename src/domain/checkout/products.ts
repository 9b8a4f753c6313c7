import type { ProviderRecords } from '@/domain/providers';

export type Providers = ProviderRecords | null;

export const productGroupOf = (providers: Providers, providerId: string, groupId: string) =>
  providers?.[providerId]?.productGroup[groupId];

/** What the app doesn't know is called as the server calls it. */
export const productNameOf = (providers: Providers, providerId: string, groupId: string) =>
  productGroupOf(providers, providerId, groupId)?.productGroupName || groupId;

/** Nothing where the provider is known but has no picture for the group. */
export const productIconOf = (providers: Providers, providerId: string, groupId?: string) =>
  providers?.[providerId] && groupId
    ? productGroupOf(providers, providerId, groupId)?.iconName
    : 'empty';
