import { store } from '@/state/store';
import { COUNTRY_AVAILABILITY } from '@/config/countries';

/** "CA" or "US"; empty before a country was chosen. */
export const getCountryResidence = () => store.getState().settings.countryResidence;

export const getCurrentCountrySettings = () => {
  const residence = getCountryResidence();
  return COUNTRY_AVAILABILITY.find(({ key }) => key === residence);
};

const travelInsurerSettings = () =>
  store.getState().appSettings.global.TRAVEL_INSURANCE?.[
    getCurrentCountrySettings()?.provider ?? ''
  ];

/** Whether the server has said where the travel insurer sells. */
export const areAvailableStatesKnown = () =>
  Array.isArray(travelInsurerSettings()?.regions_enabled);
/** Provinces or states where the travel insurer sells; none until the server has said so. */
export const getAvailableStates = () => travelInsurerSettings()?.regions_enabled ?? [];
export const getAvailableUSPolicyCoverage = () => travelInsurerSettings()?.policy?.coverages ?? [];

export const checkProvinceStateAvailability = (provinceOrState: string) =>
  getAvailableStates().includes(provinceOrState);
