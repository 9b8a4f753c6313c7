import { server } from './http/fakeServer';
import {
  googleMapsGeocode,
  googlePlaces,
  querySuggestedAddresses,
  readGeocodedAddress,
  removeDuplicateAddresses,
} from './places';

const queryOf = (call: number) => new URL(server.mock.calls[call]![0].url!).searchParams;

beforeEach(() => server.mockReset());

test('what is typed reaches the maps service whole, and nothing of the customer does', async () => {
  server.mockReturnValue({ body: { predictions: [{ description: '1 Rue A' }] } });
  expect(await querySuggestedAddresses('US', '#5 & 1+1 Rue é')).toEqual(['1 Rue A']);
  expect(queryOf(0).get('input')).toBe('#5 & 1+1 Rue é');
  expect([...queryOf(0).keys()]).toEqual('language location components types input key'.split(' '));
  expect(server.mock.calls[0]![0].authorization).toBeUndefined();
});

test.each([
  ['no connection', 'none' as const],
  ['something else than JSON', { body: '<html>' }],
])('%s: no suggestions, and no address', async (_, reply) => {
  server.mockReturnValue(reply);
  await expect(querySuggestedAddresses('CA', '1 Rue A')).rejects.toThrow();
  expect(await googleMapsGeocode({ address: '1 Rue A' }, 'CA')).toBeUndefined();
});

const result = (parts: Record<string, string>) => ({
  results: [
    {
      address_components: Object.entries(parts).map(([type, short_name]) => ({
        types: [type, 'political'],
        short_name,
      })),
    },
  ],
});
const parts = {
  subpremise: '9',
  street_number: '123',
  route: 'Main St',
  locality: 'Toronto',
  administrative_area_level_1: 'ON',
  postal_code: 'M5V 2T6',
};
const address = {
  aptNumber: '9',
  address: '123 Main St',
  city: 'Toronto',
  province: 'ON',
  postal: 'M5V 2T6',
};

test.each([
  ['an address', result(parts), '', address],
  ['the unit that was typed', result(parts), '5', { ...address, aptNumber: '5' }],
  [
    'a street without a number',
    result({ ...parts, street_number: '' }),
    '',
    { ...address, address: 'Main St' },
  ],
  ['no result', { results: [] }, '5', undefined],
  ['no reply', undefined, '5', undefined],
])('reads %s', (_, reply, unit, expected) => {
  expect(readGeocodedAddress(reply, unit)).toEqual(expected);
});

test('hospitals come on three pages at most', async () => {
  jest.useFakeTimers();
  let page = 0;
  server.mockImplementation(() => {
    page += 1;
    return { body: { results: [{ name: `Hospital ${page}` }], next_page_token: `page ${page}` } };
  });
  const found = googlePlaces(43.6, -79.4, 'fr');
  await jest.advanceTimersByTimeAsync(10_000);
  expect((await found).results.map(({ name }) => name)).toEqual([
    'Hospital 1',
    'Hospital 2',
    'Hospital 3',
  ]);
  expect([0, 1, 2].map((call) => queryOf(call).get('pagetoken'))).toEqual([
    null,
    'page 1',
    'page 2',
  ]);
  jest.useRealTimers();
});

test('an address is listed once', () => {
  const [one, other, again] = ['A', 'B', 'A'].map((address, id) => ({ address, id }));
  expect(removeDuplicateAddresses([one!, other!, again!])).toEqual([one, other]);
});
