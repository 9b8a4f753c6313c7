import { startUp } from './startUp';
import { connectivity } from '@/platform/connectivity';
import { server } from '@/services/http/fakeServer';
import { updateUserRecord } from '@/state/slices/user';
import { updateToken } from '@/state/slices/userAppInfo';
import { store } from '@/state/store';

jest.mock('@/presentation/theme/installFonts', () => ({ installFonts: async () => undefined }));

const user = { address: '1 Main Street', city: 'Austin', province: 'TX', country: 'US' };
const visitor = ['/settings/app', '/settings/localization'];
const customer = [
  '/card',
  '/device/info',
  '/property/list',
  '/settings/app',
  '/settings/global',
  '/settings/localization',
  '/settings/products/BOOST_PET',
  '/travellers',
  '/user/',
];

test.each([
  ['a visitor', null, 'Austin', true, visitor],
  ['a customer who never finished the profile', 'jwt', '', true, visitor],
  ['a customer', 'jwt', 'Austin', true, customer],
  ['a customer without a connection', 'jwt', 'Austin', false, []],
])('%s', async (_, token, city, isConnected, paths) => {
  store.dispatch(updateToken(token));
  store.dispatch(updateUserRecord({ ...store.getState().user, ...user, city }));
  jest.mocked(connectivity.isConnected).mockResolvedValueOnce(isConnected);
  const asked: string[] = [];
  const callers = new Set<unknown>();
  server.mockImplementation(({ url = '', authorization }) => {
    const path = url.replace(/\?.*/, '');
    asked.push(path);
    callers.add(authorization);
    // Two loads fail: neither the others nor the app wait for them.
    if (path === '/card') return 'none';
    if (path === '/travellers') return { status: 500, body: {} };
    if (path === '/user/') return { body: [{ id: 7, language: 'en', ...user }] };
    return { body: path === '/property/list' ? [] : {} };
  });

  await startUp();

  expect(asked.sort()).toEqual(paths);
  if (isConnected) expect([...callers]).toEqual([token ? `JWT ${token}` : undefined]);
  expect(store.getState().ui.isLoading).toBe(false);
  if (paths === customer) {
    expect(store.getState().settings.countryResidence).toBe('US');
    // What is on sale follows the country that came with the record.
    expect(store.getState().products.productLines[0]?.product_line_flows[0]?.id).toMatch(
      /^OCCIDENTAL/,
    );
  }
});
