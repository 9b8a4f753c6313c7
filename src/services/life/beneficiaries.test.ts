import {
  declineBeneficiaries,
  deleteBeneficiary,
  loadBeneficiaries,
  saveBeneficiaries,
} from './beneficiaries';
import { withChange, withSelection } from '@/domain/life/beneficiaries';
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

test('Once somebody is saved, a later look at the cover doesn’t load the list over the changes', async () => {
  add('Ann', { id: 1 });
  add('Bob', { id: 2, isSelected: false });
  await loadBeneficiaries();
  expect(server).not.toHaveBeenCalled();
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
  add('Typed', { disbursement: '60' });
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

const untick = (name: string) => () =>
  store.dispatch(updateBeneficiariesList(withSelection(list(), name, false)));
const renameAndDelete = (name: string) => () => {
  store.dispatch(updateBeneficiariesList(withChange(list(), name, { name: 'Robert' })));
  return deleteBeneficiary(name);
};

test.each<[string, string, 'told' | 'untold' | 'refused', () => unknown, string[]]>([
  ['everybody stays', 'while they are ticked', 'told', () => {}, ['Ann', 'Bob']],
  ['everybody stays', 'while only their ids are unknown', 'untold', () => {}, ['Ann', 'Bob']],
  ['nobody stays', 'once one is unticked', 'told', untick('Bob'), []],
  ['nobody stays', 'once one is unticked whose id is unknown', 'untold', untick('Bob'), []],
  ['nobody stays', 'once one is deleted', 'told', () => deleteBeneficiary('Bob'), []],
  ['nobody stays', 'once one is renamed and then deleted', 'untold', renameAndDelete('Bob'), []],
  ['nobody stays', 'if another couldn’t be saved', 'refused', () => {}, []],
])('%s on the policy %s, when no more are wanted', async (_, __, ann, change, named) => {
  let stored: { id: number; name: string }[] = [];
  server.mockImplementation(({ method, url, body }) => {
    if (method === 'GET') return { body: stored };
    if (method === 'DELETE') {
      stored = stored.filter(({ id }) => url?.match(/\d+/)?.[0] !== String(id));
      return { status: 204 };
    }
    const { name } = body as { name: string };
    if (name === 'Ann' && ann === 'refused') return { status: 500 };
    const id = stored.length + 1;
    stored.push({ id, name });
    return { body: ann === 'untold' ? 'OK' : { id } };
  });
  add('Ann');
  add('Bob');
  add('Never saved', { isSelected: false });
  await saveBeneficiaries();
  await change();
  expect(await declineBeneficiaries()).toBe(true);
  expect(stored.map(({ name }) => name)).toEqual(named);
});
