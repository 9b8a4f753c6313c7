import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** In the order in which they are asked. */
export const petSteps = [
  'myPetName',
  'myPetType',
  'myPetSex',
  'myPetBirthday',
  'myBreed',
  'myPetNeutered',
  'myPetServiceAnimal',
] as const;

export type PetRoutes = Record<(typeof petSteps)[number], undefined>;

export type PetStepProps<Route extends keyof PetRoutes> = NativeStackScreenProps<PetRoutes, Route>;
