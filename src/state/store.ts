import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { createPersistor, readSavedState } from './persistence';
import internationalization from './slices/internationalization';
import products from './slices/products';
import settings from './slices/settings';
import ui from './slices/ui';
import userAppInfo from './slices/userAppInfo';

export const reducers = combineReducers({
  internationalization,
  settings,
  ui,
  userAppInfo,
  products,
});

export type RootState = ReturnType<typeof reducers>;

export const createStore = () =>
  configureStore({
    reducer: reducers,
    preloadedState: readSavedState(reducers(undefined, { type: 'start' })),
    middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
  });

/** Storage is read at once, so the first screen already stands on what the app remembers. */
export const store = createStore();
export const persistor = createPersistor(store);

export type AppDispatch = typeof store.dispatch;
