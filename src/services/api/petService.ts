import { API } from '@/services/http/endpoints';
import { HttpClient, ensureArray, ensureDeleted, saved } from '@/services/http/httpClient';
import type { Pet } from '@/domain/pets';
import type { PetSettings } from '@/domain/serverSettings';

export const PetService = {
  retrieveSettings: () => HttpClient.get<PetSettings>(API.GET_PET_SETTINGS),
  retrieve: () => ensureArray(HttpClient.get<Pet[]>(API.GET_PETS)),
  insert: (pet: Pet) => saved(HttpClient.post<Pet>(API.ADD_PET, pet)),
  update: (pet: Pet & { id: number }) => saved(HttpClient.put<Pet>(API.MODIFY_PET(pet.id), pet)),
  delete: (petId: number) => ensureDeleted(API.DELETE_PET(petId)),
};
