import { withHome } from './familyMember';
import type { Traveller, User } from '@/domain/people';

const customer = { address: '10 Main Street' } as User;

test.each([
  ['a parent, who was nearly made a spouse', 'PARENT', '25 King Street'],
  ['a spouse', 'SPOUSE', '10 Main Street'],
] as const)('%s lives at the right address', (_, relationship, address) => {
  const entered = { relationship, address: '25 King Street' } as Traveller;
  expect(withHome(entered, customer).address).toBe(address);
});
