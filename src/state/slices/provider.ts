import { namedSlice } from '@/state/slice';
import type { ProviderRecords } from '@/domain/providers';
import type { ProductSettings } from '@/domain/serverSettings';

type ProviderState = { provider: ProviderRecords | null; version: number };

const slice = namedSlice<ProviderState>('provider', { provider: null, version: 1 });

export const updateProvider = slice.on(
  'updateProvider',
  (_, { provider, version }: ProviderState) => ({ provider, version }),
);
export const updateProviderDataByProviderName = slice.on(
  'updateProviderDataByProviderName',
  ({ provider }, { providerName, data }: { providerName: string; data: ProductSettings }) => {
    const record = provider?.[providerName];
    if (record) record.data = data;
  },
);

export default slice.reducer;
