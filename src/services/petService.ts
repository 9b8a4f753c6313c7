import { HttpClient, list, saved } from './httpClient';
import { path } from './path';
import type { Pet } from '@/domain/pets';
import type { PetSettings } from '@/domain/serverSettings';

export const PetService = {
  retrieveSettings: () => HttpClient.get<PetSettings>('/settings/products/BOOST_PET'),
  retrieve: () => list(HttpClient.get<Pet[]>('/property/list?property_type=PET')),
  insert: (pet: Pet) => saved(HttpClient.post<Pet>('/property/', pet)),
  update: (pet: Pet & { id: number }) => saved(HttpClient.put<Pet>(path`/property/${pet.id}`, pet)),
  delete: (petId: number) => HttpClient.delete<void>(path`/property/${petId}`),
};
