import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { stepOfFive } from '@/presentation/components/layouts/FormStep';
import { dismissKeyboard } from '@/presentation/theme/device';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import { toAddressRecord, type EnteredAddress } from '@/domain/addressEntry';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateSelectedAddress } from '@/state/slices/signUp';

/** Asks for the address on its own page, keeps it, and goes on to `next`, or back to it where it is already open. */
export const useAddressStep = (
  navigation: Pick<NativeStackNavigationProp<SignedOutRoutes>, 'navigate'>,
  next: 'signUpBirthday' | 'signupConfirm',
) => {
  const dispatch = useAppDispatch();
  const country = useAppSelector((state) => state.settings.countryResidence);

  const callBackUpdateAddress = async (address: EnteredAddress) => {
    dispatch(updateSelectedAddress(toAddressRecord(address, country)));
    await dismissKeyboard();
    navigation.navigate(next, undefined, { pop: true });
  };
  return () =>
    navigation.navigate('edit-address-screen', {
      addressParams: { progressIndicator: stepOfFive(3), callBackUpdateAddress },
    });
};
