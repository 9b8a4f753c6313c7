import { removeLandlord, saveLandlord } from './rentersQuote';
import type { PricedPlan } from '@/domain/pricing';
import { server } from '@/services/http/fakeServer';
import { resetQuote } from '@/state/flowClosed';
import { insertAnswers } from '@/state/slices/answers';
import { store } from '@/state/store';

const landlord = { name: 'Ann', address: '1 Oak', city: 'Rye', state: 'NY', postal: '10580' };
const requests = () =>
  server.mock.calls.map(([{ method, url }]) => `${method} ${url?.split('?')[0]}`);

const newPolicy = ['POST /policies/property/renter-msi/quote/', 'POST /user/shopping-cart'];
const newLandlord = 'POST /policies/7/interested-parties';

test.each<[string, () => Promise<unknown>, string[]]>([
  ['is added once', () => saveLandlord(landlord), []],
  [
    'is corrected on a new policy',
    () => saveLandlord({ ...landlord, name: 'Anna' }),
    [...newPolicy, newLandlord],
  ],
  ['isn’t on the policy of who declines them', removeLandlord, newPolicy],
])('A landlord who came back without an id %s', async (_, next, sent) => {
  resetQuote();
  const answers = {
    coverage: { planCode: 'MSI', price: 9 } as PricedPlan,
    address_renters: {},
    insured_persons: [{ traveller_id: null }],
    questionnaire_renters: ['q1a6'],
    effective_date: '2030-01-01',
  };
  for (const [code, given] of Object.entries(answers)) {
    store.dispatch(insertAnswers({ code, answers: given } as never));
  }
  server.mockImplementation(({ url = '' }) => {
    if (url.includes('interested')) return { body: 'OK' };
    return { body: url.includes('cart') ? { id: 3, items: [{ policy_id: 7 }] } : { id: 7 } };
  });
  server.mockClear();
  await saveLandlord(landlord);
  expect(requests()).toEqual([...newPolicy, newLandlord]);
  server.mockClear();
  await next();
  expect(requests()).toEqual(sent);
});
