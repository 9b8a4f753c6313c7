/*
 * Chooses the provider document by country of residence: exactly 'CA' gets Canada's, anything else
 * the USA's.
 */
import { providerConfigCanada } from './canada';
import { providerConfigUsa } from './usa';

export { providerConfigCanada, providerConfigUsa };

export const providerConfigOf = (countryResidence: string) =>
  countryResidence === 'CA' ? providerConfigCanada : providerConfigUsa;
