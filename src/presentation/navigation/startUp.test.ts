import { startUp } from './startUp';
import { productLinesOf } from '@/config/productLines';
import type { Traveller } from '@/domain/people';
import type { ProductLineConfig } from '@/domain/productLines';
import { sleep } from '@/domain/sleep';
import { connectivity } from '@/platform/connectivity';
import { server } from '@/services/http/fakeServer';
import { updateActiveLanguage, updateTranslations } from '@/state/slices/internationalization';
import { updateProductLines } from '@/state/slices/products';
import { updateCountryResidence } from '@/state/slices/settings';
import { updateTravellersOnAccount } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { updateToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';
// eslint-disable-next-line no-restricted-imports -- no component is rendered here
import { getCurrentLocale, strings } from '@/state/translation';

jest.mock('@/presentation/theme/installFonts', () => ({ installFonts: async () => {} }));

const address = { address: '1 Main Street', city: 'Toronto', province: 'ON' };
const marie = { id: 7, email: 'marie@example.com', birthday: '1985-04-12', ...address };

const start = (isConnected: boolean) => {
  jest.spyOn(connectivity, 'isConnected').mockResolvedValue(isConnected);
  return startUp();
};

beforeEach(() => {
  store.dispatch(updateToken('marie'));
  store.dispatch(updateUserRecord({ ...store.getState().user, ...marie }));
  store.dispatch(updateCountryResidence('CA'));
  store.dispatch(updateActiveLanguage('fr-CA'));
});

test('Offline, saved product lines give way to the built-in ones', async () => {
  store.dispatch(updateProductLines([{} as ProductLineConfig]));
  await start(false);
  expect(store.getState().products.productLines).toEqual(productLinesOf('CA'));
});

test.each([
  ['ended the app before the sign-in was complete', null, []],
  ['is signed in', 'marie', [{ id: 1 }]],
])('When the customer %s, the family saved with token %s is %j', async (_, token, family) => {
  store.dispatch(updateTravellersOnAccount([{ id: 1 } as Traveller]));
  store.dispatch(updateToken(token));
  await start(false);
  expect(store.getState().travellers.travellersOnAccount).toEqual(family);
});

test('A saved text that isn’t a string gives way to the built-in one', async () => {
  const translations = { 'button:continue': 5 as unknown as string };
  store.dispatch(updateTranslations({ 'fr-CA': { name: 'Français', translations } }));
  await start(false);
  expect(strings('button:continue')).toBe('Continuer');
});

test.each([
  ['US', 'US', 'en-US'],
  ['CA', 'CA', 'fr-CA'],
  [null, 'CA', 'fr-CA'],
])('A record with country %s makes it %s, in %s', async (country, settled, locale) => {
  server.mockImplementation(({ url = '' }) =>
    url.startsWith('/user/?') ? { body: [{ ...marie, country, language: 'en' }] } : 'none',
  );
  await start(true);
  expect([store.getState().settings.countryResidence, getCurrentLocale()]).toEqual([
    settled,
    locale,
  ]);
});

test('The app opens after eight seconds, and a later reply changes only what the customer hasn’t', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  server.mockImplementation(async ({ url = '' }) => {
    await answered;
    if (url.startsWith('/user/?')) return { body: [{ ...marie, city: 'Ottawa' }] };
    return { body: url.startsWith('/travellers?') ? [{ id: 2 }] : [] };
  });
  const opened = jest.fn();
  void start(true).then(opened);
  await jest.advanceTimersByTimeAsync(7900);
  expect(opened).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(100);
  expect(opened).toHaveBeenCalled();
  jest.useRealTimers();

  store.dispatch(updateUserRecord({ ...store.getState().user, city: 'Montréal' }));
  answer();
  await sleep(0);
  const { user, travellers } = store.getState();
  expect([user.city, travellers.travellersOnAccount]).toEqual([
    'Montréal',
    [expect.objectContaining({ id: 2 })],
  ]);
});
