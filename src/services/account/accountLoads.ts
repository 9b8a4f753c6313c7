import { describeDevice, DeviceService } from '@/services/api/deviceService';
import { refreshTranslations } from '@/services/api/internationalizationService';
import { PaymentService } from '@/services/api/paymentService';
import { PetService } from '@/services/api/petService';
import { ProductService } from '@/services/api/productService';
import { SettingsService } from '@/services/api/settingsService';
import { TravellerService } from '@/services/api/travellerService';
import { UserService } from '@/services/api/userService';
import { ProviderService } from '@/state/rules/providers';
import {
  loadAppSettings,
  loadGlobalSettings,
  updateAppSettingsCountryResidence,
} from '@/state/slices/appSettings';
import { updatePaymentCreditCards } from '@/state/slices/payment';
import { updatePetsOnAccount, updatePetsSettings } from '@/state/slices/pet';
import { updateProductLines } from '@/state/slices/products';
import { updateProvider } from '@/state/slices/provider';
import { updateCountryResidence } from '@/state/slices/settings';
import { updateTravellersOnAccount } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';
import { getCurrentLocale, switchLanguage } from '@/state/translation';

const { dispatch } = store;

/**
 * Sets the country, and with it the locale: some texts, such as the terms, exist only in their country's locale. Without
 * a country the stored one stays. The language stays too, unless another is given or the country doesn't have it.
 */
export const settleCountry = (country?: string | null, language = getCurrentLocale()) => {
  const settled = country || store.getState().settings.countryResidence;
  if (!settled) return;
  dispatch(updateAppSettingsCountryResidence(settled));
  dispatch(updateCountryResidence(settled));
  switchLanguage(`${language.slice(0, 2)}-${settled}`);
};

let registering: Promise<unknown> = Promise.resolve();

/** Registers the device. Requests are queued, so that the newest push token reaches the server last. */
export const registerDevice = (pushToken: string | null) => {
  registering = registering
    .then(async () => DeviceService.saveDeviceInfo(await describeDevice(pushToken)))
    .catch(() => undefined);
};

/**
 * Loads of settings and account data into the store, by name. A load that fails rejects and leaves the store as it was.
 * Product lines and providers come with the app and follow the country that is settled when they are loaded.
 */
export const loads = {
  device: async () => registerDevice(null),
  user: async () => {
    const user = await UserService.retrieve();
    dispatch(updateUserRecord(user));
    settleCountry(user.country);
  },
  appSettings: async () => dispatch(loadAppSettings(await SettingsService.app())),
  globalSettings: async () => dispatch(loadGlobalSettings(await SettingsService.global())),
  pets: async () => {
    const pets = await PetService.retrieve();
    const settings = await PetService.retrieveSettings();
    dispatch(updatePetsOnAccount(pets));
    dispatch(updatePetsSettings(settings));
  },
  petSettings: async () => dispatch(updatePetsSettings(await PetService.retrieveSettings())),
  cards: async () => dispatch(updatePaymentCreditCards(await PaymentService.retriveCreditCard())),
  travellers: async () => dispatch(updateTravellersOnAccount(await TravellerService.retrive())),
  productLines: async () => dispatch(updateProductLines(await ProductService.productLine())),
  translations: refreshTranslations,
  providers: async () => dispatch(updateProvider(await ProviderService.retreive())),
} satisfies Record<string, () => Promise<unknown>>;

export type LoadName = keyof typeof loads;

/** Runs the loads one after the other and rejects at the first failure. */
export const loadInOrder = async (...names: LoadName[]) => {
  for (const name of names) await loads[name]();
};
