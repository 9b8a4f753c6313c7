import { checkAllTravellersFromSpecialStates, generateUSPolicies } from './planLines';
import { updateFlowType } from '@/state/slices/newPolicy';
import { updateCountryResidence } from '@/state/slices/settings';
import { store } from '@/state/store';
import type { PolicyTraveller } from '@/domain/people';

const from = (...states: string[]): PolicyTraveller[] =>
  states.map((province, id) => ({ id, province, firstName: '', lastName: '', birthday: '' }));

test('the plan code of a US trip is kept, but not when a traveller has no price', async () => {
  store.dispatch(updateFlowType('velko-usa-plus'));
  const planCode = () => store.getState().newPolicy.travel.usFlow.planCode;
  const reply = [{ personId: 0, pricing: [{ planCode: 'TCSEG', price: 80, deductable: 0 }] }];

  await expect(generateUSPolicies(from('FL', 'FL'), reply)).rejects.toThrow('The prices lack');
  expect(planCode()).toBe('');
  await generateUSPolicies(from('FL'), reply);
  expect(planCode()).toBe('TCSEG');
});

test.each([
  ['US', ['FL', 'KS'], true],
  ['US', ['FL', 'TX'], false],
  ['US', [], false],
  ['CA', ['ON'], false],
])('special states in %s: %s', (country, states, expected) => {
  store.dispatch(updateCountryResidence(country));
  expect(checkAllTravellersFromSpecialStates(from(...states))).toBe(expected);
});
