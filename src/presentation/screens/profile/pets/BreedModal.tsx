import { View } from 'react-native';
import { useBreedSearch } from './useBreedSearch';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { spaces } from '@/presentation/theme';
import { dismissKeyboard } from '@/presentation/theme/device';
import type { Pet } from '@/domain/pets';
import { useTexts } from '@/state/translation';

type BreedModalProps = {
  visible: boolean;
  name: string;
  breed: string;
  petType: Pet['pet']['species'];
  /** Called on every keystroke, so closing keeps what was typed. */
  updateBreed: (breed: string) => void;
  closeModal: () => void;
};

export const BreedModal = ({
  visible,
  name,
  breed,
  petType,
  updateBreed,
  closeModal,
}: BreedModalProps) => {
  const { strings } = useTexts();
  const { title, isComplete, search } = useBreedSearch(petType, breed, updateBreed);
  return (
    <FullScreenModal visible={visible} animationType="slide" onRequestClose={closeModal}>
      <ScreenLayout
        hasLogo
        onPressCloseButton={closeModal}
        fixedButtonText={strings('button:continue')}
        fixedButtonAction={() => void dismissKeyboard().then(closeModal)}
        fixedButtonDisabled={!isComplete}
      >
        <View style={{ flex: 1, paddingHorizontal: spaces.margin }}>
          <Spacer height={10} />
          <ScreenTitle>{strings(title, false, { petName: name })}</ScreenTitle>
          {search}
        </View>
      </ScreenLayout>
    </FullScreenModal>
  );
};
