import { createPersistor, persistConfig } from './persistence';
import { updateMetaData } from './slices/internationalization';
import { updateActivePolicies } from './slices/policies';
import { updateInputCard, updateInputCvc, updateTotalPrice } from './slices/payment';
import { updateToken } from './slices/userAppInfo';
import { updateIsLoading } from './slices/ui';
import { updateUserRecord } from './slices/user';
import { createStore } from './store';
import { storage } from '@/platform/storage';

const ownEntry = `${persistConfig.key}:policies`;
const start = () => {
  const store = createStore();
  return { store, persistor: createPersistor(store) };
};

beforeEach(() => {
  jest.useFakeTimers();
  storage.remove(persistConfig.key);
  storage.remove(ownEntry);
});
afterEach(() => jest.restoreAllMocks());

test('the next start knows what was saved, but never a card', () => {
  const { store, persistor } = start();
  const { user } = store.getState();
  store.dispatch(updateUserRecord({ ...user, id: 17, firstName: 'Ana' }));
  store.dispatch(updateInputCard('4242 4242'));
  store.dispatch(updateInputCvc('987'));
  store.dispatch(updateTotalPrice(12));
  store.dispatch(updateIsLoading(true));
  persistor.flush();

  expect(storage.read(persistConfig.key)).not.toMatch(/4242|987/);
  const next = createStore().getState();
  expect(next.user).toMatchObject({ id: 17, firstName: 'Ana' });
  expect(next.payment).toMatchObject({ totalPrice: 12, inputCard: '', inputCvc: '' });
  expect(next.ui.isLoading).toBe(false);
});

test('what the server numbers or lists in its own way comes back as it was', () => {
  const { store, persistor } = start();
  const { user } = store.getState();
  const own = { branch_id: 3, activeCoverages: { IA: ['ADD'] }, eligibleProducts: [] };
  store.dispatch(updateUserRecord({ ...user, ...own }));
  store.dispatch(updateMetaData({ md5: 'a', version: '12' as never, created: '' }));
  persistor.flush();
  const next = createStore().getState();
  expect(next.user).toMatchObject(own);
  expect(next.internationalization.meta.version).toBe('12');
});

test.each([
  ['no entry', undefined],
  ['half an entry', '{"user":{"firstName":'],
  ['something else', '[1]'],
])('%s starts the app as new', (_, entry) => {
  const fresh = createStore().getState();
  if (entry) storage.write(persistConfig.key, entry);
  expect(createStore().getState()).toEqual(fresh);
});

test('a missing or wrong field gets its first value, and the rest is kept', () => {
  const entry = {
    user: { firstName: 'Ana', creditBalance: 'much' },
    payment: { creditCards: {}, totalPrice: 12 },
    travellers: null,
    userAppInfo: { token: 'jwt' },
    answers: { code: {} },
    // Never saved, but by an older version.
    appSettings: { products: { IA: { products: [] } }, firstLoad: false },
  };
  storage.write(persistConfig.key, JSON.stringify(entry));
  const state = createStore().getState();
  expect(state.user).toMatchObject({ firstName: 'Ana', lastName: '', creditBalance: 0 });
  expect(state.payment).toMatchObject({ creditCards: [], totalPrice: 12 });
  expect(state.travellers.travellersOnAccount).toEqual([]);
  expect(state.userAppInfo).toMatchObject({ token: 'jwt', signUpComplete: false });
  expect(state.answers.code).toBeNull();
  expect(state.appSettings).toMatchObject({ products: {}, firstLoad: false });
  expect(state.appSettings.products.IA).toBeUndefined();
});

test.each([null, 5, '', 'Kanada'])('%j for a country: the profile knows it', (countryResidence) => {
  const entry = { settings: { countryResidence }, user: { country: 'CA' } };
  storage.write(persistConfig.key, JSON.stringify(entry));
  expect(createStore().getState().settings.countryResidence).toBe('CA');
});

test('changes are written together, at most twice a second, and only when something is to be saved', () => {
  const { store } = start();
  const write = jest.spyOn(storage, 'write');
  store.dispatch(updateIsLoading(true));
  jest.advanceTimersByTime(1000);
  expect(write).not.toHaveBeenCalled();
  for (let price = 1; price <= 20; price++) {
    store.dispatch(updateTotalPrice(price));
    jest.advanceTimersByTime(50);
  }
  expect(write).toHaveBeenCalledTimes(2);
});

test('a large slice is written alone, and nothing of it stays once it is small again', () => {
  const policies = [
    { id: 1, reference_number: 'R1', provider: 'IA', description: 'x'.repeat(60_000) },
  ];
  const first = start();
  first.store.dispatch(updateActivePolicies(policies));
  first.persistor.flush();

  const { store, persistor } = start();
  expect(store.getState().policies.activePolicies).toEqual(policies);
  const write = jest.spyOn(storage, 'write');
  store.dispatch(updateToken('jwt'));
  persistor.flush();
  expect(write.mock.calls.map(([key]) => key)).toEqual([persistConfig.key]);
  expect(createStore().getState().policies.activePolicies).toEqual(policies);

  store.dispatch(updateActivePolicies([]));
  persistor.flush();
  expect(storage.read(ownEntry)).toBeUndefined();
  expect(createStore().getState().policies.activePolicies).toEqual([]);
});

test('null entries of a saved list are skipped', () => {
  storage.write(persistConfig.key, '{"payment":{"creditCards":[null,{"id":1}]}}');
  expect(createStore().getState().payment.creditCards).toEqual([{ id: 1 }]);
});
