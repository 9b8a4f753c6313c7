import { describeDevice, DeviceService } from '@/services/api/deviceService';
import { refreshTranslations } from '@/services/api/internationalizationService';
import { PaymentService } from '@/services/api/paymentService';
import { PetService } from '@/services/api/petService';
import { ProductService } from '@/services/api/productService';
import { SettingsService } from '@/services/api/settingsService';
import { TravellerService } from '@/services/api/travellerService';
import { UserService } from '@/services/api/userService';
import { getSessionSignal } from '@/services/http/session';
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
import { store, type RootState } from '@/state/store';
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

/**
 * Registers the device. Requests are queued, so that the newest push token reaches the server last. One whose customer has
 * signed out meanwhile is dropped.
 */
export const registerDevice = (pushToken: string | null) => {
  const session = getSessionSignal();
  registering = registering
    .then(async () => {
      const info = await describeDevice(pushToken);
      if (!session.aborted) await DeviceService.saveDeviceInfo(info);
    })
    .catch(() => undefined);
};

/** Stores a reply, unless the customer has changed the same records since the request: a late reply mustn't undo that. */
const refresh = async <Reply>(
  records: (state: RootState) => unknown,
  request: Promise<Reply>,
  keep: (reply: Reply) => void,
) => {
  const before = records(store.getState());
  const reply = await request;
  if (records(store.getState()) === before) keep(reply);
};

const loadPetSettings = async () =>
  dispatch(updatePetsSettings(await PetService.retrieveSettings()));

/**
 * Loads of settings and account data into the store, by name. A load that fails rejects and leaves the store as it was.
 * Product lines and providers come with the app and follow the country that is settled when they are loaded.
 */
export const loads = {
  device: async () => registerDevice(null),
  user: () =>
    refresh(
      (state) => state.user,
      UserService.retrieve(),
      (user) => {
        dispatch(updateUserRecord(user));
        settleCountry(user.country);
      },
    ),
  appSettings: async () => dispatch(loadAppSettings(await SettingsService.app())),
  globalSettings: async () => dispatch(loadGlobalSettings(await SettingsService.global())),
  pets: () =>
    Promise.all([
      refresh(
        (state) => state.pet.petsOnAccount,
        PetService.retrieve(),
        (pets) => dispatch(updatePetsOnAccount(pets)),
      ),
      loadPetSettings(),
    ]),
  petSettings: loadPetSettings,
  cards: () =>
    refresh(
      (state) => state.payment.creditCards,
      PaymentService.retriveCreditCard(),
      (cards) => dispatch(updatePaymentCreditCards(cards)),
    ),
  travellers: () =>
    refresh(
      (state) => state.travellers.travellersOnAccount,
      TravellerService.retrive(),
      (travellers) => dispatch(updateTravellersOnAccount(travellers)),
    ),
  productLines: async () => dispatch(updateProductLines(await ProductService.productLine())),
  translations: refreshTranslations,
  providers: async () => dispatch(updateProvider(await ProviderService.retreive())),
} satisfies Record<string, () => Promise<unknown>>;

export type LoadName = keyof typeof loads;

/** Runs the loads at the same time, and rejects at the first failure. */
export const loadAll = (...names: LoadName[]) => Promise.all(names.map((name) => loads[name]()));
