import { MyFamilyStackGeneric } from './MyFamilyStackGeneric';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { sleep } from '@/domain/sleep';
import type { MyFamilyProps } from '@/domain/travellers/familyMember';
import { explainSilence } from '@/services/http/httpClient';
import { useTexts } from '@/state/translation';

const pauseBeforeClosing = 1000;

type AddFamilyMemberModalProps = Partial<MyFamilyProps> & {
  visible: boolean;
  onClose: () => void;
  /** Reads again what the screen lists. Without it the customer gets a message instead. */
  reload?: () => Promise<unknown>;
};

/** The family wizard over the screen that lists the family. */
export const AddFamilyMemberModal = ({
  visible,
  onClose,
  reload,
  ...limits
}: AddFamilyMemberModalProps) => {
  const { strings } = useTexts();
  const showNewMember =
    reload &&
    (async (close: () => void) => {
      // The new person is on the account, whether the list could be read again or not.
      await reload().catch(explainSilence);
      await sleep(pauseBeforeClosing);
      close();
    });
  return (
    <FullScreenModal visible={visible} animationType="slide" onRequestClose={onClose}>
      <MyFamilyStackGeneric
        closeModalHandler={onClose}
        myFamilyProps={{
          maxAge: { condition: 99, labelError: strings('traveller:p:too_old') },
          ...limits,
        }}
        callbackHandler={showNewMember}
      />
    </FullScreenModal>
  );
};
