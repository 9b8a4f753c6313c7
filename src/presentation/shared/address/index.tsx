import { AddressForm, type AddressFormProps } from './AddressForm';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { useTexts } from '@/state/translation';

/** The same in every navigator that has this screen. */
export type EditAddressParams = {
  addressParams?: Pick<
    AddressFormProps,
    'isSpouse' | 'progressIndicator' | 'callBackUpdateAddress'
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
  callBackUpdateModalAddress: AddressFormProps['callBackUpdateAddress'];
};

/** The same form over the screen that asks for an address. */
export const EditAddressModal = ({
  firstName,
  onCloseModal,
  callBackUpdateModalAddress,
  ...form
}: EditAddressModalProps) => {
  const { strings } = useTexts();
  const title = useTitle(firstName);
  return (
    <FullScreenModal visible animationType="slide" onRequestClose={onCloseModal}>
      <AddressForm
        {...form}
        title={title}
        onPressCloseButton={onCloseModal}
        callBackUpdateAddress={callBackUpdateModalAddress}
        fixedButtonText={strings('profile:button:save')}
      />
    </FullScreenModal>
  );
};
