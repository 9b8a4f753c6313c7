import { CloseFlowContext } from '@/presentation/hooks/useCloseFlow';
import { createFlowStack } from '@/presentation/navigation/createFlowStack';
import type { PetRoutes } from '@/presentation/screens/profile/pets/petFlow';
import { useAppDispatch } from '@/state/hooks';
import { resetNewPet } from '@/state/slices/pet';
import {
  MyBreed,
  MyPetBirthday,
  MyPetName,
  MyPetNeutered,
  MyPetServiceAnimal,
  MyPetSex,
  MyPetType,
} from '@/presentation/screens/profile/pets/steps';

const Stack = createFlowStack<PetRoutes>({
  myPetName: () => MyPetName,
  myPetType: () => MyPetType,
  myPetSex: () => MyPetSex,
  myPetBirthday: () => MyPetBirthday,
  myBreed: () => MyBreed,
  myPetNeutered: () => MyPetNeutered,
  myPetServiceAnimal: () => MyPetServiceAnimal,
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
