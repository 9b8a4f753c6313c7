import { useWizard, type FamilyStepProps } from './wizard';
import { EditAddressScreen } from '@/presentation/shared/address';
import { stepOfFive } from '@/presentation/components/layouts/FormStep';
import { dismissKeyboard } from '@/presentation/theme/device';
import { formatPostal } from '@/domain/addresses';
import type { EnteredAddress } from '@/domain/addressEntry';
import { memberAddressOf } from '@/domain/profile';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateInputSelectedAddress } from '@/state/slices/travellers';

export const FamilyMemberAddress = ({ navigation }: FamilyStepProps<'edit-address-screen'>) => {
  const dispatch = useAppDispatch();
  const { close } = useWizard();
  const country = useAppSelector((state) => state.settings.countryResidence);
  const { first_name, relationship, address, address2, city, province, postal } = useAppSelector(
    (state) => state.travellers.inputTraveller,
  );
  const isSpouse = relationship === 'SPOUSE';

  const keep = async (entered: EnteredAddress) => {
    // An address that was typed before "Spouse" was chosen stays: that may have been a slip.
    if (!isSpouse || !address) {
      dispatch(updateInputSelectedAddress(memberAddressOf(entered, country)));
    }
    await dismissKeyboard();
    navigation.navigate('familyMemberEmailPhoneNumber', undefined, { pop: true });
  };

  const addressParams = {
    screenFirstName: first_name,
    entered: address
      ? { aptNumber: address2, address, city, province, postal: formatPostal(country, postal) }
      : undefined,
    isSpouse,
    progressIndicator: stepOfFive(4),
    callBackUpdateAddress: keep,
  };
  return (
    <EditAddressScreen
      navigation={navigation}
      route={{ params: { addressParams, closeModalHandler: close } }}
    />
  );
};
