import { AddressForm, type AddressFormProps } from './AddressForm';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { usePopup } from '@/presentation/hooks/usePopup';
import type { EnteredAddress } from '@/domain/addressEntry';
import { useTexts } from '@/state/translation';

/** The same in every navigator that has this screen. */
export type EditAddressParams = {
  addressParams?: Pick<
    AddressFormProps,
    'entered' | 'isSpouse' | 'progressIndicator' | 'callBackUpdateAddress'
  > & {
    /** Whose address it is, unless it is the customer's own. */
    screenFirstName?: string;
  };
  closeModalHandler?: () => void;
};

const useTitle = (firstName?: string) => {
  const { strings } = useTexts();
  return firstName
    ? strings('traveller_address:p:title', false, { firstName })
    : strings('address:p:title');
};

type EditAddressScreenProps = {
  navigation: { goBack: () => void };
  route: { params?: EditAddressParams };
};

export const EditAddressScreen = ({ navigation, route }: EditAddressScreenProps) => {
  const { strings } = useTexts();
  const { addressParams: { screenFirstName, ...form } = {}, closeModalHandler } =
    route.params ?? {};
  return (
    <AddressForm
      {...form}
      title={useTitle(screenFirstName)}
      goBackToPreviousScreenFn={() => navigation.goBack()}
      onPressCloseButton={closeModalHandler}
      fixedButtonText={strings('button:continue')}
    />
  );
};

type EditAddressModalProps = Pick<AddressFormProps, 'isSpouse' | 'addressInfoModal'> & {
  firstName?: string;
  onCloseModal: () => void;
  /** Called on Save. `popup` opens over the form, for a question about the address. */
  callBackUpdateModalAddress: (address: EnteredAddress, popup: ReturnType<typeof usePopup>) => void;
};

/** A component of its own, so that `usePopup` finds the modal's popup host. */
const Editor = ({
  firstName,
  onCloseModal,
  callBackUpdateModalAddress,
  ...form
}: EditAddressModalProps) => {
  const { strings } = useTexts();
  const popup = usePopup();
  return (
    <AddressForm
      {...form}
      title={useTitle(firstName)}
      onPressCloseButton={onCloseModal}
      callBackUpdateAddress={(address) => callBackUpdateModalAddress(address, popup)}
      fixedButtonText={strings('profile:button:save')}
    />
  );
};

/** The same form over the screen that asks for an address. */
export const EditAddressModal = (props: EditAddressModalProps) => (
  <FullScreenModal visible animationType="slide" onRequestClose={props.onCloseModal}>
    <Editor {...props} />
  </FullScreenModal>
);
