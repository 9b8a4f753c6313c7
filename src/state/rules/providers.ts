import { getCountryResidence } from './countrySettings';
import { providerConfigOf } from '@/config/providers';
import { parseProviderDTOtoProvider } from '@/domain/providerRecords';

export const ProviderService = {
  retreive: async () => parseProviderDTOtoProvider(providerConfigOf(getCountryResidence())),
};
