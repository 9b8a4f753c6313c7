import { CanceledError } from 'axios';
import { loads } from './accountLoads';
import { PetService } from '@/services/api/petService';
import { TravellerService } from '@/services/api/travellerService';
import { UserService } from '@/services/api/userService';
import { readIfPossible, saved } from '@/services/http/httpClient';
import { getSessionSignal } from '@/services/http/session';
import { isSpouse } from '@/domain/life/insuredChoice';
import type { Traveller, User, UserProfile } from '@/domain/people';
import type { Pet } from '@/domain/pets';
import { withHome } from '@/domain/travellers/familyMember';
import { updateTraveller } from '@/state/slices/travellers';
import { updateUserRecord } from '@/state/slices/user';
import { store } from '@/state/store';

let lastChange: Promise<unknown> = Promise.resolve();

/**
 * Changes some fields of the customer's record, and returns the saved record. The server takes it as a whole, so it is read
 * again first: the rest may have been changed on another phone. Changes are queued, or one would undo the other.
 */
export const changeProfile = (fields: Partial<UserProfile>) => {
  const session = getSessionSignal();
  const saved = lastChange.then(async () => {
    // After a logout, the record is the next customer's.
    if (session.aborted) throw new CanceledError();
    return UserService.update({ ...(await UserService.retrieve()), ...fields });
  });
  lastChange = saved.then(
    () => undefined,
    () => undefined,
  );
  return saved;
};

type Listed = { id?: number };

/** The entry of a list that was just loaded. Rejects, after a toast, if it is no longer there. */
const find = <Entry extends Listed>(list: Promise<Entry[]>, id: Entry['id']) =>
  saved(list.then((entries) => entries.find((entry) => entry.id === id)));

/**
 * The same for a family member: `change` is made to the record as the agency has it, and the saved one returned. It also gets
 * the customer's, who may have moved on another phone.
 */
export const changeMember = async (
  id: number,
  change: (member: Traveller, customer: User) => Traveller,
) => {
  const family = loads.travellers().then(() => store.getState().travellers.travellersOnAccount);
  const [member] = await Promise.all([find(family, id), readIfPossible(loads.user)]);
  return TravellerService.updateMember(change(member, store.getState().user));
};

/** The same for a pet. */
export const changePet = async (id: number, change: (pet: Pet) => Pet) => {
  const pets = loads.pets().then(() => store.getState().pet.petsOnAccount);
  return PetService.update({ ...change(await find(pets, id)), id });
};

/**
 * `changeProfile` that stores the saved record here, too. A spouse moves with the customer: if theirs can't be changed, the
 * profile shows them at the new address all the same, and saves it.
 */
export const saveProfile = async (fields: Partial<UserProfile>) => {
  store.dispatch(updateUserRecord(await changeProfile(fields)));
  const spouse = store.getState().travellers.travellersOnAccount.find(isSpouse);
  if (!spouse || fields.address === undefined) return;
  await changeMember(spouse.id, withHome).then(
    (moved) => store.dispatch(updateTraveller(moved)),
    () => undefined,
  );
};
