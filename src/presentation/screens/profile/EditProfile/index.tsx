import { useState } from 'react';
import { ChangePassword } from './ChangePassword';
import { IconRegistry } from '@/presentation/assets/icons';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { EmailField } from '@/presentation/components/inputs/EmailField';
import { InputClickable } from '@/presentation/components/inputs/InputClickable';
import { LabeledTextInput } from '@/presentation/components/inputs/LabeledTextInput';
import { PhoneField } from '@/presentation/components/inputs/PhoneField';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { BirthdayEntryModal } from '@/presentation/components/overlays/BirthdayEntryModal';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { EditAddressModal } from '@/presentation/shared/address';
import { colors, moderateScale } from '@/presentation/theme';
import { dismissKeyboard } from '@/presentation/theme/device';
import { shortAddress } from '@/domain/addresses';
import { isAccountHolderAge } from '@/domain/birthdayFields';
import { formatDay } from '@/domain/dates';
import type { UserProfile } from '@/domain/people';
import { addressFieldsOf, canSaveProfile } from '@/domain/profile';
import { saveProfile } from '@/services/account/profile';
import { useAppSelector } from '@/state/hooks';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const pencil = {
  icon: IconRegistry.edit,
  iconStyle: { width: moderateScale(16), height: moderateScale(16), tintColor: colors.persianRose },
};

/** Edits the customer's record as it was on opening. The store changes only when the server has saved the edits. */
export const EditProfile = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const stored = useAppSelector((state) => state.user);
  const country = useAppSelector((state) => state.settings.countryResidence);
  const [opened] = useState(stored);
  const [edits, setEdits] = useState<Partial<UserProfile>>({});
  const user = { ...opened, ...edits };
  const [isEditingAddress, setEditingAddress] = useState(false);
  const change = (fields: Partial<UserProfile>) => setEdits((before) => ({ ...before, ...fields }));

  const save = useSubmit(async () => {
    await saveProfile(edits);
    showSuccess(strings('profile:p:profile_updated'));
    closeModalHandler();
  });

  const editBirthday = () =>
    popup.open(
      <BirthdayEntryModal
        title="birthday"
        birthday={user.birthday}
        errorsOf={(age) =>
          age >= 0 && !isAccountHolderAge(age, 98) ? [strings('profile:p:age_limits')] : []
        }
        onConfirm={(birthday) => {
          change({ birthday });
          popup.close();
        }}
        onClose={popup.close}
      />,
    );
  // Not a modal of its own: it closes together with this one, and iOS can hang when two modals close at once.
  const editPassword = () =>
    popup.open(
      <ChangePassword closeModalPassword={popup.close} closeModalProfile={closeModalHandler} />,
    );

  return (
    <>
      <ScreenLayout
        title={strings('profile:p:title')}
        titlePosition="left"
        contentScrolls
        keyboardAvoid
        hasContentAnimated
        onPressCloseButton={closeModalHandler}
        fixedButtonText={strings('profile:button:save')}
        fixedButtonAction={() => void save()}
        fixedButtonDisabled={!canSaveProfile(user, opened.mobile)}
      >
        <Spacer height={30} />
        <LabeledTextInput
          label={strings('profile:p:first_name', true)}
          text={user.firstName}
          onUpdate={(firstName) => change({ firstName })}
        />
        <LabeledTextInput
          label={strings('profile:p:last_name', true)}
          text={user.lastName}
          onUpdate={(lastName) => change({ lastName })}
        />
        <EmailField
          label={strings('profile:p:email', true)}
          text={user.email}
          onUpdate={(email) => change({ email })}
        />
        <PhoneField
          label={strings('profile:p:phone', true)}
          text={user.mobile}
          onUpdate={(mobile) => change({ mobile })}
        />
        <InputClickable
          {...pencil}
          label={strings('profile:p:address', true)}
          text={shortAddress(user)}
          onPress={() => void dismissKeyboard().then(() => setEditingAddress(true))}
        />
        <InputClickable
          {...pencil}
          label={strings('profile:p:birthday', true)}
          text={user.birthday && formatDay(user.birthday, 'MMMM')}
          onPress={editBirthday}
        />
        <InputClickable
          {...pencil}
          label={strings('profile:p:change_password', true)}
          text={strings('profile:p:change_password')}
          onPress={editPassword}
        />
      </ScreenLayout>
      {isEditingAddress && (
        <EditAddressModal
          addressInfoModal
          firstName={user.firstName}
          onCloseModal={() => setEditingAddress(false)}
          callBackUpdateModalAddress={(entered) => {
            change(addressFieldsOf(entered, country));
            setEditingAddress(false);
          }}
        />
      )}
    </>
  );
};
