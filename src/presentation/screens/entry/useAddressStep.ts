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
  const { aptNumber, address, city, province, postalCode, ...form } = useAppSelector(
    (state) => state.signUp,
  );
  const entered =
    form.country === country
      ? { aptNumber, address, city, province, postal: postalCode }
      : undefined;

  const callBackUpdateAddress = async (chosen: EnteredAddress) => {
    dispatch(updateSelectedAddress(toAddressRecord(chosen, country)));
    await dismissKeyboard();
    navigation.navigate(next, undefined, { pop: true });
  };
  return () =>
    navigation.navigate('edit-address-screen', {
      addressParams: { entered, progressIndicator: stepOfFive(3), callBackUpdateAddress },
    });
};
