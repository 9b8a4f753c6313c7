import { loadBeneficiaries, saveBeneficiaries } from './beneficiaries';
import { server } from '@/services/http/fakeServer';
import { keepLifePolicy } from '@/state/rules/lifePurchase';
import { addBeneficiariesToPolicy, resetNewPolicy } from '@/state/slices/newPolicy';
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
const listed = () =>
  store.getState().newPolicy.life.beneficiaries.map(({ name, id }) => [name, id]);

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
