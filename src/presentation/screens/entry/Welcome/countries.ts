import type { IconName } from '@/presentation/assets/icons';

/** Each country is named in its own words, whatever language the app speaks. */
export const RESIDENCE_COUNTRY_CHOICES = [
  { key: 'CA', name: 'Canada', locale: 'en-CA', flag: 'flagca' },
  { key: 'US', name: 'United States', locale: 'en-US', flag: 'flagus' },
] as const satisfies { key: string; name: string; locale: string; flag: IconName }[];
