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
  };
};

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
