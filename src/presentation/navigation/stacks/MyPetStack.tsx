import { CloseFlowContext } from '@/presentation/hooks/useCloseFlow';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { PetRoutes } from '@/presentation/screens/profile/pets/petFlow';
import { useAppDispatch } from '@/state/hooks';
import { resetNewPet } from '@/state/slices/pet';

const steps = () =>
  require('@/presentation/screens/profile/pets/steps') as typeof import('@/presentation/screens/profile/pets/steps');

const Stack = createFlowStack<PetRoutes>({
  myPetName: () => steps().MyPetName,
  myPetType: () => steps().MyPetType,
  myPetSex: () => steps().MyPetSex,
  myPetBirthday: () => steps().MyPetBirthday,
  myBreed: () => steps().MyBreed,
  myPetNeutered: () => steps().MyPetNeutered,
  myPetServiceAnimal: () => steps().MyPetServiceAnimal,
});

/** Adds a pet to the account in seven steps. */
export const MyPetStack = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const dispatch = useAppDispatch();
  const closeModalAndResetNewPetHandler = () => {
    closeModalHandler();
    dispatch(resetNewPet());
  };
  return (
    <CloseFlowContext value={closeModalAndResetNewPetHandler}>
      <Stack />
    </CloseFlowContext>
  );
};
