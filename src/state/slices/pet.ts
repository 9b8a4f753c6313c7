import { withChanged, without } from './entries';
import { namedSlice } from '@/state/slice';
import type { Pet, PetDraft } from '@/domain/pets';
import type { PetSettings } from '@/domain/serverSettings';

const slice = namedSlice('pet', {
  petsOnAccount: [] as Pet[],
  newPet: {
    name: '',
    petType: '',
    sex: '',
    birthday: '',
    breed: '',
    neutered: false,
    isService: false,
  } as PetDraft,
  petSettings: {} as PetSettings,
});

export const updatePetsOnAccount = slice.set('updatePetsOnAccount', 'petsOnAccount');
export const insertPetsOnAccount = slice.on('insertPetsOnAccount', (state, pet: Pet) => {
  state.petsOnAccount = withChanged(state.petsOnAccount, pet);
});
export const updatePet = slice.on('updatePet', (state, pet: Pet) => {
  state.petsOnAccount = withChanged(state.petsOnAccount, pet);
});
export const deletePetsOnAccount = slice.on('deletePetsOnAccount', (state, id: Pet['id']) => {
  state.petsOnAccount = without(state.petsOnAccount, id);
});
export const resetPetsOnAccount = slice.reset('resetPetsOnAccount', 'petsOnAccount');
export const updatePetsSettings = slice.set('updatePetsSettings', 'petSettings');

const draft = slice.at('newPet');

export const updateNewPetName = draft.set('updateNewPetName', 'name');
export const updateNewPetType = draft.set('updateNewPetType', 'petType');
export const updateNewPetSex = draft.set('updateNewPetSex', 'sex');
export const updateNewPetBirthday = draft.set('updateNewPetBirthday', 'birthday');
export const updateNewPetBreed = draft.set('updateNewPetBreed', 'breed');
export const updateNewPetMeutered = draft.set('updateNewPetMeutered', 'neutered');
export const updateNewPetIsService = draft.set('updateNewPetIsService', 'isService');
export const resetNewPet = draft.reset('resetNewPet');

export default slice.reducer;
