import { withHome } from './familyMember';
import type { Relationship, Traveller, User } from '@/domain/people';

const customer = { fullAddress: '10 Main Street' } as User;
const person = (relationship: Relationship, full_address = '25 King Street') =>
  ({ relationship, full_address }) as Traveller;

test.each([
  ['a parent, who was nearly made a spouse', person('PARENT'), undefined, '25 King Street'],
  ['a new spouse', person('SPOUSE'), undefined, '10 Main Street'],
  ['a parent who becomes the spouse', person('SPOUSE'), person('PARENT'), '10 Main Street'],
  ['a spouse whose name is corrected', person('SPOUSE'), person('SPOUSE'), '25 King Street'],
  ['a spouse who has moved', person('SPOUSE'), person('SPOUSE', '8 Elm Street'), '10 Main Street'],
])('%s lives at the right address', (_, entered, onFile, address) => {
  expect(withHome(entered, customer, onFile).full_address).toBe(address);
});
