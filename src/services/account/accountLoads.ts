import { describeDevice, DeviceService } from '@/services/api/deviceService';
import { refreshTranslations } from '@/services/api/internationalizationService';
import { PaymentService } from '@/services/api/paymentService';
import { PetService } from '@/services/api/petService';
import { ProductService } from '@/services/api/productService';
import { SettingsService } from '@/services/api/settingsService';
import { TravellerService } from '@/services/api/travellerService';
import { UserService } from '@/services/api/userService';
import { silently } from '@/services/http/httpClient';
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

let latest = 0;
/** The numbers of the requests that brought what is stored. What the customer has changed has none. */
const requestOf = new WeakMap<object, number>();

/**
 * Stores a reply, unless the customer has changed the same records since the request, or the reply to a newer one is there: a
 * late reply mustn't undo that. Gives false if the customer's change has kept it out, and with it what others have changed.
 */
const refresh = async <Reply>(
  records: (state: RootState) => object,
  request: Promise<Reply>,
  keep: (reply: Reply) => unknown,
) => {
  const number = ++latest;
  const before = records(store.getState());
  const reply = await request;
  const stored = records(store.getState());
  const isOlder = stored === before || (requestOf.get(stored) ?? Infinity) < number;
  if (!isOlder) return requestOf.has(stored);
  const kept = keep(reply);
  requestOf.set(records(store.getState()), number);
  await kept;
  return true;
};

/** Product lines and providers come with the app. They follow the country that is settled when they are loaded. */
const loadWhatIsOnSale = async () => {
  dispatch(updateProductLines(await ProductService.productLine()));
  dispatch(updateProvider(await ProviderService.retreive()));
};

/** Loads of settings and account data into the store, by name. A load that fails rejects and leaves the store as it was. */
export const loads = {
  whatIsOnSale: loadWhatIsOnSale,
  device: async () => registerDevice(null),
  user: () =>
    refresh(
      (state) => state.user,
      UserService.retrieve(),
      (user) => {
        const { countryResidence } = store.getState().settings;
        dispatch(updateUserRecord(user));
        settleCountry(user.country);
        // Only then: what a product has loaded is kept there too, and the customer may have opened one by now.
        return (
          store.getState().settings.countryResidence !== countryResidence && loadWhatIsOnSale()
        );
      },
    ),
  appSettings: async () => dispatch(loadAppSettings(await SettingsService.app())),
  globalSettings: async () => dispatch(loadGlobalSettings(await SettingsService.global())),
  petSettings: async () => dispatch(updatePetsSettings(await PetService.retrieveSettings())),
  pets: () =>
    refresh(
      (state) => state.pet.petsOnAccount,
      PetService.retrieve(),
      (pets) => dispatch(updatePetsOnAccount(pets)),
    ),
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
  translations: refreshTranslations,
} satisfies Record<string, () => Promise<unknown>>;

export type LoadName = keyof typeof loads;

/** Runs the loads at the same time, and rejects at the first failure. */
const loadAll = (...names: LoadName[]) => Promise.all(names.map((name) => loads[name]()));

/** The lists on the customer's account. An agent can change them too, or the customer on another phone. */
const accountLists = ['travellers', 'pets', 'cards'] satisfies LoadName[];

/** What the signed-in area needs beside the customer's own record, and asks the agency for. */
export const accountLoads = ['globalSettings', 'petSettings', ...accountLists] satisfies LoadName[];

/** Ends every sign-in, before the customer's record is stored. */
export const loadAccount = () => loadAll('whatIsOnSale', ...accountLoads);

/** The same for a sign-up. Few new accounts have lists already: these come when they can, and hold nobody up. */
export const loadNewAccount = () => {
  silently(() => loadAll(...accountLists)).catch(() => undefined);
  return loadAll('whatIsOnSale', 'globalSettings', 'petSettings');
};

/**
 * Reads the account again, for what others have changed and purchases have cost. A failure stays silent. Never while the
 * customer is buying or waiting: a product keeps what it has found out about everybody beside their records.
 */
export const renewAccount = () => {
  const { products, payment, ui } = store.getState();
  if (products.productLineFlowSelected || payment.shoppingCart.id || ui.isLoading) return;
  silently(() => loadAll('user', ...accountLists))
    .then((kept) => kept.includes(false) && renewAccount())
    .catch(() => undefined);
};
