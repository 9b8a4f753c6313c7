import { chosenPlan, petsPricing, renterPricing } from './propertyBodies';
import { buildQuery, checkedQuery, command } from '@/services/http/buildQuery';
import { API } from '@/services/http/endpoints';
import { readList, readPrices, readQuote, readRecord, readStored } from '@/services/http/replies';
import type { InsuredAddress } from '@/domain/people';
import { toNewPet, type Pet, type PetDraft } from '@/domain/pets';
import type { PriceItem } from '@/domain/pricing';
import { dayOf } from '@/domain/quoteBodies/days';
import type { PetSettings } from '@/domain/serverSettings';
import { store } from '@/state/store';

const getPetSettings = () => checkedQuery(readRecord<PetSettings>, API.GET_PET_SETTINGS);

/** Leaves out the age, which the server computes. */
const savePet = (url: string, method: 'POST' | 'PUT', { name, pet }: Pet) =>
  checkedQuery(readStored<Pet>, url, method, {
    name,
    pet: { ...pet, age: undefined, birthday: dayOf(pet.birthday) },
  });

const petsBody = (pets: readonly { id: number }[]) =>
  petsPricing(pets, store.getState().questionnaire.pet.answers);

const renterBody = (address: InsuredAddress) => {
  const { renter, questionnaire } = store.getState();
  const { questions, answers } = questionnaire.renter;
  const code = questions.code ?? '';
  return renterPricing(address, renter.selectedPolicyStartDate, { code, answers });
};

/** Pets, and pet and renters insurance with the insurer Boost. The renters flow uses `PolicyService` instead. */
export const PropertiesApi = {
  getPets: () => checkedQuery(readList<Pet>, API.GET_PETS),
  addPet: (pet: Omit<PetDraft, 'isService'>, isService: boolean) =>
    savePet(API.ADD_PET, 'POST', toNewPet({ ...pet, isService })),
  updatePet: (pet: Pet & { id: number }) => savePet(API.MODIFY_PET(pet.id), 'PUT', pet),
  deletePet: (petId: number) => command(API.DELETE_PET(petId), 'DELETE'),

  getPetSettings,
  getInsuredPetList: () => buildQuery(API.INSURED_PET_LIST),
  /** Prices the pets of the purchase in progress. */
  getPricingFn: () => {
    const { pets } = store.getState().newPolicy.property;
    return checkedQuery(readPrices, API.GET_PETS_PRICING, 'POST', petsBody(pets));
  },
  /** Updates the quote with `quoteId`, if there is one. */
  createPetsQuote: (pets: readonly { id: number }[], plan: PriceItem, quoteId?: number | null) =>
    checkedQuery(
      readQuote,
      quoteId ? API.UPDATE_PETS_QUOTE(quoteId) : API.CREATE_PETS_QUOTE,
      quoteId ? 'PUT' : 'POST',
      { ...petsBody(pets), ...chosenPlan(plan, 'coinsurance') },
    ),

  getRenterSettings: getPetSettings,
  getInsuredAddress: () => buildQuery(API.INSURED_ADDRESS_LIST),
  getRenterPricing: (address: InsuredAddress) =>
    checkedQuery(readPrices, API.GET_RENTER_PRICING, 'POST', renterBody(address)),
  /** Updates the quote with `quoteId`, if there is one. */
  createRenterQuote: (address: InsuredAddress, plan: PriceItem, quoteId?: number | null) =>
    checkedQuery(
      readQuote,
      quoteId ? API.UPDATE_RENTER_QUOTE(quoteId) : API.CREATE_RENTER_QUOTE,
      quoteId ? 'PUT' : 'POST',
      { ...renterBody(address), ...chosenPlan(plan, 'contents_coverage') },
    ),
};
