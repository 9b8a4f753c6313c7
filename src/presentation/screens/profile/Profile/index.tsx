import { ScrollView } from 'react-native';
import { AccountCard } from './AccountCard';
import { CommunicationCard } from './CommunicationCard';
import { Footer } from './Footer';
import { Header } from './Header';
import { LanguageCard } from './LanguageCard';
import { MyFamilyAndMyPets } from './MyFamilyAndMyPets';
import { useSlideHost } from './useSlideHost';
import { SafeAreaWrapper } from '@/presentation/components/layouts/SafeAreaWrapper';
import { MyPetStack } from '@/presentation/navigation/stacks/MyPetStack';
import { EditFamilyMember } from '@/presentation/screens/profile/EditFamilyMember';
import { EditProfile } from '@/presentation/screens/profile/EditProfile';
import { TechnicalInformation } from '@/presentation/screens/profile/TechnicalInformation';
import { PaymentMethodsCard } from '@/presentation/screens/profile/cards/PaymentMethodsCard';
import { EditPet } from '@/presentation/screens/profile/pets/EditPet';
import { MyFamilyStackGeneric } from '@/presentation/shared/family/MyFamilyStackGeneric';
import { colors } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Everything that belongs to the account rather than to a policy. It loads nothing: the store has it all. */
export const ProfileScreen = () => {
  const { strings } = useTexts();
  const isCanadian = useAppSelector((state) => state.settings.countryResidence === 'CA');
  const { open, close, modal } = useSlideHost();
  const myFamilyProps = { maxAge: { condition: 99, labelError: strings('traveller:p:too_old') } };

  return (
    <SafeAreaWrapper backgroundColor={colors.white}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: colors.background }}
      >
        <Header
          onPress={() => open(<EditProfile closeModalHandler={close} />)}
          onHoldVersion={() => open(<TechnicalInformation closeModalHandler={close} />)}
        />
        <MyFamilyAndMyPets
          showsPets={!isCanadian}
          openModalAddMyFamily={() =>
            open(<MyFamilyStackGeneric closeModalHandler={close} myFamilyProps={myFamilyProps} />)
          }
          openModalEditMyFamily={(member) =>
            open(<EditFamilyMember closeModalHandler={close} myFamilySelected={member} />)
          }
          openModalAddMyPet={() => open(<MyPetStack closeModalHandler={close} />)}
          openModalEditMyPet={(pet) =>
            open(<EditPet closeModalHandler={close} myPetSelected={pet} />)
          }
        />
        <PaymentMethodsCard />
        {isCanadian && <LanguageCard />}
        <CommunicationCard />
        <AccountCard />
        <Footer />
      </ScrollView>
      {modal}
    </SafeAreaWrapper>
  );
};
