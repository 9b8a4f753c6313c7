import { addOnce } from '@/services/http/addOnce';
import { API } from '@/services/http/endpoints';
import { HttpClient, ensureArray, ensureDeleted, saved } from '@/services/http/httpClient';
import { toPet, type Pet } from '@/domain/pets';
import { dayOf } from '@/domain/quoteBodies/days';
import type { PetSettings } from '@/domain/serverSettings';

const retrieve = async () => (await ensureArray(HttpClient.get<Pet[]>(API.GET_PETS))).map(toPet);

/** The address is the server's own and is never sent back. */
const update = async ({ pet, address, ...record }: Pet & { id: number }) =>
  toPet(
    await saved(
      HttpClient.put<Pet>(API.MODIFY_PET(record.id), {
        ...record,
        pet: { ...pet, birthday: pet.birthday || null },
      }),
    ),
  );

export const PetService = {
  retrieveSettings: () => HttpClient.get<PetSettings>(API.GET_PET_SETTINGS),
  retrieve,
  insert: addOnce<Pet, Pet>({
    identityOf: ({ name, pet }) => [name, pet.species, dayOf(pet.birthday)],
    retrieve,
    add: async (pet) => toPet(await saved(HttpClient.post<Pet>(API.ADD_PET, pet))),
    correct: ({ id = 0, ...known }, pet) => update({ ...known, ...pet, id }),
  }),
  update,
  delete: (petId: number) => ensureDeleted(API.DELETE_PET(petId)),
};
