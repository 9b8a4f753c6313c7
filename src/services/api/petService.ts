import { API } from '@/services/http/endpoints';
import { HttpClient, ensureArray, ensureDeleted, saved } from '@/services/http/httpClient';
import { toPet, type Pet } from '@/domain/pets';
import type { PetSettings } from '@/domain/serverSettings';

export const PetService = {
  retrieveSettings: () => HttpClient.get<PetSettings>(API.GET_PET_SETTINGS),
  retrieve: async () => (await ensureArray(HttpClient.get<Pet[]>(API.GET_PETS))).map(toPet),
  insert: async (pet: Pet) => toPet(await saved(HttpClient.post<Pet>(API.ADD_PET, pet))),
  update: async ({ pet, ...record }: Pet & { id: number }) =>
    toPet(
      await saved(
        HttpClient.put<Pet>(API.MODIFY_PET(record.id), {
          ...record,
          pet: { ...pet, birthday: pet.birthday || null },
        }),
      ),
    ),
  delete: (petId: number) => ensureDeleted(API.DELETE_PET(petId)),
};
