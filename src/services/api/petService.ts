import { addOnce } from '@/services/http/addOnce';
import { API } from '@/services/http/endpoints';
import { HttpClient, ensureArray, ensureDeleted, updated } from '@/services/http/httpClient';
import { toPet, type Pet } from '@/domain/pets';
import { dayOf } from '@/domain/quoteBodies/days';
import type { PetSettings } from '@/domain/serverSettings';

const retrieve = async () => (await ensureArray(HttpClient.get<Pet[]>(API.GET_PETS))).map(toPet);

/** The address is the server's own and is never sent back. */
const update = async (pet: Pet & { id: number }) => {
  const { address, ...record } = pet;
  const body = { ...record, pet: { ...pet.pet, birthday: pet.pet.birthday || null } };
  return toPet(await updated<Pet>(HttpClient.put(API.MODIFY_PET(pet.id), body), pet));
};

export const PetService = {
  retrieveSettings: () => HttpClient.get<PetSettings>(API.GET_PET_SETTINGS),
  retrieve,
  insert: addOnce<Pet, Pet>({
    identityOf: ({ name, pet }) => [name.trim(), pet.species, dayOf(pet.birthday)],
    retrieve,
    add: async (pet) => toPet(await updated(HttpClient.post<Pet>(API.ADD_PET, pet), pet)),
    correct: ({ id = 0, ...known }, pet) => update({ ...known, ...pet, id }),
  }),
  update,
  delete: (petId: number) => ensureDeleted(API.DELETE_PET(petId)),
};
