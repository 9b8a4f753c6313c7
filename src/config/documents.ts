import { read, serverAddress } from './buildSetting';
import { settings } from './settings';

/** A policy wording's address. Trial builds may leave it out; the app then opens the one that the server names. */
const wording = (name: string, value: string | undefined) =>
  read(name, value, '', { ...serverAddress, test: /^(https?:\/\/[^\s/]+\S*)?$/ }) || undefined;

/** Documents whose addresses don't come with the server's settings. */
export const documents = {
  visitorsWording: {
    en: wording('VISITORS_WORDING_EN', process.env.EXPO_PUBLIC_VISITORS_WORDING_EN),
    fr: wording('VISITORS_WORDING_FR', process.env.EXPO_PUBLIC_VISITORS_WORDING_FR),
  },
  superVisaWording: {
    en: wording('SUPER_VISA_WORDING_EN', process.env.EXPO_PUBLIC_SUPER_VISA_WORDING_EN),
    fr: wording('SUPER_VISA_WORDING_FR', process.env.EXPO_PUBLIC_SUPER_VISA_WORDING_FR),
  },
  rentersFraudWarnings: read(
    'RENTERS_FRAUD_WARNINGS',
    process.env.EXPO_PUBLIC_RENTERS_FRAUD_WARNINGS,
    `${settings.apiUrl}/documents/renters-fraud-warnings.pdf`,
    serverAddress,
  ),
};
