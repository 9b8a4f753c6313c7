import { withHome } from './familyMember';
import type { Traveller, User } from '@/domain/people';

const customer = { fullAddress: '10 Main Street' } as User;

test.each([
  ['a parent, who was nearly made a spouse', 'PARENT', '25 King Street'],
  ['a spouse', 'SPOUSE', '10 Main Street'],
] as const)('%s lives at the right address', (_, relationship, address) => {
  const entered = { relationship, full_address: '25 King Street' } as Traveller;
  expect(withHome(entered, customer).full_address).toBe(address);
});
