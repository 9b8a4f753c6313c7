import { withHome } from './familyMember';
import type { Relationship, Traveller, User } from '@/domain/people';

const customer = { address: '10 Main Street' } as User;
const person = (relationship: Relationship) =>
  ({ relationship, address: '25 King Street' }) as Traveller;

test.each([
  ['a parent, who was nearly made a spouse', 'PARENT', undefined, '25 King Street'],
  ['a new spouse', 'SPOUSE', undefined, '10 Main Street'],
  ['a parent who becomes the spouse', 'SPOUSE', 'PARENT', '10 Main Street'],
  ['a spouse on file, whose name is corrected', 'SPOUSE', 'SPOUSE', '25 King Street'],
] as const)('%s lives at the right address', (_, relationship, onFile, address) => {
  expect(withHome(person(relationship), customer, onFile && person(onFile)).address).toBe(address);
});
