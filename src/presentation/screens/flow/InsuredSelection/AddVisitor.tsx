import { useState } from 'react';
import { AddButton } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { Icon } from '@/presentation/components/basics/Icon';
import { RegisterForeignerStack } from '@/presentation/screens/flow/RegisterForeigner';
import { sleep } from '@/domain/sleep';
import { explainSilence } from '@/services/http/httpClient';
import { useTexts } from '@/state/translation';

type AddVisitorProps = {
  /** Nobody is on the list yet, so this is the way on. */
  isFirst: boolean;
  /** Asks the server again who can be insured. */
  reload: () => Promise<void>;
};

export const AddVisitor = ({ isFirst, reload }: AddVisitorProps) => {
  const { strings } = useTexts();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const showNewVisitor = async () => {
    // The new person is on the account, whether the list could be read again or not.
    await reload().catch(explainSilence);
    await sleep(100);
    close();
  };
  return (
    <>
      <AddButton $isLarge={isFirst} onPress={() => setOpen(true)}>
        <Icon name="plusgreen" width={18} height={18} resizeMode="contain" />
        <AppText fontSize={isFirst ? 18 : 14} mediumWeight={isFirst}>
          {strings('text:add_visitor')}
        </AppText>
      </AddButton>
      <FullScreenModal visible={isOpen} animationType="slide" onRequestClose={close}>
        <RegisterForeignerStack onCloseModal={close} callbackRegisterForeigne={showNewVisitor} />
      </FullScreenModal>
    </>
  );
};
