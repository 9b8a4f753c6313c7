/*
 * Checks which edits of a profile or a family member may be saved, by laying each row's change
 * over a valid record and comparing the answer with the row's boolean. Both tables pass the same
 * foreign number as the one on file, so it is accepted while another foreign number is refused.
 */
import { canSaveMember, canSaveProfile } from './profile';

const user = { firstName: 'Marie', lastName: 'Roy', email: 'm@roy.ca', mobile: '4165550123' };
/** The number on file. */
const fromAbroad = '+372 5123 456';

test.each<[Partial<typeof user>, boolean]>([
  [{}, true],
  [{ mobile: '(416) 555-0123' }, true],
  [{ mobile: '(416) 555-012' }, false],
  [{ mobile: '+1 416 555 0123' }, true],
  [{ mobile: '+44 20 7946 0958' }, false],
  [{ mobile: '41655501234' }, false],
  [{ mobile: fromAbroad }, true],
  [{ mobile: '' }, false],
  [{ lastName: ' ' }, true],
  [{ lastName: '' }, false],
  [{ email: 'm@roy.c' }, false],
])('a profile with %j can be saved: %s', (change, canSave) => {
  expect(canSaveProfile({ ...user, ...change }, fromAbroad)).toBe(canSave);
});

type Member = Parameters<typeof canSaveMember>[0];
const member: Member = {
  first_name: 'L',
  last_name: 'Roy',
  birthday: '1986-01-02',
  relationship: 'SPOUSE',
};

// Blank e-mail and phone pass here, unlike in a profile. An empty address fails, though the base
// record passes with none.
test.each<[Partial<Member>, boolean]>([
  [{}, true],
  [{ email: '', mobile: '' }, true],
  [{ mobile: '416555012' }, false],
  [{ mobile: '442079460958' }, false],
  [{ mobile: fromAbroad }, true],
  [{ email: 'luc' }, false],
  [{ address: '' }, false],
  [{ relationship: undefined }, false],
  [{ last_name: '' }, false],
])('a family member with %j can be saved: %s', (change, canSave) => {
  expect(canSaveMember({ ...member, ...change }, fromAbroad)).toBe(canSave);
});
