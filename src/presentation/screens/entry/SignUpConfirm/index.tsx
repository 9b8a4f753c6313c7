import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ConfirmFieldEditModal, type EditableField } from './ConfirmFieldEditModal';
import { Consent } from './Consent';
import { profileOf } from './profile';
import { EditBtn, InputWrapper, ReadOnly, SubscriptionWrapper, Value } from './styles';
import { SmallSubtitleText } from '@/presentation/screens/entry/texts';
import { useAddressStep } from '@/presentation/screens/entry/useAddressStep';
import { AppText } from '@/presentation/components/basics/AppText';
import { BirthdayEntryModal } from '@/presentation/components/overlays/BirthdayEntryModal';
import { CheckButton } from '@/presentation/components/choices/CheckButton';
import { FormStep } from '@/presentation/components/layouts/FormStep';
import { Icon } from '@/presentation/components/basics/Icon';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors } from '@/presentation/theme';
import { dismissKeyboard } from '@/presentation/theme/device';
import type { SignedOutRoutes } from '@/presentation/navigation/routes';
import type { TranslationKey } from '@/config/texts';
import { formatDay } from '@/domain/dates';
import { formatPhoneNumber } from '@/domain/phoneNumbers';
import { attribution } from '@/platform/attribution';
import { loadNewAccount } from '@/services/account/accountLoads';
import { Analytics } from '@/services/analytics';
import { UserService } from '@/services/api/userService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { resetSignUp, updateBirthday, updateIsSubscribed } from '@/state/slices/signUp';
import { updateUserRecord } from '@/state/slices/user';
import { getCurrentLocaleAbbr, useTexts } from '@/state/translation';
import { FieldLabel } from '@/presentation/components/inputs/FieldLabel';

const completed = 'af_complete_registration';

export const SignUpConfirmScreen = ({
  navigation,
}: NativeStackScreenProps<SignedOutRoutes, 'signupConfirm'>) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const form = useAppSelector((state) => state.signUp);
  const popup = usePopup();
  const editText = (field: EditableField) =>
    popup.open(<ConfirmFieldEditModal title={field} close={popup.close} />);
  const birthdayErrors = (age: number) => {
    if (age < 18) return [strings('signup:p:birthday_error')];
    return age > 98 ? [strings('profile:p:age_limits')] : [];
  };
  const editBirthday = () =>
    popup.open(
      <BirthdayEntryModal
        title="birthday"
        birthday={form.birthday}
        errorsOf={birthdayErrors}
        onConfirm={(birthday) => {
          dispatch(updateBirthday(birthday));
          popup.close();
        }}
        onClose={popup.close}
      />,
    );
  const askAddress = useAddressStep(navigation, 'signupConfirm');

  // The sign-in expired while the profile was being saved. The account exists, so logging in is the way on.
  const hasToken = useAppSelector((state) => state.userAppInfo.token !== null);
  useEffect(() => {
    if (hasToken) return;
    navigation.reset({ index: 1, routes: [{ name: 'home' }, { name: 'loginEmailPassword' }] });
  }, [hasToken, navigation]);

  const rows: [label: TranslationKey, text: string, edit: () => void][] = [
    ['signup_confirmation:p:first_name', form.firstName, () => editText('first-name')],
    ['signup_confirmation:p:last_name', form.lastName, () => editText('last-name')],
    ['signup_confirmation:p:email', form.email, () => editText('email')],
    ['signup_confirmation:p:phone', formatPhoneNumber(form.phoneNumber), () => editText('phone')],
    [
      'signup_confirmation:p:address',
      form.fullAddress,
      () => void dismissKeyboard().then(askAddress),
    ],
    [
      'signup_confirmation:p:birthday',
      form.birthday && formatDay(form.birthday, 'MMMM'),
      editBirthday,
    ],
  ];

  const submit = useSubmit(async () => {
    const saved = await UserService.update(profileOf(form, getCurrentLocaleAbbr()));
    await loadNewAccount();
    // Purchases are kept under the customer's id, which the reply may lack.
    const user = saved.id ? saved : await UserService.retrieve();
    // The customer is signed in from here on, and this page is gone.
    dispatch(updateUserRecord(user));
    dispatch(resetSignUp());
    Analytics.trackEvent(completed);
    attribution.trackEvent(completed);
  });

  return (
    <FormStep
      title={strings('signup_confirmation:p:title')}
      isComplete={form.fullAddress !== ''}
      onContinue={submit}
    >
      <SmallSubtitleText>{strings('signup_confirmation:p:subtitle')}</SmallSubtitleText>
      <Spacer height={40} />
      {rows.map(([label, text, edit]) => (
        <InputWrapper key={label}>
          <ReadOnly accessible role="group" aria-label={`${strings(label)}, ${text}`}>
            <FieldLabel>{strings(label, true)}</FieldLabel>
            <Value>{text}</Value>
          </ReadOnly>
          <EditBtn aria-label={strings(label)} onPress={edit}>
            <Icon name="edit" width={20} height={19} resizeMode="contain" />
          </EditBtn>
        </InputWrapper>
      ))}
      <Consent />
      <SubscriptionWrapper>
        <CheckButton
          isSquare
          isNoBorder
          isSelectedHighlight={false}
          iconSize={{ width: 20, height: 20 }}
          isChecked={form.isSubscribed}
          onClickCheck={() => dispatch(updateIsSubscribed(true))}
          onClickUncheck={() => dispatch(updateIsSubscribed(false))}
        >
          <AppText fontSize={11} lineHeight={14} color={colors.greyMidDarkMedium}>
            {strings('signup_confirmation:p:subscription')}
          </AppText>
        </CheckButton>
      </SubscriptionWrapper>
    </FormStep>
  );
};
