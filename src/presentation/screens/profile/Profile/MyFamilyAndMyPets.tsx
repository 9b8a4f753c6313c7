import { TabSwitcher } from '@/presentation/components/choices/TabSwitcher';
import { AddLink } from '@/presentation/screens/profile/parts/AddLink';
import { ListRow } from '@/presentation/screens/profile/parts/ListRow';
import { ProfileCard } from '@/presentation/screens/profile/parts/ProfileCard';
import type { Traveller } from '@/domain/people';
import type { Pet } from '@/domain/pets';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type FamilyActions = {
  openModalAddMyFamily: () => void;
  openModalEditMyFamily: (member: Traveller) => void;
};
type PetActions = { openModalAddMyPet: () => void; openModalEditMyPet: (pet: Pet) => void };

const useAgeText = () => {
  const { strings } = useTexts();
  return (age?: number) => (typeof age === 'number' ? `${age} ${strings('p:years')}` : undefined);
};

const MyFamily = ({ openModalAddMyFamily, openModalEditMyFamily }: FamilyActions) => {
  const travellers = useAppSelector((state) => state.travellers.travellersOnAccount);
  const ageText = useAgeText();
  return (
    <>
      {travellers.map((member) => (
        <ListRow
          key={member.id}
          text={`${member.first_name} ${member.last_name}`}
          detail={ageText(member.age)}
          onPress={() => openModalEditMyFamily(member)}
        />
      ))}
      <AddLink text="select_travellers:button:add_family_member" onPress={openModalAddMyFamily} />
    </>
  );
};

const MyPet = ({ openModalAddMyPet, openModalEditMyPet }: PetActions) => {
  const pets = useAppSelector((state) => state.pet.petsOnAccount);
  const ageText = useAgeText();
  return (
    <>
      {pets.map((pet) => (
        <ListRow
          key={pet.id}
          text={pet.name}
          detail={ageText(pet.pet.age)}
          onPress={() => openModalEditMyPet(pet)}
        />
      ))}
      <AddLink text="profile:add_pets" onPress={openModalAddMyPet} />
    </>
  );
};

type MyFamilyAndMyPetsProps = FamilyActions & PetActions & { showsPets: boolean };

export const MyFamilyAndMyPets = ({ showsPets, ...actions }: MyFamilyAndMyPetsProps) => {
  const { strings } = useTexts();
  return showsPets ? (
    <ProfileCard>
      <TabSwitcher
        isCenterTitle
        leftTitle={strings('manage_family:p:title')}
        rightTitle={strings('profile:my_pets')}
        leftContent={<MyFamily {...actions} />}
        rightContent={<MyPet {...actions} />}
      />
    </ProfileCard>
  ) : (
    <ProfileCard title={strings('manage_family:p:title')}>
      <MyFamily {...actions} />
    </ProfileCard>
  );
};
