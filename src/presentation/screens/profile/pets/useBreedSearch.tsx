import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { TypeToSearchList } from '@/presentation/components/inputs/TypeToSearchList';
import { colors } from '@/presentation/theme';
import { isKnownBreed, type PetDraft } from '@/domain/pets';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const kinds = {
  cat: {
    title: 'us:pet_insurance:add_pet:p:cat_type',
    label: 'us:pet_insurance:p:cat_type',
    list: 'cat_breeds',
  },
  dog: {
    title: 'us:pet_insurance:add_pet:p:dog_type',
    label: 'us:pet_insurance:p:dog_type',
    list: 'dog_breeds',
  },
} as const;

/** The question about a cat's or dog's breed: its title's key, its search list, and whether it is answered. */
export const useBreedSearch = (
  petType: PetDraft['petType'],
  breed: string,
  onUpdate: (breed: string) => void,
) => {
  const { strings } = useTexts();
  const { title, label, list } = kinds[petType === 'CAT' ? 'cat' : 'dog'];
  const breeds = useAppSelector((state) => state.pet.petSettings.extra?.breeds?.[list]) ?? [];
  return {
    title,
    isComplete: isKnownBreed(breed, breeds),
    search: (
      <>
        <Spacer height={20} />
        <AppText fontSize={12} mediumWeight color={colors.greyDark}>
          {strings(label, true)}
        </AppText>
        <TypeToSearchList dataSource={breeds} inputData={breed} onUpdate={onUpdate} />
      </>
    ),
  };
};
