import { deleteBeneficiary, loadBeneficiaries, saveBeneficiaries } from './beneficiaries';
import { withChange, withSelection } from '@/domain/life/beneficiaries';
import { sleep } from '@/domain/sleep';
import { server } from '@/services/http/fakeServer';
import { keepLifePolicy } from '@/state/rules/lifePurchase';
import {
  addBeneficiariesToPolicy,
  resetNewPolicy,
  updateBeneficiariesList,
} from '@/state/slices/newPolicy';
import { store } from '@/state/store';

const add = (name: string, more = {}) =>
  store.dispatch(
    addBeneficiariesToPolicy({
      appId: name,
      name,
      email: '',
      relationship: '',
      isSelected: true,
      ...more,
    }),
  );
const list = () => store.getState().newPolicy.life.beneficiaries;
const listed = () => list().map(({ name, id }) => [name, id]);

beforeEach(() => {
  server.mockReset();
  store.dispatch(resetNewPolicy());
  keepLifePolicy({ id: 5, reference_number: 'R5' });
});

test('The server’s list replaces the app’s, except for somebody added while it loads', async () => {
  add('Earlier');
  server.mockReturnValue({ body: [{ id: 1, name: 'Saved', disbursement: '100.00' }] });
  const loading = loadBeneficiaries();
  add('Meanwhile');
  await loading;
  expect(listed()).toEqual([
    ['Saved', 1],
    ['Meanwhile', ''],
  ]);
});

test('What is changed while the list loads stays so, and is saved', async () => {
  const names = ['Ann', 'Bob', 'Cy', 'Di', 'Eve'];
  names.forEach((name, place) => add(name, { id: place + 1, disbursement: '20' }));
  const stored = names.map((name, place) => ({ id: place + 1, name, disbursement: '20.00' }));
  server.mockReturnValueOnce(sleep(50).then(() => ({ body: stored })));
  server.mockReturnValue({ status: 204 });
  const loading = loadBeneficiaries();
  store.dispatch(updateBeneficiariesList(withSelection(list(), 'Ann', false)));
  store.dispatch(updateBeneficiariesList(withChange(list(), 'Bob', { disbursement: '60' })));
  store.dispatch(updateBeneficiariesList(withChange(list(), 'Cy', { name: 'Cyril' })));
  await deleteBeneficiary('Di');
  await loading;

  server.mockClear();
  await saveBeneficiaries();
  expect(server.mock.calls.map(([{ url, body }]) => [url?.match(/\d+/)?.[0], body])).toEqual([
    ['1', undefined],
    ['2', { name: 'Bob', disbursement: '60' }],
    ['3', { name: 'Cyril', disbursement: '20' }],
    ['5', { name: 'Eve', disbursement: 20 }],
  ]);
});

test('Saving adds, updates and deletes, and keeps the unticked in the list', async () => {
  add('New', { disbursement: '100' });
  add('Saved', { id: 1 });
  add('Unticked', { id: 2, isSelected: false });
  add('Never saved', { isSelected: false });
  server.mockImplementation(({ method }) =>
    method === 'POST' ? { body: { id: 3 } } : { status: 204 },
  );
  expect(await saveBeneficiaries()).toBe(true);
  expect(server.mock.calls.map(([{ method, body }]) => [method, body])).toEqual([
    ['POST', { name: 'New', disbursement: '100' }],
    ['PUT', { name: 'Saved', disbursement: 0 }],
    ['DELETE', undefined],
  ]);
  expect(listed()).toEqual([
    ['New', 3],
    ['Saved', 1],
    ['Unticked', ''],
    ['Never saved', ''],
  ]);
});

test('A list that arrives too late doesn’t replace the typed shares', async () => {
  add('Typed', { id: 1, disbursement: '60' });
  server.mockReturnValue({ body: [{ id: 1, name: 'Typed', disbursement: '100.00' }] });
  await loadBeneficiaries(() => false);
  expect(store.getState().newPolicy.life.beneficiaries).toMatchObject([{ disbursement: '60' }]);
});

test('Saving works again after a failure, also if the server has no list to send', async () => {
  add('New', { disbursement: '100' });
  server.mockReturnValue({ status: 500 });
  expect(await saveBeneficiaries()).toBe(false);
  server.mockImplementation(({ method }) =>
    method === 'POST' ? { body: { id: 3 } } : { status: 204 },
  );
  expect(await saveBeneficiaries()).toBe(true);
  expect(listed()).toEqual([['New', 3]]);
});

test.each([
  ['whose reply was lost', 'none', false],
  ['who came back without an id', { body: 'OK' }, true],
] as const)(
  'Somebody %s can be deleted, and nobody else goes with them',
  async (_, reply, isSaved) => {
    add('Ann', { name: 'Ann ', relationship: 'Child', disbursement: '50' });
    add('Her namesake', { name: 'Ann', relationship: 'Parent', disbursement: '25' });
    add('Bob', { disbursement: '25' });
    server.mockReturnValue(reply);
    expect(await saveBeneficiaries()).toBe(isSaved);

    server.mockReset();
    server.mockReturnValue({
      body: [
        { id: 6, name: 'Ann', relationship: 'Parent' },
        { id: 7, name: 'Ann', relationship: 'Child' },
        { id: 8, name: 'Bob' },
      ],
    });
    expect(await deleteBeneficiary('Ann')).toBe(true);
    expect(
      server.mock.calls.map(([{ method, url }]) => `${method} ${url?.match(/\d+/)?.[0]}`),
    ).toEqual(['GET 5', 'DELETE 7']);
    expect(listed()).toEqual([
      ['Ann', 6],
      ['Bob', 8],
    ]);
  },
);
