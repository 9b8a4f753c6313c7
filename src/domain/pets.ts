export type Pet = {
  /** Absent until the server has saved it. */
  id?: number;
  name: string;
  pet: {
    species: 'CAT' | 'DOG';
    gender: 'F' | 'M';
    breed: string;
    /** "YYYY-MM-DD". */
    birthday: string;
    is_neutered: boolean;
    is_medical_service_pet: boolean;
    /** Whole years, computed by the server. */
    age?: number;
  };
  /** Kept by the server; the app neither reads it nor sends it back. */
  address?: unknown;
};

/** Reads a pet as the server has it, which may lack what was never told. */
export const toPet = ({ name, pet, ...record }: Pet): Pet => ({
  ...record,
  name: name ?? '',
  pet: { ...pet, breed: pet?.breed ?? '', birthday: pet?.birthday ?? '' },
});

/** The pet being entered. */
export type PetDraft = {
  name: string;
  petType: 'CAT' | 'DOG' | '';
  sex: 'F' | 'M' | '';
  birthday: string;
  breed: string;
  neutered: boolean;
  isService: boolean;
};

/** The request body that adds the entered pet. */
export const toNewPet = (draft: PetDraft): Pet => ({
  name: draft.name,
  pet: {
    is_medical_service_pet: draft.isService,
    species: draft.petType || 'DOG',
    is_neutered: draft.neutered,
    birthday: draft.birthday,
    gender: draft.sex || 'F',
    breed: draft.breed,
  },
});

/** Anything older is a typing mistake. */
const oldestInMonths = 599;

/** Months up to the first birthday, then years. An impossible age has no count. */
export const shownPetAge = (months: number) => {
  if (!(months >= 0 && months <= oldestInMonths)) return { unit: 'month' } as const;
  if (months <= 12) return { count: months, unit: months > 1 ? 'months' : 'month' } as const;
  const count = Math.floor(months / 12);
  return { count, unit: count > 1 ? 'years' : 'year' } as const;
};

/** From two months up to the month of the birthday on which the pet reaches the insurer's limit, if that is known. */
export const isAddablePetAge = (months: number, maxYears: number | undefined) =>
  months >= 2 && months <= (maxYears ? maxYears * 12 : oldestInMonths);

/** In whole years, for a corrected birth date. */
export const oldestEditablePetAge = 14;

/** If the insurer's list couldn't be loaded, any breed will do. */
export const isKnownBreed = (breed: string, breeds: readonly string[]) =>
  breeds.length ? breeds.includes(breed) : breed.trim() !== '';
