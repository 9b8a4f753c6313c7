import { combineReducers, configureStore, createAction } from '@reduxjs/toolkit';
import { createPersistor, readSavedState } from './persistence';
import answers from './slices/answers';
import apiResponse from './slices/apiResponse';
import { appSettingsReducers } from './slices/appSettings';
import internationalization, { updateActiveLanguage } from './slices/internationalization';
import { newPolicyReducers } from './slices/newPolicy';
import payment from './slices/payment';
import pet from './slices/pet';
import { policiesReducers } from './slices/policies';
import policy from './slices/policy';
import products from './slices/products';
import provider from './slices/provider';
import { questionnaireReducers } from './slices/questionnaire';
import { renterReducers } from './slices/renter';
import settings from './slices/settings';
import signUp from './slices/signUp';
import travellers from './slices/travellers';
import ui from './slices/ui';
import user from './slices/user';
import userAppInfo from './slices/userAppInfo';
import { COUNTRY_AVAILABILITY } from '@/config/countries';

export const reducers = combineReducers({
  internationalization,
  settings,
  ui,
  userAppInfo,
  user,
  signUp,
  products,
  travellers,
  payment,
  pet,
  provider,
  answers,
  policy,
  apiResponse,
  questionnaire: questionnaireReducers,
  newPolicy: newPolicyReducers,
  appSettings: appSettingsReducers,
  policies: policiesReducers,
  renter: renterReducers,
});

export type RootState = ReturnType<typeof reducers>;

/** Forgets the saved copies of what the next start loads again. The sign-in, the country and the language stay. */
export const dropCaches = createAction('dropCaches');

/** Resets everything that belongs to the customer, also what they left half done. */
export const forgetCustomer = createAction('forgetCustomer');

/** Lists what stays rather than what goes, so that a slice added later can't leak to the next customer. */
const withoutCustomer = (state: RootState): RootState => {
  const { internationalization, settings, appSettings, provider } = state;
  const { toastActive, toastMessage, toastStatus, loadingHolds } = state.ui;
  const fresh = reducers(undefined, forgetCustomer());
  return {
    ...fresh,
    internationalization,
    settings,
    appSettings,
    provider,
    products: { ...fresh.products, productLines: state.products.productLines },
    // Only ids, which no screen shows. The next flow starts with an empty cart.
    payment: { ...fresh.payment, shoppingCart: state.payment.shoppingCart },
    pet: { ...fresh.pet, petSettings: state.pet.petSettings },
    ui: {
      ...fresh.ui,
      toastActive,
      toastMessage,
      toastStatus,
      // Without a hold, the screen that would have ended the loading has gone.
      isLoading: loadingHolds > 0,
      loadingHolds,
    },
    userAppInfo: {
      ...fresh.userAppInfo,
      pushNotification: state.userAppInfo.pushNotification,
      geolocation: { latitude: null, longitude: null },
    },
  };
};

const rootReducer: typeof reducers = (state, action) => {
  if (forgetCustomer.match(action)) return withoutCustomer(reducers(state, action));
  if (!dropCaches.match(action)) return reducers(state, action);
  const { user, userAppInfo, settings, internationalization } = reducers(state, action);
  const fresh = reducers({ user, userAppInfo, settings }, action);
  return reducers(fresh, updateActiveLanguage(internationalization.languages.activeLanguage));
};

/** What the phone remembers. Should the chosen country be unreadable, the customer's profile knows it as well. */
const rememberedState = (): RootState => {
  const saved = readSavedState(reducers(undefined, { type: 'start' }));
  const countryResidence = [saved.settings.countryResidence, saved.user.country].find((country) =>
    COUNTRY_AVAILABILITY.some(({ key }) => key === country),
  );
  return { ...saved, settings: { ...saved.settings, countryResidence: countryResidence ?? '' } };
};

export const createStore = () =>
  configureStore({
    reducer: rootReducer,
    preloadedState: rememberedState(),
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });

/** Storage is read synchronously, so the first render already has the saved state. */
export const store = createStore();
export const persistor = createPersistor(store);

export type AppDispatch = typeof store.dispatch;
