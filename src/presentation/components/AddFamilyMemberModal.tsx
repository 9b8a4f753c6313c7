import { FullScreenModal } from './FullScreenModal';
import { MyFamilyStackGeneric } from './MyFamilyStackGeneric';
import type { LocalizedText } from '@/domain/texts';
import { sleep } from '@/domain/sleep';
import type { MyFamilyProps } from '@/domain/travellers/familyMember';
import { useTexts } from '@/state/translation';

const tooOld: LocalizedText = {
  en: 'To buy insurance, travellers must be under the age of 99.',
  fr: 'Pour souscrire une assurance, les voyageurs doivent avoir moins de 99 ans.',
};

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
      await reload().catch(() => undefined);
      await sleep(pauseBeforeClosing);
      close();
    });
  return (
    <FullScreenModal visible={visible} animationType="slide" onRequestClose={onClose}>
      <MyFamilyStackGeneric
        closeModalHandler={onClose}
        myFamilyProps={{ maxAge: { condition: 99, labelError: strings(tooOld) }, ...limits }}
        callbackHandler={showNewMember}
      />
    </FullScreenModal>
  );
};
